/*
 * Runs what has to happen once a watch is connected, and decides where the user goes next. The
 * choice is made on the first render and kept: one timer leads home, and the other leads to the
 * first settings, but not before the account's settings have been read and handed out. On the way
 * home a watch in firmware mode gets its update, while another one syncs at once.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useGoHome, useLeadOn } from '@/components';
import { startOverAt } from '@/components/leaving/leadingOn';
import { useContinueUpdate } from '@/components/pairing/useContinueUpdate';
import {
  useEvaluationContext,
  useFirstTimeSettingsContext,
  useMovementReminderContext,
  useNotificationContext,
  usePairingContext,
  useSyncHandlerContext,
  useUserContext,
  useUserSettingsContext,
  useWatchDisplayContext,
} from '@/container';
import { startAll } from '@/core/async';
import type { DeviceModel } from '@/core/constants/deviceModels';
import { PAIRSTATE } from '@/core/constants/watchState';
import { actionsOf } from '@/core/store';

/**
 * Milliseconds that the success stays in view before the screen is left.
 */
const PAUSE = { KNOWN_MODEL: 3000, AFTER_SETTINGS: 2000 };

/**
 * Reports the new watch and leads on: home if its model was set up on this phone before, else to its first settings. One
 * that waits for its firmware takes none: it is led to its update.
 */
export function useWelcomeWatch(model: DeviceModel | null) {
  const navigation = useNavigation();
  const goHome = useGoHome();
  const continueUpdate = useContinueUpdate();
  const { getCacheEvaluationData } = useEvaluationContext(actionsOf);
  const { getLink, updateNewPairedDeviceOnApi } = usePairingContext(actionsOf);
  const { startSync, syncOnceConnected } = useSyncHandlerContext(actionsOf);
  const { data, actions } = useFirstTimeSettingsContext();
  const applyUserSettings = useApplyUserSettings();
  // Kept in state so that a flag that changes while the screen is open cannot switch the
  // destination half way.
  const [isKnownModel] = useState(model !== null && data.hasBeenThroughFirstSettingsFlags[model] === true);
  const [waitsForFirmware] = useState(() => getLink().pairState === PAIRSTATE.DFU);
  const leadsHome = isKnownModel || waitsForFirmware;
  const [isReadOver, setIsReadOver] = useState(false);

  // As an effect event it sees current values without being a dependency, so the effect below runs
  // once per mount and the watch isn't reported again on a later render.
  const welcome = useEffectEvent(() => {
    startAll([getCacheEvaluationData, updateNewPairedDeviceOnApi]);
    // With finally, a failed read of the settings also opens the way on; the user would otherwise
    // be stuck here.
    if (!leadsHome) startAll([() => applyUserSettings().finally(() => setIsReadOver(true))]);
  });
  useEffect(() => welcome(), []);

  // Home comes first, so that the update opens above it and going back from there ends at home.
  useLeadOn(leadsHome, PAUSE.KNOWN_MODEL, () => {
    goHome();
    if (!waitsForFirmware) return startSync();
    syncOnceConnected();
    continueUpdate();
  });
  // The two seconds count from the end of the reading, not from the opening of the screen.
  useLeadOn(isReadOver, PAUSE.AFTER_SETTINGS, () =>
    startOverAt(navigation, 'FirstPairingSettings', actions.getFirstScreenFirstSettings()),
  );
}

/** Gives the stores that the first settings start from, and the watch, what the account holds. */
function useApplyUserSettings() {
  const { renewUserSettings } = useUserSettingsContext(actionsOf);
  // These are hooks, so they must be called on each render and in the same order.
  const appliers = [
    useUserContext(actionsOf).setGoalsFromUserSettings,
    useMovementReminderContext(actionsOf).setMovementReminderFromUserSettings,
    useNotificationContext(actionsOf).setNotificationsFromUserSettings,
    useWatchDisplayContext(actionsOf).setWatchSportFromUserSettings,
  ];
  return async () => {
    // If this rejects, no store is given anything, and the caller's finally still runs.
    const settings = await renewUserSettings();
    startAll(appliers.map((apply) => () => apply(settings, true)));
  };
}
