import { Image } from 'react-native';
import { type PaletteKey, pixelToDP, useTheme } from 'ui-kit/base';
import { general } from '@/assetsV2/general';

/** What the watch tells of a day's movement, in the order in which the screen shows it. */
export type Measure = 'calories' | 'exerciseTime' | 'movementTime';

/** A measure's colour is the same in summary, chart, tooltip and card. */
export const COLORS: Record<Measure, PaletteKey> = {
  calories: 'secondaryColor',
  exerciseTime: 'primaryColor',
  movementTime: 'tertiaryColor',
};

const ICONS = {
  calories: 'calorie',
  exerciseTime: 'activitiesOnTheWatch',
  movementTime: 'movement',
} as const;

export function MeasureIcon({ of: measure, size }: { of: Measure; size: number }) {
  const { palette } = useTheme();
  return (
    <Image
      source={general[ICONS[measure]]}
      tintColor={palette[COLORS[measure]]}
      resizeMode="contain"
      style={{ width: pixelToDP(size), height: pixelToDP(size) }}
    />
  );
}
