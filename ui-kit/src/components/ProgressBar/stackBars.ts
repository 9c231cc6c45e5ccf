import type { PaletteKey } from '../../base';

export type Bar = { barColor: PaletteKey; percentage: number };

/** The bars from the lowest to the topmost. End to end, each reaches from the left edge to where its own share ends. */
export function stackBars(bars: readonly Bar[], isEndToEnd: boolean): Bar[] {
  if (!isEndToEnd) return [...bars].sort((a, b) => b.percentage - a.percentage);
  let end = 0;
  const ends = bars.map(({ barColor, percentage }) => {
    end += percentage;
    return { barColor, percentage: end };
  });
  return ends.reverse();
}
