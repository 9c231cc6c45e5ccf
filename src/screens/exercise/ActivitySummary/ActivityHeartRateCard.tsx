/*
 * Shows a loader or, once the data is there, a line chart of the heart rate. The samples in
 * bpmList count as one per minute, so a sample's index is its place on the time axis. The axes
 * come from axesOf, and Line draws its points with the scales that usePlot provides inside the
 * Chart.
 */
import { StyleSheet, View } from 'react-native';
import { Path } from 'react-native-svg';
import { type PaletteKey, pixelToDP, Text, useTheme } from 'ui-kit/base';
import { BaseLine, CardFrame, Chart, Labels, type Point, Ticks, usePlot } from 'ui-kit/health';
import { LoaderIcon } from '@/components';
import type { AppActivity } from '@/exercise/AppActivity';
import { axesOf, formatElapsed } from './heartRateRange';

type ActivityHeartRateCardProps = { activity: AppActivity; loading: boolean };

/** The heart rate from the exercise's start to its end. */
export function ActivityHeartRateCard({ activity, loading }: ActivityHeartRateCardProps) {
  const { typography } = useTheme();
  return (
    <CardFrame style={styles.card} contentStyle={styles.content}>
      {loading ? (
        <View style={styles.loader}>
          <LoaderIcon backgroundColor="heartRate" />
        </View>
      ) : (
        <>
          <Text role="heading" style={[typography.text2, styles.title]}>
            Batimentos
          </Text>
          <ActivityHeartRateChart bpmList={activity.bpmList ?? []} />
        </>
      )}
    </CardFrame>
  );
}

/**
 * More room is left on the right and at the bottom, where the labels stand, and none on the left,
 * which has no labels.
 */
const FRAME = { width: 320, height: 120, top: 18, right: 32, bottom: 32, left: 0 };

/**
 * Expects at least one sample, because Math.min and Math.max of an empty list are infinite and
 * would end up in the chart's name. ExerciseData shows the card only for a list with entries.
 */
function ActivityHeartRateChart({ bpmList }: { bpmList: readonly number[] }) {
  const { minutes, values, ticks } = axesOf(bpmList);
  // One point alone would give a path that moves but draws nothing. [72] becomes [72, 72], a level
  // line from minute 0 to minute 1.
  const [first = 0] = bpmList;
  // A single sample holds for its whole minute.
  const samples = bpmList.length === 1 ? [first, first] : bpmList;
  // The level line at values[1] comes before the heart rate, which is therefore painted over it.
  return (
    <Chart
      name={`De ${Math.min(...bpmList)} a ${Math.max(...bpmList)} bpm`}
      frame={FRAME}
      x={minutes}
      y={values}
    >
      <BaseLine color="surface3" />
      <Ticks side="bottom" at={ticks} labels={formatElapsed} anchor="start" color="surface3" />
      <Labels side="bottom" at={[0]} labels={formatElapsed} anchor="start" />
      <Labels side="right" at={values} />
      <Line color="surface3" through={minutes.map((x) => ({ x, y: values[1] }))} />
      <Line color="heartRate" through={samples.map((y, x) => ({ x, y }))} />
    </Chart>
  );
}

/**
 * Has to be rendered within a Chart, from which usePlot gets its scales. The first point becomes
 * an M command and the later ones L commands, so three samples give M…L…L….
 */
function Line({ through, color }: { through: readonly Point[]; color: PaletteKey }) {
  const plot = usePlot();
  const { palette } = useTheme();
  return (
    <Path
      d={through.map(({ x, y }, index) => `${index ? 'L' : 'M'}${plot.x(x)},${plot.y(y)}`).join('')}
      fill="none"
      stroke={palette[color]}
      strokeWidth={2}
      strokeLinejoin="round"
    />
  );
}

/**
 * The card's height is fixed, so the page doesn't jump when the chart takes the loader's place.
 */
const styles = StyleSheet.create({
  card: { height: pixelToDP(160) },
  content: { alignItems: 'center', padding: 0 },
  title: { alignSelf: 'flex-start', marginTop: pixelToDP(12), marginLeft: pixelToDP(16) },
  loader: { flexGrow: 1, justifyContent: 'center' },
});
