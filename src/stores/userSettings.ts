import { standAloneStore, unbuilt } from '@/core/store';

export function useUserSettingsData() {
  return { data: {}, actions: { resetUserSettings: unbuilt } };
}

export const [UserSettingsStoreContext, UserSettingsStoreProvider, useUserSettingsContext] =
  standAloneStore(useUserSettingsData);
