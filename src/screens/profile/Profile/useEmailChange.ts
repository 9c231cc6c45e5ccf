import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useRequest } from '@/components';
import { useAuthContext, useUserContext } from '@/container';
import { setLoadingFalseDelayed } from '@/core/async';

/** The way to the e-mail change, which begins differently for an account without a password. A failure shows nothing. */
export function useEmailChange() {
  const navigation = useNavigation();
  const { email = '' } = useUserContext().data.loggedUser;
  const { data, actions } = useAuthContext();
  // Not the request's `isBusy`: the loader stays a moment longer.
  const [isCheckingAccount, setCheckingAccount] = useState(false);

  function checkAccount() {
    setCheckingAccount(true);
    data.loginFlowData.current.email = email;
    return actions.hasCredentials().finally(() => setLoadingFalseDelayed(setCheckingAccount));
  }

  const { send } = useRequest(checkAccount, {
    onAnswer: (hasCredentials) =>
      navigation.navigate('ProfileStack', { screen: 'ChangeEmailPasswordCheck', params: { hasCredentials } }),
  });
  return { changeEmail: () => send(), isCheckingAccount };
}
