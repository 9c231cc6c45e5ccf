/*
 * Sets two texts in one row with a small round dot between them, both in the typography that the
 * caller picks by key.
 */
import { StyleSheet, View } from 'react-native';
import { pixelToDP, Text, type TypographyKey, useTheme } from 'ui-kit/base';

type TextWithDotProps = { textBefore: string; textAfter: string; typography: TypographyKey };

export function TextWithDot({ textBefore, textAfter, typography }: TextWithDotProps) {
  const theme = useTheme();
  const textStyle = theme.typography[typography];
  return (
    <View style={styles.row}>
      <Text style={textStyle}>{textBefore}</Text>
      <View style={[styles.dot, { backgroundColor: theme.palette.primaryColor }]} />
      <Text style={textStyle}>{textAfter}</Text>
    </View>
  );
}

/**
 * Nothing here depends on the theme, so the styles are made once when the module loads; colour and
 * typography are added at render. A radius of 2 on a square of 4 makes the circle.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  dot: {
    width: pixelToDP(4),
    height: pixelToDP(4),
    marginHorizontal: pixelToDP(6),
    borderRadius: pixelToDP(2),
  },
});
