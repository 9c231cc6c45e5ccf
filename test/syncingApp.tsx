import { act, renderHook } from '@testing-library/react-native';
import { AppState, type AppStateStatus, DeviceEventEmitter } from 'react-native';
import { held } from 'simulator/backend/records/heldRecords';
import type { Span } from 'simulator/backend/records/periods';
import type { RecordKind } from 'simulator/backend/records/recordKinds';
import { state } from 'simulator/backend/state';
import { useRestoredState } from '@/app/useRestoredState';
import {
  Store,
  usePairingContext,
  useSyncHandlerContext,
  useUserContext,
  useWatchInfoContext,
} from '@/container';
import { Login } from '@/core/backend/Login';
import { SyncStep } from '@/core/constants/sync';
import { Storage } from '@/core/storage';
import { freshPhone } from './freshPhone';
import { pass, passUntil } from './time';

/** Where each kind of record is uploaded to. */
export const UPLOADS: Record<RecordKind, string> = {
  exercises: '/exercises',
  steps: '/steps_monitor',
  heartRate: '/heart_rate_monitor',
  oxygen: '/oxygenation_monitor',
  stress: '/stress_monitor',
  sleep: '/sleep_monitor',
  calories: '/calory_monitor',
  movement: '/activity_monitor',
};

export const KINDS = Object.keys(UPLOADS) as RecordKind[];

const appStateListeners = new Set<(state: AppStateStatus) => void>();

export const appBecomes = (appState: AppStateStatus) =>
  act(async () => {
    AppState.currentState = appState;
    for (const listener of appStateListeners) listener(appState);
  });

export const recordsOf = <Kind extends RecordKind>(
  records: Record<string, unknown>,
  kind: Kind,
  span?: Span,
) => held({ account: { user: { id: '', email: '' }, records }, now: new Date(), params: {} }, kind, span);

/**
 * A phone that remembers its user and nothing else, with the app in the background, where no sync starts by itself.
 * Answers his records on the backend: none so far.
 */
export async function setUpPhone(now = new Date('2026-12-17T15:20').getTime()) {
  await freshPhone();
  jest.setSystemTime(now);
  AppState.currentState = 'background';
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    appStateListeners.add(listener);
    return { remove: () => void appStateListeners.delete(listener) };
  });
  await Storage.storeLoggedUser(await Login.signIn('demo@orvalen.example', 'Orvalen2026'));
  const records: Record<string, unknown> = {};
  for (const account of state.accounts) account.records = records;
  return records;
}

/** Every store, with what the phone remembers. `useMore` reads what else a test needs of them. */
export async function startApp<More>(useMore?: () => More) {
  const steps: SyncStep[] = [];
  const { result, unmount } = renderHook(
    () => {
      useRestoredState();
      const handler = useSyncHandlerContext();
      if (steps.at(-1) !== handler.data.syncStep) steps.push(handler.data.syncStep);
      return {
        ...handler,
        user: useUserContext().actions,
        pairing: usePairingContext().actions,
        isSyncOngoingRef: useWatchInfoContext().data.isSyncOngoingRef,
        more: useMore?.() as More,
      };
    },
    { wrapper: Store },
  );
  await pass(0);
  const { actions, user, pairing, isSyncOngoingRef } = result.current;
  const isSyncing = () => isSyncOngoingRef.current || steps.at(-1) !== SyncStep.NONE;
  const startSync = () => act(async () => actions.startSync());

  return {
    actions,
    user,
    pairing,
    data: () => result.current.data,
    more: () => result.current.more,
    /** Each that the sync has been at. */
    steps,
    isSyncing,
    startSync,
    async sync(longest?: number) {
      await startSync();
      await passUntil(() => !isSyncing(), longest);
    },
    /** Nothing that it waits for will come. */
    kill() {
      const now = Date.now();
      unmount();
      DeviceEventEmitter.removeAllListeners();
      jest.clearAllTimers();
      // The clock went back with them.
      jest.setSystemTime(now);
    },
  };
}
