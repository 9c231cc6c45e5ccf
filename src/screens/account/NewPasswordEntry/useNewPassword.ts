import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useState } from 'react';
import { toastCustomSuccess } from 'ui-kit';
import { useRequest } from '@/components';
import { useAuthContext, useProfileContext, useUserContext } from '@/container';
import { useLogoutHelper } from '@/container/useLogoutHelper';
import { markSession } from '@/core/backend/client';
import type { PreAuthRoutesParams } from '@/navigation/params';

/** Resolves when the user has had the time to read it. */
const tellSuccess = (title: string) =>
  new Promise<void>((resolve) => {
    toastCustomSuccess({ title, visibilityTime: 3000, onHide: () => resolve() });
  });

/** Saves the password of an account, new or old, and leads on from there. */
export function useNewPassword(params: PreAuthRoutesParams['NewPasswordEntry']) {
  const navigation = useNavigation<NativeStackNavigationProp<PreAuthRoutesParams>>();
  const { loginFlowData } = useAuthContext().data;
  const { signUp } = useAuthContext().actions;
  const { changePassword } = useProfileContext().actions;
  const { getLatestLegalData } = useUserContext().actions;
  const { loginAfterLastUser } = useLogoutHelper();
  const [isEmailTaken, setIsEmailTaken] = useState(false);
  // The tokens came with the last screen's code or sign-in. Without them every try would fail.
  const [hasSessionEnded] = useState(markSession);

  async function save(password: string) {
    if (params.type === 'new-account') {
      loginFlowData.current.password = password;
      await signUp();
      return;
    }
    // He has his tokens already: with the password he is signed in, wherever he has gone meanwhile.
    await changePassword(password);
    const isRecovery = params.type === 'recover-password';
    if (isRecovery) await tellSuccess('Senha redefinida!');
    const signIn = loginAfterLastUser(params.user);
    (isRecovery ? getLatestLegalData(signIn) : signIn).catch(() => {});
  }

  const taken = () => setIsEmailTaken(true);
  const request = useRequest(save, {
    onAnswer() {
      if (params.type === 'new-account')
        navigation.navigate('LoginCodeConfirmationEntry', { type: 'new-account' });
    },
    refusals: { 409: taken, 422: taken },
  });
  const startAgain = () => navigation.popTo('Login');

  function dismissFailure() {
    request.dismissFailure();
    if (hasSessionEnded()) startAgain();
  }

  return { request: { ...request, dismissFailure }, isEmailTaken, startAgain };
}
