export type ActivityValues = {
  secondsDuration: number;
  calories: number;
  distanceMeters: number;
  averageBpm: number;
  /** Without it the third column stays empty; with "none" there are only two. */
  thirdItemType?: 'distance' | 'bpm' | 'none';
};

export type ActivityCell = { caption: string; amounts: [value: string | number, unit: string][] };

function timeCell(seconds: number): ActivityCell {
  const hours = Math.floor(seconds / 3600);
  const amounts: ActivityCell['amounts'] = [[String(Math.floor(seconds / 60) % 60).padStart(2, '0'), 'min']];
  return { caption: 'Tempo', amounts: hours > 0 ? [[hours, 'h'], ...amounts] : amounts };
}

/** Rounded as metres: `toFixed` alone would make 1,00 of 1005. */
const kilometres = (meters: number) => (Math.round(meters / 10) / 100).toFixed(2).replace('.', ',');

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
    cells.push({ caption: 'Distância', amounts: [[kilometres(distanceMeters), 'km']] });
  if (thirdItemType === 'bpm') cells.push({ caption: 'Batimentos', amounts: [[averageBpm, 'bpm']] });
  return cells;
}
