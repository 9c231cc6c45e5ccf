/*
 * Shows the minutes that an exercise spent in each heart rate zone, as one bar of shares and a row
 * for each zone. The card hands its times and samples to useHeartRateZones, whose result, keyed
 * like ZONES, feeds both the chart and the rows. While loading it keeps its frame and title and
 * puts a loader in place of the figures.
 */
import { StyleSheet, View } from 'react-native';
import { pixelToDP, Text, type Theme, useStyles } from '../../base';
import { Ball } from '../../health/Ball';
import { CardFrame, ORVALEN_ONLY } from '../../health/cards/CardFrame';
import { FigureText } from '../../health/cards/FigureText';
import { BrevanoLoaderIcon } from '../Buttons/BrevanoLoaderIcon';
import { BrevanoProgressBar } from '../ProgressBar/BrevanoProgressBar';
import { type BpmSamples, type HeartRateZones, useHeartRateZones, ZONES } from './useHeartRateZones';

type BrevanoHeartRateZonesCardProps = BpmSamples & {
  userMaxBpm: number;
  warmUpTimeInMinutes: number;
  fatBurningTimeInMinutes: number;
  aerobicExerciseTimeInMinutes: number;
  anaerobicExerciseTimeInMinutes: number;
  extremeExerciseTimeInMinutes: number;
  isLoading?: boolean;
};

/** How an exercise divides over the zones of the heart rate; nothing when it was in none of them. */
export function BrevanoHeartRateZonesCard({ isLoading, ...exercise }: BrevanoHeartRateZonesCardProps) {
  const styles = useStyles(zonesStyles);
  // The hook knows the times by names without the unit, so they are passed again under those; the
  // samples and the highest heart rate go through with the spread. It has to run before the early
  // return below, since React needs the same hooks on each render.
  const heartRateZones = useHeartRateZones({
    ...exercise,
    warmUpTime: exercise.warmUpTimeInMinutes,
    fatBurningTime: exercise.fatBurningTimeInMinutes,
    aerobicExerciseTime: exercise.aerobicExerciseTimeInMinutes,
    anaerobicExerciseTime: exercise.anaerobicExerciseTimeInMinutes,
    extremeExerciseTime: exercise.extremeExerciseTimeInMinutes,
  });
  // Loading comes first: a card that still waits for its times has only zeros, and would vanish
  // instead of showing the loader.
  const isEmpty = Object.values(heartRateZones).every(({ percentage }) => percentage === 0);
  if (!isLoading && isEmpty) return null;
  return (
    <CardFrame roundFor={ORVALEN_ONLY} contentStyle={styles.content}>
      <Text role="heading" style={styles.title}>
        Zona de frequência cardíaca
      </Text>
      {isLoading ? (
        <View testID="loader" style={styles.loader}>
          <BrevanoLoaderIcon />
        </View>
      ) : (
        <>
          <HeartRateZoneChart testID="heart-rate-zone-chart" heartRateZones={heartRateZones} />
          {ZONES.map(({ key }, index) => (
            <HeratRateZoneInfo
              key={key}
              testID="heart-rate-zone-info"
              index={index}
              duration={heartRateZones[key].duration}
              minBpmRange={heartRateZones[key].min}
              maxBpmRange={heartRateZones[key].max}
            />
          ))}
        </>
      )}
    </CardFrame>
  );
}

/**
 * Copied before it is reversed, because reverse() works in place and would turn round ZONES
 * itself, whose order gives the rows their numbers and colours.
 */
const FROM_THE_HARDEST = [...ZONES].reverse();

/**
 * The zones carry percentages from 0 to 100 while the bar is given fractions, so 25 becomes 0.25.
 */
const HeartRateZoneChart = ({
  heartRateZones,
  testID,
}: {
  heartRateZones: HeartRateZones;
  testID: string;
}) => (
  <View testID={testID} style={useStyles(zonesStyles).box}>
    <BrevanoProgressBar
      barHeight={pixelToDP(13)}
      backgroundBarColor="greyTextLabel"
      internalBars={FROM_THE_HARDEST.map(({ key, color }) => ({
        barColor: color,
        percentage: heartRateZones[key].percentage / 100,
      }))}
    />
  </View>
);

type HeratRateZoneInfoProps = {
  index: number;
  duration: number;
  minBpmRange: number;
  maxBpmRange: number;
  testID: string;
};

/**
 * The index counts from 0 and picks the colour from ZONES, while the name shown counts from 1.
 * Minutes are cut, not rounded: 12.7 shows as 12. A time above 0 but under a minute shows as '<
 * 1', so that it differs from a zone that was not reached, which shows 0.
 */
function HeratRateZoneInfo({ index, duration, minBpmRange, maxBpmRange, testID }: HeratRateZoneInfoProps) {
  const styles = useStyles(zonesStyles);
  return (
    <View testID={testID} accessible>
      <View style={styles.zone}>
        <Ball backgroundColor={ZONES[index]?.color ?? 'heartRate'} />
        <Text style={styles.name}>Zona {index + 1}</Text>
      </View>
      <FigureText
        size="h4"
        figure={{
          value: duration > 0 && duration < 1 ? '< 1' : Math.floor(duration),
          unit: `min (${minBpmRange} - ${maxBpmRange} bpm)`,
        }}
      />
    </View>
  );
}

const zonesStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    content: { gap: pixelToDP(16) },
    title: typography.h4,
    loader: { height: pixelToDP(200), alignItems: 'center', justifyContent: 'center' },
    box: {
      height: pixelToDP(60),
      justifyContent: 'center',
      paddingHorizontal: pixelToDP(16),
      borderRadius: pixelToDP(8),
      backgroundColor: palette.surface2,
    },
    zone: { flexDirection: 'row', alignItems: 'center', gap: pixelToDP(8) },
    name: typography.label1,
  });
