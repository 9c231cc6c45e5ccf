/*
 * Words a duration in hours and minutes, from one helper both as styled text and as a plain
 * string.
 */
import { separateMinutesIntoHourMinutes } from '../../base/dates';
import { type Figure, FigureText, figureAsText } from '../../health/cards/FigureText';

type Duration = { hours: number; minutes: number };

/**
 * Hours are left out at 0, minutes never, so 0 reads "0 min" and 65 reads "1 h 5 min".
 */
const figureOf = ({ hours, minutes }: Duration): Figure => [
  ...(hours > 0 ? [{ value: hours, unit: 'h' }] : []),
  { value: minutes, unit: 'min' },
];

/** "1 h 5 min", "45 min". */
export const TooltipSleepDuration = (duration: Duration) => (
  <FigureText figure={figureOf(duration)} size="h4" />
);

export const durationAsText = (minutes: number) =>
  figureAsText(figureOf(separateMinutesIntoHourMinutes(minutes)));
