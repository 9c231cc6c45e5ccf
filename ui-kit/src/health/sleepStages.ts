/*
 * Keeps the sleep stages in one order, with the names and palette colour of each. `SleepStage` is
 * derived from the list and `STAGE_LOOK` is keyed by it, so a stage added to the list won't
 * compile without a look.
 */
import type { PaletteKey } from '../base';

/** From the deepest on. */
export const SLEEP_STAGES = ['deep', 'light', 'rem', 'wakeUp'] as const;

export type SleepStage = (typeof SLEEP_STAGES)[number];

export const STAGE_LOOK: Record<SleepStage, { name: string; shortName: string; color: PaletteKey }> = {
  deep: { name: 'Sono Profundo', shortName: 'Profundo', color: 'sleep3' },
  light: { name: 'Sono Leve', shortName: 'Leve', color: 'sleep1' },
  rem: { name: 'Sono REM', shortName: 'REM', color: 'sleep2' },
  wakeUp: { name: 'Acordado', shortName: 'Acordado', color: 'sleep4' },
};

/** The stages that a watch tells apart. */
export const stagesToldApart = (haveRemSleep?: boolean) =>
  SLEEP_STAGES.filter((stage) => haveRemSleep || stage !== 'rem');
