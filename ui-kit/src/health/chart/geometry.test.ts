/*
 * Checks the way from rows to bars, from values to points, and from a finger back to a bar. Most
 * cases share one plot.
 */
import { pixelToDP } from '../../base';
import {
  anchorOf,
  type Bar,
  barsOf,
  boxOf,
  nearestBar,
  outlineOf,
  plotOf,
  type Range,
  USUAL_FRAME,
} from './geometry';

/**
 * In design units the field is 308 wide and 196 high: 38.5 for each step in x, 2.45 for each in y,
 * counted upwards from 264.
 */
const week = plotOf(USUAL_FRAME, [0, 8], [40, 120]);

// The 0 is refused by the callback, the infinite value by `barsOf` itself; 7 still stands at 4.
it('keeps every bar in its place when rows before it have none', () => {
  const bars = barsOf([5, 0, Number.POSITIVE_INFINITY, 7], (value) => value > 0 && [0, value]);
  expect(bars.map(({ x, row }) => [x, row])).toEqual([
    [1, 5],
    [4, 7],
  ]);
});

it('points at the upper end of a bar', () => {
  const { x, y } = anchorOf({ x: 1, y: [60, 80] }, week);
  expect(x).toBeCloseTo(pixelToDP(38.5));
  expect(y).toBeCloseTo(pixelToDP(166));
});

it('takes a width that is given in points as it is', () => {
  expect(plotOf(USUAL_FRAME, [0, 8], [0, 1], 200).x(8)).toBeCloseTo(200 - pixelToDP(32));
});

it('cuts a bar at the edges of the field', () => {
  expect(boxOf({ x: 1, y: [0, 500] }, week)).toMatchObject({ top: week.top, bottom: week.bottom });
});

it.each<[Range, Range]>([
  [
    [0, 0],
    [0, 0],
  ],
  [
    [50, 50],
    [0, 80],
  ],
  [
    [0, Number.NEGATIVE_INFINITY],
    [0, 5],
  ],
  [
    [Number.NaN, Number.NaN],
    [Number.NaN, 5],
  ],
])('draws with real numbers in a range of %p a bar of %p', (range, y) => {
  // Equal ends make a share of 0/0 or 30/0, which the scale replaces with the field's start; one
  // such number would spoil the whole path.
  expect(outlineOf({ x: 1, y }, plotOf(USUAL_FRAME, range, range), 8, 4)).not.toMatch(/NaN|Infinity/);
});

it('finds a standing bar at any height, and a lying one by its row too', () => {
  const standing: Bar[] = [
    { x: 2, y: [40, 45] },
    { x: 3, y: [110, 120] },
  ];
  // The finger is at the second bar's height, but sideways 0.4 is nearer than 0.6.
  expect(nearestBar(standing, week, { x: week.x(2.4), y: week.y(115) })).toBe(standing[0]);

  const lying: Bar[] = [
    { x: [0, 6], y: 50 },
    { x: [6, 6.2], y: 110 },
    { x: [6.2, 7], y: 50 },
  ];
  expect(nearestBar(lying, week, { x: week.x(5.8), y: week.y(50) })).toBe(lying[0]);
  // The first bar lies right above or below the finger, yet 55 values off, about 135 units; the
  // second is 7.7 aside and 12.25 off in height, about 14.5.
  expect(nearestBar(lying, week, { x: week.x(5.8), y: week.y(105) })).toBe(lying[1]);
});
