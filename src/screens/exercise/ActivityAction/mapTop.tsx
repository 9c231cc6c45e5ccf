/*
 * Draws the pieces that float over the exercise map, from the row that places them to the pills
 * and the round button put in it. The row knows nothing of its contents: it takes them as children
 * and as two optional sides. The GPS pill is the one piece with live data, which it gets from
 * useGpsLevel, while the others show what they are given. The pills and the button share one
 * themed set of styles and one height, so they line up when placed side by side.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { pixelToDP, Text, type Theme, Touchable, useStyles, useTheme } from 'ui-kit/base';
import { general } from '@/assetsV2/general';
import { SvgContainer } from '@/components';
import { useGpsLevel } from './useGpsLevel';

type TopRowProps = { left?: ReactNode; right?: ReactNode; children: ReactNode };

/** What floats over the top of the map, with its middle in the screen's. */
export const TopRow = ({ left, right, children }: TopRowProps) => (
  <View style={rowStyles.row}>
    <View style={rowStyles.side}>{left}</View>
    {children}
    <View style={[rowStyles.side, rowStyles.right]}>{right}</View>
  </View>
);

/**
 * Held to one line, since the pill has a fixed height: a long title is cut short instead of
 * wrapping.
 */
export function TitlePill({ children }: { children: string }) {
  const styles = useStyles(pillStyles);
  return (
    <View style={styles.pill}>
      <Text role="heading" numberOfLines={1} style={styles.title}>
        {children}
      </Text>
    </View>
  );
}

/**
 * The keys are the very levels that useGpsLevel returns, so the lookup in GpsPill needs no
 * fallback.
 */
const LEVELS = {
  none: { Icon: general.GpsNoneVector, name: 'Sem sinal de GPS' },
  weak: { Icon: general.GpsWeakVector, name: 'Sinal de GPS fraco' },
  medium: { Icon: general.GpsMediumVector, name: 'Sinal de GPS médio' },
  strong: { Icon: general.GpsStrongVector, name: 'Sinal de GPS forte' },
};

/**
 * While it is mounted the phone's position is checked every ten seconds. Until the first check
 * succeeds it shows the level "none". The icon and the text are read out as one image under the
 * name of the level.
 */
export function GpsPill() {
  const styles = useStyles(pillStyles);
  const { palette } = useTheme();
  const { Icon, name } = LEVELS[useGpsLevel()];
  return (
    <View accessible role="img" aria-label={name} style={styles.pill}>
      <SvgContainer
        SvgComponent={Icon}
        width={pixelToDP(16)}
        height={pixelToDP(16)}
        color={palette.fontIconColor}
      />
      <Text style={styles.gps}>GPS</Text>
    </View>
  );
}

export function BackToSpeedometer({ onPress }: { onPress: () => void }) {
  const styles = useStyles(pillStyles);
  const { palette } = useTheme();
  return (
    <Touchable aria-label="Voltar ao velocímetro" hitSlop={8} onPress={onPress} style={styles.round}>
      <SvgContainer
        SvgComponent={general.arrowLeft}
        width={pixelToDP(24)}
        height={pixelToDP(24)}
        color={palette.fontIconColor}
      />
    </Touchable>
  );
}

/**
 * Both sides take an equal share of the width, even when empty, which keeps the children in the
 * middle. With "box-none" the row and its sides take no touches themselves, so the map can still
 * be dragged between the pieces.
 */
const rowStyles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: pixelToDP(8),
    marginTop: pixelToDP(56),
    paddingHorizontal: pixelToDP(10),
    pointerEvents: 'box-none',
  },
  side: { flex: 1, alignItems: 'flex-start', pointerEvents: 'box-none' },
  right: { alignItems: 'flex-end' },
});

/**
 * Half of it is the corner radius, which gives the pills round ends and makes the button, as wide
 * as it is high, a circle.
 */
const HEIGHT = pixelToDP(40);

const pillStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    pill: {
      height: HEIGHT,
      flexDirection: 'row',
      alignItems: 'center',
      gap: pixelToDP(6),
      paddingHorizontal: pixelToDP(16),
      borderRadius: HEIGHT / 2,
      backgroundColor: palette.surface1,
    },
    round: {
      width: HEIGHT,
      height: HEIGHT,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: HEIGHT / 2,
      backgroundColor: palette.surface1,
    },
    title: typography.h4,
    gps: typography.label1,
  });
