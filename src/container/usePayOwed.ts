import { actionsOf } from '@/core/store';
import { useUserSettingsContext } from '@/stores/userSettings';
import { useUserContext } from '.';

/** Answers what tries to bring the account all that its user has entered and it couldn't take. */
export function usePayOwed() {
  const { payOwedUserSettings } = useUserSettingsContext(actionsOf);
  const { payOwedProfile } = useUserContext(actionsOf);
  return () => Promise.all([payOwedUserSettings(), payOwedProfile()]);
}
