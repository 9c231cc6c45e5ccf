/*
 * Puts a sentence over a chart of seven days, with a horizontal line and a note at their mean.
 * `WeeklyMeanCard` handles the loading state and hands the other chart props to `CardChart`, which
 * turns days into bars, scales the axis to the largest and builds the spoken description. The mean
 * is given by the caller and isn't computed here.
 */
import { StyleSheet, View } from 'react-native';
import {
  APP,
  DAYS_OF_WEEK,
  type PaletteKey,
  pixelToDP,
  Text,
  type TypographyKey,
  useTheme,
} from '../../base';
import { BrevanoLoaderIcon } from '../../components/Buttons/BrevanoLoaderIcon';
import { BrevanoSimpleSkeleton } from '../../components/Placeholders/BrevanoSimpleSkeleton';
import { Bars } from '../chart/Bars';
import { Chart, ChartNote } from '../chart/Chart';
import { barsOf, type Frame, type Range } from '../chart/geometry';
import { Labels } from '../chart/Ticks';
import { ORVALEN_ONLY, useIsRound } from './CardFrame';
import { FigureText } from './FigureText';
import { SentenceCard } from './SentenceCard';

type CardChartProps = {
  /** A value for each day, from Sunday on. */
  days?: readonly number[];
  /** Without one there is no line. */
  mean?: number;
  /** Over the mean's line; under it stand the mean and its unit. */
  caption: string;
  captionSize?: TypographyKey;
  /**
   * Used for the mean and for each day in the spoken description.
   */
  format: (value: number) => string;
  unit: string;
  /** Of the mean's line. */
  color: PaletteKey;
  /** The days stand at 1 to 7 of `x`: what lies left of them is free for the mean, whose `line` may be shorter. */
  layout?: { frame: Pick<Frame, 'width' | 'right'>; x: Range; line?: Range };
};

type WeeklyMeanCardProps = CardChartProps & {
  sentence: string;
  /**
   * Has no effect while loading, since `SentenceCard` then shows no veil.
   */
  lacksData: boolean;
  loading?: boolean;
  loaderColor?: PaletteKey;
};

const EVERY_BRAND = Object.values(APP);

/** The days of a week, and a line at their mean. */
export function WeeklyMeanCard({ sentence, lacksData, loading, loaderColor, ...chart }: WeeklyMeanCardProps) {
  // The spread after `chart` must stay last: it blanks days and mean while loading, so the empty
  // chart keeps its place under the placeholders and the spinner.
  return (
    <SentenceCard roundFor={EVERY_BRAND} {...{ sentence, lacksData, loading }}>
      <View style={styles.chart}>
        <CardChart {...chart} {...(loading && { days: undefined, mean: undefined })} />
        {loading && (
          <>
            <View style={styles.placeholders}>
              <BrevanoSimpleSkeleton width={68} height={20} />
              <BrevanoSimpleSkeleton width={300} height={12} />
              <BrevanoSimpleSkeleton width={80} height={32} />
            </View>
            <View style={styles.loader}>
              <BrevanoLoaderIcon backgroundColor={loaderColor} />
            </View>
          </>
        )}
      </View>
    </SentenceCard>
  );
}

/**
 * Days stand at 1 to 7, one more than their index.
 */
const PLACES = DAYS_OF_WEEK.map((_, index) => index + 1);
const INITIALS = DAYS_OF_WEEK.map((day) => day.charAt(0));
/**
 * The range spans 13 units and the first day lies 6 from its left, so a little under half the
 * width is free for the mean. The line stops 0.2 short of either end.
 */
const USUAL_LAYOUT = { frame: { width: 340, right: 32 }, x: [-5, 8], line: [-4.8, 7.8] } as const;
/** 4 points on every screen. */
const LINE_THICKNESS = 4 / pixelToDP(1);

function CardChart({
  days,
  mean,
  caption,
  captionSize = 'text3',
  format,
  unit,
  color,
  layout = USUAL_LAYOUT,
}: CardChartProps) {
  const { palette, typography } = useTheme();
  const corner = useIsRound(ORVALEN_ONLY) ? 8 : 2;
  const { frame, x, line = x } = layout;
  // A day of 0 gets no bar and isn't named in the description.
  const bars = barsOf(days, (value) => value > 0 && [0, value]);
  // The 0 keeps the result from being -Infinity when there are no bars.
  const largest = Math.max(0, ...bars.map(({ row }) => row));
  // A bar at `x` 3 belongs to the name at index 2.
  const told = bars.map(({ x: place, row }) => `${DAYS_OF_WEEK[place - 1]}: ${format(row)} ${unit}`);
  // A largest day of 8000 gives an axis up to about 8800; without bars 1.1 * 0 is 0, so 5000
  // stands in and the range isn't empty. A mean of 0 or undefined draws neither note nor line.
  return (
    <Chart
      name={told.join('; ') || 'Semana sem dados'}
      frame={{ ...frame, height: 200, top: 20 }}
      x={x}
      y={[0, 1.1 * largest || 5000]}
      notes={
        mean ? (
          <ChartNote x={line[0]} y={mean} style={styles.mean}>
            <Text style={[typography[captionSize], { color: palette.greyTextLabel }]}>{caption}</Text>
            <FigureText figure={{ value: format(mean), unit }} size="h2" unitSize="text3" />
          </ChartNote>
        ) : null
      }
    >
      <Labels side="bottom" at={PLACES} labels={INITIALS} />
      <Bars of={bars} color="surface3" thickness={16} corner={corner} />
      <Bars
        of={mean ? [{ x: line, y: mean }] : []}
        color={color}
        thickness={LINE_THICKNESS}
        corner={LINE_THICKNESS}
      />
    </Chart>
  );
}

/**
 * The negative margin lifts the note so that its caption lies above the line, and the gap carries
 * the figure past it. The loading parts are absolute and add no height.
 */
const styles = StyleSheet.create({
  chart: { marginBottom: pixelToDP(12) },
  mean: { marginTop: pixelToDP(-34), gap: pixelToDP(25) },
  placeholders: { position: 'absolute', top: pixelToDP(48) },
  loader: {
    ...StyleSheet.absoluteFill,
    top: pixelToDP(40),
    left: pixelToDP(108),
    alignItems: 'center',
    justifyContent: 'center',
  },
});
