/*
 * Draws an icon and a message in one line, with the message in a colour that depends on the
 * running app. It judges no input: whoever mounts it has found the error, and its alert role lets
 * a screen reader announce it.
 */
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { kitAssets } from '../../assets';
import { APP, pixelToDP, Text, useBrevanoAppContext, useTheme } from '../../base';

/**
 * Looked up with the app from the context, so each app needs its entry; the names are then keys of
 * the palette.
 */
const COLORS = {
  [APP.BREVANO]: 'primaryColor',
  [APP.ORVALEN]: 'heartRate',
  [APP.LUMEO]: 'primaryColor',
  [APP.QUENDA]: 'heartRate',
} as const;

type BrevanoSimpleInputErrorProps = { image?: ImageSourcePropType; text?: string };

/** Says under a field what is wrong with it. */
export function BrevanoSimpleInputError({
  image = kitAssets.general.errorExclamation,
  text,
}: BrevanoSimpleInputErrorProps) {
  const { palette, typography } = useTheme();
  const color = palette[COLORS[useBrevanoAppContext()]];
  return (
    <View testID="brevano-simple-input-error" role="alert" aria-live="polite" style={styles.line}>
      <Image source={image} resizeMode="contain" style={styles.icon} />
      <Text style={[typography.text3, styles.text, { color }]}>{text}</Text>
    </View>
  );
}

/**
 * The text may shrink, so a long message wraps beside its icon.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: pixelToDP(15), height: pixelToDP(15), marginRight: pixelToDP(5) },
  text: { flexShrink: 1 },
});
