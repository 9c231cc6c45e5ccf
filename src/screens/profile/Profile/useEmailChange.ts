import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useRequest } from '@/components';
import { useAuthContext, useUserContext } from '@/container';
import { setLoadingFalseDelayed } from '@/core/async';
import { actionsOf } from '@/core/store';

/** The way to the e-mail change, which begins differently for an account without a password. A failure shows nothing. */
export function useEmailChange() {
  const navigation = useNavigation();
  const { renewProfile, getLoggedUser } = useUserContext(actionsOf);
  const { data, actions } = useAuthContext();
  // Not the request's `isBusy`: the loader stays a moment longer.
  const [isCheckingAccount, setCheckingAccount] = useState(false);

  async function checkAccount() {
    setCheckingAccount(true);
    // The password is checked with the address, which another phone may have changed.
    const isRenewed = renewProfile().catch(() => {});
    try {
      return await actions.hasCredentials();
    } finally {
      await isRenewed;
      data.loginFlowData.current.email = getLoggedUser().email ?? '';
      setLoadingFalseDelayed(setCheckingAccount);
    }
  }

  const { send } = useRequest(checkAccount, {
    onAnswer: (hasCredentials) =>
      navigation.navigate('ProfileStack', { screen: 'ChangeEmailPasswordCheck', params: { hasCredentials } }),
  });
  return { changeEmail: () => send(), isCheckingAccount };
}
