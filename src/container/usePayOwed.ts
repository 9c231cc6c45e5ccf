import { actionsOf } from '@/core/store';
import { useUserContext, useUserSettingsContext } from '.';

/** Answers what brings the account all that it has yet to get of its user's entries, and tells whether it has it now. */
export function usePayOwed() {
  const { payOwedUserSettings } = useUserSettingsContext(actionsOf);
  const { payOwedProfile } = useUserContext(actionsOf);
  return async () => {
    const payments = await Promise.allSettled([payOwedUserSettings(), payOwedProfile()]);
    return payments.every(({ status }) => status === 'fulfilled');
  };
}
