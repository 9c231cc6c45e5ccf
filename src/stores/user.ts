import { TOKEN_KEYS } from '@/core/constants/account';
import { Storage } from '@/core/storage';
import { standAloneStore, unbuilt } from '@/core/store';

export function useUserData() {
  /** Whether this phone remembers a user who is signed in. */
  async function checkUserCacheExists() {
    const stored = await Promise.all([
      Storage.getData(TOKEN_KEYS.LOGGED_USER),
      Storage.getData(TOKEN_KEYS.ACCESS_TOKEN),
    ]);
    return stored.every(Boolean);
  }

  return {
    data: {},
    actions: {
      checkUserCacheExists,
      loadCachedGoals: unbuilt,
      getLatestLegalData: unbuilt,
      resetUser: unbuilt,
    },
  };
}

export const [UserStoreContext, UserStoreProvider, useUserContext] = standAloneStore(useUserData);
