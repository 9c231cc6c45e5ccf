import { pixelToDP } from '../../base';

export type Range = readonly [from: number, to: number];
export type Point = { x: number; y: number };

/** A bar in the values of its chart: a standing one has a range in y, a lying one in x. */
export type Bar = { x: number; y: Range } | { x: Range; y: number };

/** A standing bar, and the hour, day or month that it shows. */
export type RowBar<Row> = { x: number; y: Range; row: Row };

/** A bar for each row that `reach` answers a range for. Places count from 1; a row without a bar leaves its own empty. */
export const barsOf = <Row>(
  rows: readonly Row[] | undefined,
  reach: (row: Row) => Range | false,
): RowBar<Row>[] =>
  (rows ?? []).flatMap((row, index) => {
    const y = reach(row);
    return y !== false && y.every(Number.isFinite) ? [{ x: index + 1, y, row }] : [];
  });

/** A chart's size, and what it keeps free around its bars; in units of the design. */
export type Frame = Record<'width' | 'height' | 'top' | 'right' | 'bottom' | 'left', number>;

export const USUAL_FRAME: Frame = { width: 340, height: 288, top: 68, right: 32, bottom: 24, left: 0 };

type Scale = (value: number) => number;

/** A chart's size, the edges of its bars' field and the place of each value: points from its top left corner. */
export type Plot = Frame & { x: Scale; y: Scale };

/** What has no place, as in a range with equal ends, lies at the start. */
const scaleOf =
  ([from, to]: Range, [start, end]: Range): Scale =>
  (value) => {
    const share = (value - from) / (to - from);
    return Number.isFinite(share) ? start + share * (end - start) : start;
  };

export function plotOf(frame: Frame, x: Range, y: Range, width = pixelToDP(frame.width)): Plot {
  const height = pixelToDP(frame.height);
  const left = pixelToDP(frame.left);
  const top = pixelToDP(frame.top);
  const right = width - pixelToDP(frame.right);
  const bottom = height - pixelToDP(frame.bottom);
  return {
    width,
    height,
    left,
    top,
    right,
    bottom,
    x: scaleOf(x, [left, right]),
    y: scaleOf(y, [bottom, top]),
  };
}

export const clamp = (value: number, [lowest, highest]: Range) => Math.min(Math.max(value, lowest), highest);

const TOLERANCE = 0.5;

/** Whether a place, in points, lies between the two; they count too. */
export const liesWithin = (place: number, field: Range) => Math.abs(place - clamp(place, field)) < TOLERANCE;

/** The bars with a place on the axis: when a month can't be loaded, the figures of a longer one may stand on it. */
export const barsWithin = <Own extends Bar>(bars: readonly Own[], { x, left, right }: Plot) =>
  bars.filter((bar) => typeof bar.x !== 'number' || liesWithin(x(bar.x), [left, right]));

/** From where to where a bar reaches along one axis, the smaller first. Its ends stay within the field. */
function reachOf(value: number | Range, scale: Scale, field: Range, thickness: number): Range {
  if (typeof value === 'number') return [scale(value) - thickness / 2, scale(value) + thickness / 2];
  const ends = value.map((end) => clamp(scale(end), field));
  return [Math.min(...ends), Math.max(...ends)];
}

export function boxOf(bar: Bar, plot: Plot, thickness = 0) {
  const [left, right] = reachOf(bar.x, plot.x, [plot.left, plot.right], thickness);
  const [top, bottom] = reachOf(bar.y, plot.y, [plot.top, plot.bottom], thickness);
  return { left, top, right, bottom };
}

/** The bar's shape as a path, its corners rounded. */
export function outlineOf(bar: Bar, plot: Plot, thickness: number, corner: number) {
  const { left, top, right, bottom } = boxOf(bar, plot, thickness);
  const r = Math.min(corner, (right - left) / 2, (bottom - top) / 2);
  const turn = (x: number, y: number) => `a${r},${r},0,0,1,${x},${y}`;
  return `M${left + r},${top}H${right - r}${turn(r, r)}V${bottom - r}${turn(-r, r)}H${left + r}${turn(-r, -r)}V${top + r}${turn(r, -r)}Z`;
}

/** What a tooltip points at: the upper end of a standing bar, the middle of a lying one. */
export function anchorOf(bar: Bar, plot: Plot): Point {
  const { left, right, top } = boxOf(bar, plot);
  return { x: (left + right) / 2, y: top };
}

/** The bar that a finger means. A standing one is meant at any height. */
export function nearestBar<Own extends Bar>(
  bars: readonly Own[],
  plot: Plot,
  finger: Point,
): Own | undefined {
  const distances = bars.map((bar) => {
    const { left, right, top } = boxOf(bar, plot);
    return Math.hypot(
      finger.x - clamp(finger.x, [left, right]),
      typeof bar.x === 'number' ? 0 : finger.y - top,
    );
  });
  return bars[distances.indexOf(Math.min(...distances))];
}
