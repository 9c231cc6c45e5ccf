import { Path, Text as SvgText } from 'react-native-svg';
import { APP, type PaletteKey, pixelToDP, useBrevanoAppContext, useTheme } from '../../base';
import { liesWithin, type Plot } from './geometry';
import { usePlot } from './usePlot';

type Axis = {
  side: 'bottom' | 'left' | 'right';
  /** Values on that side's axis. One beyond the chart's range is left out. */
  at: readonly number[];
};

/** The ticks that lie within the chart, each at its place in points. */
function ticksOf({ side, at }: Axis, { x, y, left, top, right, bottom }: Plot) {
  const [scale, field] = side === 'bottom' ? [x, [left, right] as const] : [y, [top, bottom] as const];
  return at
    .map((value, index) => ({ value, index, place: scale(value) }))
    .filter(({ value, place }) => Number.isFinite(value) && liesWithin(place, field));
}

/** Unless given, the colour is that of the brand's grids. */
type Stroke = { dashed?: boolean; color?: PaletteKey };

function GridPath({ path, dashed, color }: Stroke & { path: string }) {
  const { palette } = useTheme();
  const gridColor = useBrevanoAppContext() === APP.ORVALEN ? 'surface3' : 'surface1';
  return (
    <Path
      testID="chart-lines"
      d={path}
      fill="none"
      stroke={palette[color ?? gridColor]}
      strokeLinecap="round"
      strokeDasharray={dashed ? '5,5' : undefined}
    />
  );
}

/** The line that the bars stand on. */
export function BaseLine(stroke: Stroke) {
  const { left, right, bottom } = usePlot();
  return <GridPath path={`M${left},${bottom}H${right}`} {...stroke} />;
}

/** Lines through the chart from that side; the upright ones are dashed. */
export function Lines({ side, at, dashed = side === 'bottom', color }: Axis & Stroke) {
  const plot = usePlot();
  const lines = ticksOf({ side, at }, plot).map(({ place }) =>
    side === 'bottom' ? `M${place},${plot.top}V${plot.bottom}` : `M${plot.left},${place}H${plot.right}`,
  );
  return <GridPath path={lines.join('')} dashed={dashed} color={color} />;
}

const TEXT_SIZE = pixelToDP(14);
const ANCHORS = { bottom: 'middle', left: 'end', right: 'start' } as const;

type LabelsProps = Axis & {
  /** One for each tick, or what makes it of the tick's value; the numbers themselves, unless given. */
  labels?: readonly string[] | ((value: number) => string);
  /** Which of its ends a label is placed by. */
  anchor?: 'start' | 'middle' | 'end';
  /** From the axis to there. */
  gap?: number;
  /** At the left or right: it stands on its line's height, not across it. */
  raised?: boolean;
  color?: PaletteKey;
};

export function Labels({
  side,
  at,
  labels = String,
  anchor,
  gap = 8,
  raised,
  color = 'greyTextLabel',
}: LabelsProps) {
  const plot = usePlot();
  const { palette, typography } = useTheme();
  const away = pixelToDP(gap);
  // Texts are placed by their foot: phones and browsers don't agree on any other line.
  const footAt = (place: number) =>
    side === 'bottom'
      ? { x: place, y: plot.bottom + away + 0.8 * TEXT_SIZE }
      : {
          x: side === 'left' ? plot.left - away : plot.right + away,
          y: place + (raised ? -0.2 : 0.35) * TEXT_SIZE,
        };
  return ticksOf({ side, at }, plot).map(({ value, index, place }) => (
    <SvgText
      key={index}
      {...footAt(place)}
      textAnchor={anchor ?? ANCHORS[side]}
      fill={palette[color]}
      fontSize={TEXT_SIZE}
      fontFamily={typography.fontFamily}
    >
      {typeof labels === 'function' ? labels(value) : labels[index]}
    </SvgText>
  ));
}

/** Lines with their labels; `dashed` and `color` are the lines'. */
export const Ticks = ({ dashed, color, ...labels }: LabelsProps & Stroke) => (
  <>
    <Lines side={labels.side} at={labels.at} dashed={dashed} color={color} />
    <Labels {...labels} />
  </>
);
