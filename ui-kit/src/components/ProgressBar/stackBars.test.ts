/*
 * Checks both the reach of the stacked bars and their drawing order, since a later bar covers an
 * earlier one.
 */
import type { PaletteKey } from '../../base';
import { stackBars } from './stackBars';

describe('bars of a progress bar', () => {
  type Ends = [PaletteKey, number][];

  // Each row gives a name, the bars, the mode and the expected result. End to end, 0.25, 0.5 and
  // 0.5 become 0.25, 0.75 and 1.25: the sums aren't capped at 1 here.
  it.each<[string, Ends, boolean, Ends]>([
    [
      'end to end, the first on top',
      [
        ['sleep1', 0.25],
        ['sleep2', 0.5],
        ['sleep3', 0.5],
      ],
      true,
      [
        ['sleep3', 1.25],
        ['sleep2', 0.75],
        ['sleep1', 0.25],
      ],
    ],
    [
      'from the left edge, the shortest on top, equal ones in their order',
      [
        ['sleep1', 0.3],
        ['sleep2', 0.6],
        ['sleep3', 0.3],
      ],
      false,
      [
        ['sleep2', 0.6],
        ['sleep1', 0.3],
        ['sleep3', 0.3],
      ],
    ],
  ])('lie %s', (_, bars, isEndToEnd, expected) => {
    const stacked = stackBars(
      bars.map(([barColor, percentage]) => ({ barColor, percentage })),
      isEndToEnd,
    );
    expect(stacked.map(({ barColor, percentage }) => [barColor, percentage])).toEqual(expected);
  });
});
