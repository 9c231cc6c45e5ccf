/*
 * Shows the day's mean beside a small candle chart. `heartRateMarks` turns the buckets into
 * positions that are shares of the plot, and `Candles` scales them to the drawing and draws a
 * rounded bar for each. The mean comes from the caller and is not worked out from the buckets.
 */
import { StyleSheet } from 'react-native';
import Svg, { Rect } from 'react-native-svg';
import { kitAssets } from '../../assets';
import { pixelToDP, useTheme } from '../../base';
import { BaseHomeCard, type HomeCardProps, TitleIcon } from '../../health/homeCards/BaseHomeCard';
import { HomeCardMean } from '../../health/homeCards/homeCardParts';
import { type HeartRateBucket, heartRateMarks } from './heartRateMarks';

type BrevanoHeartRateHomeCardProps = HomeCardProps & {
  todayMean: number;
  today12HoursData: readonly HeartRateBucket[];
};

/** The day's mean heart rate, and how low and how high it was every two hours. */
export const BrevanoHeartRateHomeCard = ({
  todayMean,
  today12HoursData,
  ...frame
}: BrevanoHeartRateHomeCardProps) => (
  <BaseHomeCard
    {...frame}
    title="Batimentos"
    titleIcon={<TitleIcon source={kitAssets.general.heartRate} />}
    titleColor="heartRate"
    summary={`média de ${todayMean} por minuto`}
  >
    <HomeCardMean value={todayMean} unit="bpm" gap={4} />
    <Candles buckets={today12HoursData} />
  </BaseHomeCard>
);

const CHART = { width: pixelToDP(140), height: pixelToDP(48) };
/**
 * Leaves 16 free on the left and 4 on the right, and 10 both above and below. A share of 0 lies on
 * `bottom` and a share of 1 lies 10 under the upper edge.
 */
const PLOT = { left: 16, width: CHART.width - 20, bottom: CHART.height - 10, height: CHART.height - 20 };
const CANDLE_WIDTH = pixelToDP(4);
const DOT_WIDTH = pixelToDP(3);

/**
 * SVG counts y downwards, so heights are taken off `bottom`. Each candle is placed by its middle,
 * so one that was raised to the least height grows equally up and down. Each `x` also serves as
 * the key and must not repeat.
 */
function Candles({ buckets }: { buckets: readonly HeartRateBucket[] }) {
  const { palette } = useTheme();
  return (
    <Svg {...CHART} style={styles.chart}>
      {heartRateMarks(buckets).map(({ x, low, high, isEmpty }) => {
        // Also the least height of the mark, which makes an empty bucket a round dot: its height
        // equals its width and `rx` is half of that.
        const width = isEmpty ? DOT_WIDTH : CANDLE_WIDTH;
        // A few beats of a day with a run in it would be too thin to see.
        const height = Math.max((high - low) * PLOT.height, width);
        return (
          <Rect
            key={x}
            x={PLOT.left + x * PLOT.width - width / 2}
            y={PLOT.bottom - ((low + high) / 2) * PLOT.height - height / 2}
            width={width}
            height={height}
            rx={width / 2}
            fill={palette.heartRate}
            opacity={isEmpty ? 0.4 : 1}
          />
        );
      })}
    </Svg>
  );
}

/**
 * The auto margin takes up the free width and pushes the chart to the right.
 */
const styles = StyleSheet.create({ chart: { marginLeft: 'auto', marginRight: pixelToDP(17) } });
