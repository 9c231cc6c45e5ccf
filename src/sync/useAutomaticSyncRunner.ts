/*
 * Decides when the app starts a sync by itself. Visibility, connection and login together form
 * canSync, and each time it turns true a check goes through the blockers, the visit's flag and the
 * age of the last sync. The refs carry this state between renders without causing any. The effect
 * that resets the flag must stay above the one that checks, as React runs a component's effects in
 * the order they are declared.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { DEBUG } from '@/core/consoleFormats';
import { type AutomaticSyncBlocker, SYNC_STATUS } from '@/core/constants/sync';
import { Logger } from '@/core/logger';
import { actionsOf } from '@/core/store';
import { useAppStateVisible } from '@/platform/window/useAppStateVisible';
import { useUserContext } from '@/stores/user';
import { useIsConnected } from '@/watch/useIsConnected';
import { useWatchInfoContext } from '@/watch/watchInfo';

type Blocker = keyof typeof AutomaticSyncBlocker;

const tell = (decision: string) => Logger.log(DEBUG.BgGray, decision);

/** Starts a sync when the user sees the app and his watch is there: once for each visit, and not after a short absence. */
export function useAutomaticSyncRunner({ startSync }: { startSync: () => void }) {
  const { appStateVisible } = useAppStateVisible();
  const isConnected = useIsConnected();
  // The watch of a user whose session ran out stays paired.
  const isSignedIn = useUserContext(({ data }) => data.loggedUser.id !== undefined);
  const syncStatus = useWatchInfoContext(({ data }) => data.syncStatus);
  const isSyncOngoingRef = useWatchInfoContext(({ data }) => data.isSyncOngoingRef);
  const { getTimePassedAfterLastSyncInfo } = useWatchInfoContext(actionsOf);
  const blockers = useRef(new Set<Blocker>());
  /** How often the app has come into sight. */
  const visits = useRef(0);
  const hasSyncedInThisVisit = useRef(false);

  useEffect(() => {
    // Without this reset the sync of an earlier visit would block those of later ones.
    hasSyncedInThisVisit.current = false;
    if (appStateVisible) visits.current += 1;
  }, [appStateVisible]);

  useEffect(() => {
    // Any sync counts, including one the user started, so the visit gets no second one when the
    // watch reconnects.
    if (syncStatus !== SYNC_STATUS.NONE) hasSyncedInThisVisit.current = true;
  }, [syncStatus]);

  const check = useEffectEvent(async (occasion: AbortSignal) => {
    if (blockers.current.size > 0) return tell('Sync bloqueado externamente.');
    if (hasSyncedInThisVisit.current)
      return tell('Sync bloqueado pois app já fez sync automático após voltar do segundo plano.');
    // The first visit syncs however recent the last sync is; from the second on its age decides.
    if (visits.current > 1) {
      const { hasEnoughTimePassed } = await getTimePassedAfterLastSyncInfo();
      // While the time was being read, canSync may have turned false, which aborts the occasion,
      // or a blocker may have been added.
      if (occasion.aborted || blockers.current.size > 0)
        return tell('Sync bloqueado pois a verificação foi cancelada durante a espera.');
      if (!hasEnoughTimePassed)
        return tell('Sync bloqueado pois o último sync foi feito muito recentemente.');
    }
    // Set before looking for a running sync, so that one already under way counts as this visit's.
    hasSyncedInThisVisit.current = true;
    if (isSyncOngoingRef.current) return tell('Sync bloqueado pois já há outro sync em andamento.');
    tell('Chamei sync vindo do segundo plano.');
    startSync();
  });

  const canSync = appStateVisible && isConnected && isSignedIn;
  useEffect(() => {
    if (!canSync) return;
    const occasion = new AbortController();
    // If the time can't be read, no sync starts, and the visit stays open for the next occasion.
    check(occasion.signal).catch(() => {});
    return () => occasion.abort();
  }, [canSync]);

  return {
    addAutomaticSyncBlock(blocker: Blocker) {
      blockers.current.add(blocker);
    },
    /** Starts no sync: the next change of visibility or connection does. */
    removeAutomaticSyncBlock(blocker: Blocker) {
      blockers.current.delete(blocker);
    },
  };
}
