import { createContext, useContext } from 'react';
import type { Plot } from './geometry';

export const PlotContext = createContext<Plot | null>(null);

/** Where the values of the chart around lie; for whatever is drawn in it. */
export function usePlot() {
  const plot = useContext(PlotContext);
  if (!plot) throw new Error('Bars, ticks and notes stand in a Chart.');
  return plot;
}
