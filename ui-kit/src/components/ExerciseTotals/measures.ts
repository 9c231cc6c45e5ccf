/*
 * Defines once what is summed up over exercises: the name, icon and number format of each measure,
 * and its colour in each app. The summaries and the chart take these from here, so they agree with
 * one another.
 */
import { kitAssets } from '../../assets';
import { APP, type PaletteKey, useBrevanoAppContext } from '../../base';
import { separateSecondsIntoHourMinutes } from '../../base/dates';
import type { Figure } from '../../health/cards/FigureText';
import { formatKilometers } from '../../health/formatKilometers';

const { CalorieVector, WatchVector, MarkerVector } = kitAssets.general;

/** What is summed up over exercises: kilocalories, seconds and metres. */
export type ExerciseSums = { calories: number; duration: number; distance: number };

/**
 * Below an hour there is a single figure, otherwise a pair: 600 seconds give "10 min", 5400 give
 * "1 h 30 min".
 */
function durationFigure(seconds: number): Figure {
  const { hours, formattedMinutes } = separateSecondsIntoHourMinutes(seconds);
  const minutes = { value: formattedMinutes, unit: 'min' };
  return hours > 0 ? [{ value: hours, unit: 'h' }, minutes] : minutes;
}

/**
 * The order is that of cells, tooltip lines and spoken text, and the chart also relies on it to
 * find a day's uppermost bar, so it must match the chart's bands from top to bottom.
 */
export const MEASURES = [
  {
    key: 'calories',
    name: 'Calorias',
    Drawing: CalorieVector,
    figureOf: ({ calories }: ExerciseSums): Figure => ({ value: Math.round(calories), unit: 'kcal' }),
  },
  {
    key: 'duration',
    name: 'Tempo',
    Drawing: WatchVector,
    figureOf: ({ duration }: ExerciseSums) => durationFigure(duration),
  },
  {
    key: 'distance',
    name: 'Distância',
    Drawing: MarkerVector,
    figureOf: ({ distance }: ExerciseSums): Figure => ({ value: formatKilometers(distance), unit: 'km' }),
  },
] as const;

type MeasureColors = Record<keyof ExerciseSums, PaletteKey>;

const BRAND_COLORS: MeasureColors = {
  calories: 'secondaryColor',
  duration: 'primaryColor',
  distance: 'tertiaryColor',
};
const HEALTH_COLORS: MeasureColors = { calories: 'heartRateZone', duration: 'yellow', distance: 'stressLow' };

/** The colours of the measures, and those of their names in a chart. */
export function useMeasureColors() {
  // Bars and names are chosen separately: QUENDA draws its bars in the brand colours but writes
  // the names in the health colours.
  const app = useBrevanoAppContext();
  return {
    colors: app === APP.ORVALEN || app === APP.QUENDA ? BRAND_COLORS : HEALTH_COLORS,
    captionColors: app === APP.ORVALEN ? BRAND_COLORS : HEALTH_COLORS,
  };
}
