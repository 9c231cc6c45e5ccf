/*
 * Turns the plain numbers of an exercise into columns, each a caption with pairs of value and
 * unit. The time and the calories come first, in that order, and at most one further column
 * follows.
 */
import { separateMinutesIntoHourMinutes } from '../../base/dates';
import { formatKilometers } from '../../health/formatKilometers';

export type ActivityValues = {
  secondsDuration: number;
  calories: number;
  distanceMeters: number;
  averageBpm: number;
  /** Without it the third column stays empty; with "none" there are only two. */
  thirdItemType?: 'distance' | 'bpm' | 'none';
};

export type ActivityCell = { caption: string; amounts: [value: string | number, unit: string][] };

/**
 * Hours are left out while there are none: 59 seconds give "00 min", and 3725 seconds, a little
 * over 62 minutes, give "1 h 02 min".
 */
function timeCell(seconds: number): ActivityCell {
  const { hours, formattedMinutes } = separateMinutesIntoHourMinutes(seconds / 60);
  const amounts: ActivityCell['amounts'] = [[formattedMinutes, 'min']];
  return { caption: 'Tempo', amounts: hours > 0 ? [[hours, 'h'], ...amounts] : amounts };
}

/** What the columns of an exercise's card hold. */
export function activityCells({
  secondsDuration,
  calories,
  distanceMeters,
  averageBpm,
  thirdItemType,
}: ActivityValues) {
  const cells: ActivityCell[] = [
    timeCell(secondsDuration),
    { caption: 'Calorias', amounts: [[calories, 'kcal']] },
  ];
  if (thirdItemType === 'distance')
    cells.push({ caption: 'Distância', amounts: [[formatKilometers(distanceMeters), 'km']] });
  if (thirdItemType === 'bpm') cells.push({ caption: 'Batimentos', amounts: [[averageBpm, 'bpm']] });
  return cells;
}
