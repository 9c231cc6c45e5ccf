/*
 * Makes up one night's sleep from a date and a seed. Its draws come from a single generator seeded
 * with both, so the same arguments around the same midnight give the same night, and a draw added
 * or moved changes those after it. The phases are laid end to end first; the score is worked out
 * from them last.
 */
import { SLEEP_TYPE } from '@/core/constants/health';
import { MINUTE, type Reading, weekdayOf } from './moments';
import { seededRandom } from './seededRandom';
import { midnightOf } from './timeZones';

export type SleepStage = (typeof SLEEP_TYPE)[keyof typeof SLEEP_TYPE];

export interface SleepPhase {
  start: number;
  end: number;
  stage: SleepStage;
}

/** Moments are milliseconds since the epoch. */
export interface Night {
  start: number;
  end: number;
  phases: SleepPhase[];
  /** Breaths per minute, every ten minutes. */
  breathing: Reading[];
  /** 0 to 100 */
  score: number;
}

export const minutesIn = (night: Night, ...stages: SleepStage[]) =>
  night.phases
    .filter(({ stage }) => stages.includes(stage))
    .reduce((minutes, { start, end }) => minutes + (end - start) / MINUTE, 0);

const { LIGHT, DEEP, REM, WAKE_UP } = SLEEP_TYPE;

/**
 * The score stays as it was, and light phases that now touch are not merged.
 */
export const withoutRem = (night: Night): Night => ({
  ...night,
  phases: night.phases.map((phase) => (phase.stage === REM ? { ...phase, stage: LIGHT } : phase)),
});

/** Minutes of light, deep, light and REM sleep in each cycle: a night begins with the deep ones. */
const CYCLES = [
  [26, 38, 18, 9],
  [24, 30, 20, 16],
  [34, 16, 20, 22],
  [44, 6, 14, 28],
  [24, 0, 24, 34],
  [30, 0, 30, 30],
];

/** The sleep that ends on the morning of the day. */
export function nightBefore(date: string, seed: string): Night {
  const { between, chance } = seededRandom(`${seed} night ${date}`);
  const midnight = midnightOf(date);
  const freeDay = [0, 6].includes(weekdayOf(date));
  const restless = chance(0.2);
  // Minutes from midnight: a weekday's night runs from about 23:10 to 6:40, a weekend day's from
  // about 0:25 to 8:30.
  const start = midnight + Math.round((freeDay ? 25 : -50) + (restless ? 70 : 0) + between(-25, 25)) * MINUTE;
  const end = midnight + Math.round((freeDay ? 510 : 400) + between(-15, 20)) * MINUTE;

  const phases: SleepPhase[] = [];
  let at = start;
  // Cuts a phase off at `end` and skips empty ones, such as the 0 deep minutes of the last cycles.
  const add = (stage: SleepStage, minutes: number) => {
    const phaseEnd = Math.min(end, at + Math.round(minutes) * MINUTE);
    if (phaseEnd <= at) return;
    phases.push({ start: at, end: phaseEnd, stage });
    at = phaseEnd;
  };
  for (const cycle of CYCLES) {
    for (const [index, stage] of [LIGHT, DEEP, LIGHT, REM].entries())
      add(stage, (cycle[index] ?? 0) * between(0.8, 1.2));
    if (restless || chance(0.45)) add(WAKE_UP, between(2, restless ? 16 : 8));
  }
  // Light sleep fills what the cycles leave, so the phases reach `end` without a gap.
  add(LIGHT, (end - at) / MINUTE);

  const calm = between(13, 15.5);
  const breathing: Reading[] = [];
  for (let moment = start; moment < end; moment += 10 * MINUTE) {
    const depth = 1.8 * Math.sin((moment - start) / (28 * MINUTE));
    breathing.push({ at: moment, value: Math.round(calm + depth + between(-1.3, 1.3)) });
  }

  const night = { start, end, phases, breathing, score: 0 };
  const share = (wanted: number, ...stages: SleepStage[]) =>
    Math.min(1, minutesIn(night, ...stages) / wanted);
  // 420 minutes asleep, 80 deep, 88 REM and 15 awake give 39.4 + 24 + 20 - 5, rounded to 78.
  night.score = Math.round(
    45 * share(480, LIGHT, DEEP, REM) +
      30 * share(100, DEEP) +
      25 * share(110, REM) -
      10 * share(30, WAKE_UP),
  );
  return night;
}
