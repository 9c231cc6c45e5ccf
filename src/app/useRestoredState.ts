import { useEffect, useRef } from 'react';
import {
  useAppInfoContext,
  useAutomaticBrightnessContext,
  useAutomaticSpo2MonitoringContext,
  useBetaTesterContext,
  useContactsContext,
  useDisplayGalleryContext,
  useEvaluationContext,
  useFaqFeedbackContext,
  useFirstTimeSettingsContext,
  useHomeContext,
  useOrvalenThemeContext,
  usePairingContext,
  usePermissionContext,
  useReminderContext,
  useSleepRespiratoryRateContext,
  useSyncHandlerContext,
  useUserContext,
  useWatchDisplayContext,
  useWatchInfoContext,
} from '@/container';
import { startAll } from '@/core/async';
import { loadAwaitedLinks } from '@/core/awaitedLinks';
import { createResponseInterceptor } from '@/core/backend/client';
import { TOKEN_KEYS } from '@/core/constants/account';
import { Storage } from '@/core/storage';
import { actionsOf } from '@/core/store';
import { useRecordStores } from '@/sync/recordStores';
import { heardRecords } from '@/watch/heardRecords';
import { useRestoredWatchSettings } from './useRestoredWatchSettings';

/** Brings back what the phone remembers: first what belongs to the phone, then what belongs to its signed-in user. */
export function useRestoredState() {
  const { getCacheLoggedUser, getLatestLegalData, logout } = useUserContext().actions;
  const userId = useUserContext(({ data }) => data.loggedUser.id);
  /** Who was thrown out before this start: what the phone remembers is still his. */
  const awaitedUserId = useRef<string>(null);
  const permission = usePermissionContext().actions;
  const firstTimeSettings = useFirstTimeSettingsContext().actions;
  const home = useHomeContext().actions;
  const watchInfo = useWatchInfoContext(actionsOf);

  const ofPhone = [
    useOrvalenThemeContext().actions.loadCache,
    permission.loadCache,
    permission.loadFirstPermissionsCheck,
    useAppInfoContext().actions.getCacheAppInfo,
    firstTimeSettings.loadPermissionsCheck,
    // Which watches were set up once is the phone's knowledge: it must be there before another one is added.
    firstTimeSettings.loadCache,
    useSyncHandlerContext().actions.loadCache,
    loadAwaitedLinks,
    // Also who has no watch leaves nights behind, and writes them beside the others'.
    heardRecords.recall,
  ];

  const ofUser = [
    useEvaluationContext().actions.getCacheEvaluationData,
    home.loadCachedHighlightCardOrder,
    home.loadCachedConfigurationCardOrder,
    usePairingContext().actions.getCachePairingTime,
    watchInfo.getCacheFirmwareInfo,
    watchInfo.loadLiveDataCaches,
    watchInfo.loadSyncCaches,
    useWatchDisplayContext().actions.getCacheBrightness,
    useBetaTesterContext().actions.setStatebyStorage,
    ...Object.values(useRecordStores()).map(({ load }) => load),
    useDisplayGalleryContext(actionsOf).loadCaches,
    useReminderContext().actions.loadCache,
    useAutomaticBrightnessContext().actions.loadCachedData,
    useAutomaticSpo2MonitoringContext().actions.loadCachedData,
    useSleepRespiratoryRateContext().actions.loadCaches,
    useFaqFeedbackContext().actions.loadCaches,
    useContactsContext().actions.loadCachedData,
  ];

  useRestoredWatchSettings();

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each run of the app
  useEffect(() => {
    createResponseInterceptor(logout);
    startAll(ofPhone);
    getCacheLoggedUser().then(
      () => startAll([...ofUser, getLatestLegalData]),
      async () => {
        awaitedUserId.current = await Storage.getData(TOKEN_KEYS.LAST_USER_ID).catch(() => null);
      },
    );
  }, []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each user
  useEffect(() => {
    if (!userId) return;
    if (String(userId) === awaitedUserId.current) startAll(ofUser);
    awaitedUserId.current = null;
  }, [userId]);
}
