/*
 * Shows a text on one line with an optional icon before it and an underlined link after it. Only
 * the link can be pressed, not the whole card. The row is laid out here rather than with the
 * simple card, and it keeps no state.
 */
import type { ReactNode } from 'react';
import { type ColorValue, Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { APP, pixelToDP, Text, type Theme, Touchable, useBrevanoAppContext, useStyles } from '../../base';

type BrevanoSingleLineCardWithButtonProps = {
  email?: string;
  iconSource?: ImageSourcePropType;
  /**
   * A finished element that brings its own size. It doesn't replace iconSource: if both are given,
   * both are drawn, the image first.
   */
  iconSvgSource?: ReactNode;
  /**
   * Null and undefined give "Trocar"; an empty string is kept and leaves the link without text.
   */
  labelText?: string | null;
  /** A colour itself, not a key of the palette. */
  buttonTextColor?: ColorValue;
  onPress?: () => void;
};

/** What was typed before, and a link to change it. */
export function BrevanoSingleLineCardWithButton({
  email,
  iconSource,
  iconSvgSource,
  labelText,
  buttonTextColor,
  onPress,
}: BrevanoSingleLineCardWithButtonProps) {
  const styles = useStyles(singleLineCardStyles);
  // One app has corners of 8, and all others get 16.
  const borderRadius = pixelToDP(useBrevanoAppContext() === APP.BREVANO ? 8 : 16);
  return (
    <View testID="brevano-email-change-card" style={[styles.card, { borderRadius }]}>
      {iconSource && <Image source={iconSource} resizeMode="contain" style={styles.icon} />}
      {iconSvgSource}
      <Text numberOfLines={1} style={styles.text}>
        {email}
      </Text>
      <Touchable onPress={onPress} style={styles.button}>
        <Text style={[styles.buttonText, buttonTextColor && { color: buttonTextColor }]}>
          {labelText ?? 'Trocar'}
        </Text>
      </Touchable>
    </View>
  );
}

/**
 * The text takes the free width and is cut to one line, so a long address can't push the link off
 * the card.
 */
const singleLineCardStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    card: {
      minHeight: pixelToDP(72),
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      padding: pixelToDP(8),
      paddingRight: pixelToDP(4),
      backgroundColor: palette.surface1,
    },
    icon: {
      width: pixelToDP(26),
      height: pixelToDP(26),
      marginTop: pixelToDP(4),
      marginHorizontal: pixelToDP(11),
    },
    text: { ...typography.text2, flex: 1, marginRight: pixelToDP(2) },
    button: { paddingHorizontal: pixelToDP(19), paddingVertical: pixelToDP(16) },
    buttonText: {
      ...typography.h4,
      color: palette.greyTextLabel,
      textDecorationLine: 'underline',
      textDecorationColor: palette.greyTextLabel,
    },
  });
