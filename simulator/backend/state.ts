import { keep, readKept } from '../keeper';
import { diaryRestored } from '../life/diary';
import { demonstrationAccount } from './demonstrationAccount';
import type { Account } from './routes';
import type { Session } from './sessions';

/** All that the backend remembers; plain data. */
export const state = {
  accounts: [] as Account[],
  sessions: [] as Session[],
  /** The last code that each e-mail address was sent. */
  codes: {} as Record<string, string>,
  /** Of the legal texts that every user has to accept. */
  legalVersion: 3,
};

const NAME = 'backend';
let loading: Promise<void> | undefined;
let waiting: Promise<void> | undefined;
let written: Promise<void> = Promise.resolve();

async function load() {
  await diaryRestored();
  const kept = await readKept<typeof state>(NAME);
  if (kept) Object.assign(state, kept);
  else state.accounts.push(demonstrationAccount(state.legalVersion));
}

/** Brings back what was kept by an earlier run. */
export function stateLoaded() {
  loading ??= load();
  return loading;
}

/** Resolves when the state as it is now is kept. Who asks while it is being written shares the next writing. */
export function stateKept() {
  waiting ??= written
    .catch(() => {})
    .then(() => {
      waiting = undefined;
      return keep(NAME, state);
    });
  written = waiting;
  return waiting;
}
