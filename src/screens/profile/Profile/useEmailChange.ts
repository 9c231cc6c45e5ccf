import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useAuthContext, useUserContext } from '@/container';
import { setLoadingFalseDelayed } from '@/core/async';

/** The way to the e-mail change, which begins differently for an account without a password. */
export function useEmailChange() {
  const navigation = useNavigation();
  const { email = '' } = useUserContext().data.loggedUser;
  const { data, actions } = useAuthContext();
  const [isCheckingAccount, setCheckingAccount] = useState(false);

  function changeEmail() {
    setCheckingAccount(true);
    data.loginFlowData.current.email = email;
    actions
      .hasCredentials()
      .then((hasCredentials) => {
        // He may have gone back meanwhile.
        if (!navigation.isFocused()) return;
        navigation.navigate('ProfileStack', {
          screen: 'ChangeEmailPasswordCheck',
          params: { hasCredentials },
        });
      })
      .catch(() => {})
      .finally(() => setLoadingFalseDelayed(setCheckingAccount));
  }

  return { changeEmail, isCheckingAccount };
}
