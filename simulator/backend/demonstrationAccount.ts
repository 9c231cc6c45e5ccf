import type { VideoProgress } from './content/trainingVideos';
import { demonstrationRecords } from './records/demonstration';
import type { Account } from './routes';

/** The account that the README offers to whoever wants to look around. */
export const demonstrationAccount = (legalVersion: number): Account => ({
  user: {
    id: '1000',
    name: 'Marina Duarte',
    email: 'demo@orvalen.example',
    gender: 'f',
    birthday: '1991-08-14T00:00:00',
    height: 168,
    weight: 63,
    step_size: { walk: 68, run: 94 },
    terms_and_policy_version: String(legalVersion),
  },
  password: 'Orvalen2026',
  records: {
    ...demonstrationRecords(),
    trainingVideos: {
      '101': { seconds_watched: 0, training_completed: true },
      '102': { seconds_watched: 320, training_completed: false },
      '401': { seconds_watched: 95, training_completed: false },
    } satisfies VideoProgress,
  },
});
