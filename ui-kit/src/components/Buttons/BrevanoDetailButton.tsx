/*
 * Draws an underlined label and an arrow image inside one Touchable, so a press on either part
 * calls the same onPress. The hitSlop of 10 lets a finger land a little outside this small row.
 */
import { Image, StyleSheet } from 'react-native';
import { kitAssets } from '../../assets';
import { pixelToDP, Text, type Theme, Touchable, useStyles } from '../../base';

/** A small link with an arrow. */
export function BrevanoDetailButton({ label, onPress }: { label: string; onPress?: () => void }) {
  const styles = useStyles(detailButtonStyles);
  return (
    <Touchable onPress={onPress} hitSlop={10} style={styles.button}>
      <Text style={styles.label}>{label}</Text>
      <Image source={kitAssets.general.arrowRight} style={styles.arrow} />
    </Touchable>
  );
}

/**
 * Takes the theme as an argument because the label's font family and colour depend on it.
 */
const detailButtonStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    button: { flexDirection: 'row', alignItems: 'center', paddingBottom: pixelToDP(4) },
    label: {
      fontFamily: typography.fontFamily,
      fontSize: pixelToDP(12),
      color: palette.primaryColor,
      textDecorationLine: 'underline',
    },
    arrow: { width: pixelToDP(16), height: pixelToDP(16), marginLeft: pixelToDP(2), marginTop: 2 },
  });
