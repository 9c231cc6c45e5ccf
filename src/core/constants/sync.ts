/** How far the watch's side of a sync is. */
export const SYNC_STATUS = {
  NONE: null,
  STARTED: 'started',
  COMPLETE_WATCH: 'completed_watch',
  COMPLETED: 'completed',
} as const;

/** How far the whole sync is; the numbers are also its progress in quarters. */
export enum SyncStep {
  NONE = 0,
  /** The watch hands over its records. */
  STARTED = 1,
  /** The records are being uploaded. */
  WATCH_SYNCED = 2,
  /** The settings go back to the watch. */
  SENT_API = 3,
  COMPLETED = 4,
}

/** What may hold back the automatic sync. */
export const AutomaticSyncBlocker = { PAIRING: 'PAIRING', UPDATE: 'UPDATE', FACE: 'FACE' } as const;

export const MIN_INTERVAL_BETWEEN_SYNCS_MINUTES = 30;

export const Sync = {
  stillSyncingToastMessage: 'Sincronizando seus dados, aguarde um momento',
  failureMessage: 'Não foi possível sincronizar agora.',
  /** How long the watch may take to answer a request for its history. */
  TIMEOUT_MILLISECONDS: 20000,
} as const;
