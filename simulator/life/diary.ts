import { keep, readKept } from '../keeper';

/** A time that the person has spent in one time zone. */
export interface Stay {
  /** Minutes east of UTC. */
  offset: number;
  /** The end of the last hour in which she was seen there. */
  until: number;
  /** When summer time last began or ended there, and the offset until then. */
  shift?: { at: number; offsetBefore: number };
}

/** A stretch of an exercise that was really done on a watch, without a pause in it. */
export interface Exertion {
  start: number;
  /** While it lasts, the latest that it can be. */
  end: number;
  perMinute: { steps: number; meters: number; calories: number };
}

/** What no seed can tell of a life. The watches and the demonstration account both go by it, and so they agree. */
export const diary = { stays: [] as Stay[], exertions: [] as Exertion[] };

const NAME = 'life';
let restoring: Promise<void> | undefined;

/** Brings back what was kept by an earlier run. */
export function diaryRestored() {
  restoring ??= readKept<typeof diary>(NAME).then((kept) => void Object.assign(diary, kept), console.error);
  return restoring;
}

export function writeDiary(entries: Partial<typeof diary>) {
  keep(NAME, Object.assign(diary, entries)).catch(console.error);
}
