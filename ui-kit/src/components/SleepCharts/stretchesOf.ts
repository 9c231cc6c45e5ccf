import { dayjs } from '../../base';
import type { Range } from '../../health/chart/geometry';
import { SLEEP_STAGES, type SleepStage } from '../../health/sleepStages';

/** A part of a night in one stage, as it was recorded. */
export type StageRecord = { start: string; end: string; sleepType: number; sleepColor: string };

/** The colours by which the records tell their stages. */
export type StageColors = Record<SleepStage | 'total', string>;

/** Milliseconds between records of one stage that still belong together. */
const LONGEST_PAUSE = 20 * 60 * 1000;

/** Milliseconds, at least one: a range without a length has no place for anything. */
export function spanOf(start: string, end: string): Range {
  const from = dayjs(start).valueOf();
  return [from, Math.max(dayjs(end).valueOf(), from + 1)];
}

/** The stretches of a night as lying bars. `rows` names the stage of each row, the lowest first. */
export function stretchesOf(
  records: readonly StageRecord[],
  colors: StageColors,
  rows: readonly SleepStage[],
) {
  const stretches: StageRecord[] = [];
  for (const record of records) {
    const last = stretches.at(-1);
    const goesOn =
      last?.sleepType === record.sleepType && dayjs(record.start).diff(last.end) <= LONGEST_PAUSE;
    if (goesOn) last.end = record.end;
    else stretches.push({ ...record });
  }
  return stretches.map(({ start, end, sleepColor }) => {
    const stage = SLEEP_STAGES.find((each) => colors[each] === sleepColor);
    // Without a row of its own REM sleep counts as light, as in a week's chart; an unknown stage as deep.
    const row = !stage ? 'deep' : rows.includes(stage) ? stage : 'light';
    return { x: spanOf(start, end), y: rows.indexOf(row) + 1, row, start, end, stage };
  });
}

export type Stretch = ReturnType<typeof stretchesOf>[number];
