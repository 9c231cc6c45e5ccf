/*
 * Shows a number of seconds as two-digit parts joined by colons, in the font of the theme's first
 * heading. Figures of equal width keep the text from shifting as it counts.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { pixelToDP, Text, useTheme } from 'ui-kit/base';

const FONT_SIZES = { extraSmall: 14, normal: 18, big: 24, extraBig: 32, extraLarge: 48 };

export interface TimeViewProps {
  chronometerStyle: 'orvalen';
  color: string;
  fontSize: keyof typeof FONT_SIZES;
  fontWeight?: 'normal';
  hideHours?: boolean;
  textCenter?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * Rounds down, so the fractions that the divisions below leave are dropped here. A value above 99
 * keeps all its digits.
 */
const twoDigits = (value: number) => String(Math.floor(value)).padStart(2, '0');

/** The seconds as hours, minutes and seconds, as the native views show them. */
export function DrawnTime({
  seconds,
  color,
  fontSize,
  hideHours,
  textCenter,
  style,
}: TimeViewProps & { seconds: number }) {
  const { fontFamily } = useTheme().typography.h1;
  const minutes = seconds / 60;
  // 3720 seconds become 01:02:00. Without hours the minutes aren't wrapped at 60, so the same time
  // reads 62:00 and no hour is lost.
  const parts = hideHours ? [minutes, seconds % 60] : [minutes / 60, minutes % 60, seconds % 60];
  return (
    <View style={[styles.box, style]}>
      <Text
        role="timer"
        style={{
          color,
          fontFamily,
          fontSize: pixelToDP(FONT_SIZES[fontSize]),
          fontVariant: ['tabular-nums'],
          textAlign: textCenter ? 'center' : 'left',
        }}
      >
        {parts.map(twoDigits).join(':')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ box: { justifyContent: 'center' } });
