import { startAll } from '@/core/async';
import { TOKEN_KEYS } from '@/core/constants/account';
import type { LoggedUser } from '@/core/loggedUser';
import { forgetCachedRanges } from '@/core/rangeCache';
import { Storage } from '@/core/storage';
import { useSettingActions } from '@/stores/watchSettings/settingStores';
import { useRecordStores } from '@/sync/recordStores';
import {
  useAuthContext,
  useContactsContext,
  useDisplayGalleryContext,
  useEvaluationContext,
  useFaqFeedbackContext,
  useFirstTimeSettingsContext,
  useHomeContext,
  useNotificationCenterContext,
  usePairingContext,
  useRunningSportsPlanContext,
  useTrainingVideosContext,
  useUserContext,
  useUserSettingsContext,
  useWatchInfoContext,
} from '.';

/** What makes every store forget its user, in the order in which it happens. */
function useResets() {
  return [
    useUserContext().actions.resetUser,
    usePairingContext().actions.disconnectDevice,
    usePairingContext().actions.resetPairing,
    ...useSettingActions('reset').map(([, reset]) => reset),
    useWatchInfoContext(({ actions }) => actions.resetWatchInfo),
    useDisplayGalleryContext(({ actions }) => actions.resetDisplay),
    ...Object.values(useRecordStores()).map(({ reset }) => reset),
    useHomeContext().actions.resetHomeStore,
    useContactsContext().actions.resetStore,
    useUserSettingsContext().actions.resetUserSettings,
    useRunningSportsPlanContext(({ actions }) => actions.resetStore),
    useTrainingVideosContext(({ actions }) => actions.resetStore),
    useNotificationCenterContext().actions.resetNotifications,
    useFaqFeedbackContext().actions.resetStore,
    useEvaluationContext().actions.resetStore,
    useFirstTimeSettingsContext().actions.resetStore,
    forgetCachedRanges,
  ];
}

/** The end of one user's stay on this phone, and the beginning of the next one's. */
export function useLogoutHelper() {
  const { login, logout, getLastUserId } = useUserContext().actions;
  const { resetLoginFlow } = useAuthContext().actions;
  const resets = useResets();

  /** Leaves only what belongs to the phone. */
  async function clearStateAfterLogoutOrDeletion() {
    // The stored user goes on his own too: should the clearing fail, the next start must not sign him in.
    startAll([logout, ...resets, resetLoginFlow]);
    await Storage.clearStorage();
  }

  /**
   * Signs a user in who has just got his tokens. Not every way out clears the phone: what another user left goes
   * first, or it would be saved as this one's.
   */
  async function loginAfterLastUser(user: LoggedUser) {
    const lastUserId = await getLastUserId();
    if (lastUserId !== null && lastUserId !== String(user.id)) {
      startAll(resets);
      await Storage.clearStorage([TOKEN_KEYS.ACCESS_TOKEN, TOKEN_KEYS.REFRESH_TOKEN]);
    }
    return login(user);
  }

  return { clearStateAfterLogoutOrDeletion, loginAfterLastUser };
}
