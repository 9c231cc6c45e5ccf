/*
 * Checks an e-mailed code in the way the caller's `type` asks for, and returns the one request
 * that fits. An unconfirmed login goes on to the password, and a recovery goes on to a new
 * password with the user that the answer brought. A new account is signed in, gets its picture and
 * is handed to `loginAfterLastUser`, with no navigation from here.
 */
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useRef } from 'react';
import { useRequest } from '@/components';
import { useAuthContext, useProfileContext } from '@/container';
import { useLogoutHelper } from '@/container/useLogoutHelper';
import { Analytics } from '@/core/Analytics';
import { markSession } from '@/core/backend/client';
import { SIGN_IN_PROVIDER } from '@/core/constants/account';
import type { LoggedUser } from '@/core/loggedUser';
import type { PreAuthRoutesParams } from '@/navigation/params';

/** Checks the code, and leads on to where the user was going when he was asked for it. */
export function useCodeCheck(
  type: PreAuthRoutesParams['LoginCodeConfirmationEntry']['type'],
  onWrongCode: () => void,
) {
  const navigation = useNavigation<NativeStackNavigationProp<PreAuthRoutesParams>>();
  const { loginFlowData } = useAuthContext().data;
  const { validateToken, resetPassword, signIn } = useAuthContext().actions;
  const { updateUserProfilePicture } = useProfileContext().actions;
  const { loginAfterLastUser } = useLogoutHelper();
  // Another try goes on with the step that failed.
  const signedIn = useRef<{ user: LoggedUser; isOver: () => boolean }>(undefined);

  async function enterNewAccount(code: string) {
    if (!signedIn.current) await validateToken(code);
    // After a failed upload the ref is already filled, so the next try doesn't validate the code
    // again, and it signs in again only if that session is over by then.
    if (!signedIn.current || signedIn.current.isOver())
      signedIn.current = { user: await signIn(), isOver: markSession() };
    const { avatarFile } = loginFlowData.current;
    // Without an avatar file nothing is uploaded, and spreading the empty `picture` below adds no
    // key to the user.
    const picture = avatarFile && { profilePicture: await updateUserProfilePicture(avatarFile) };
    await loginAfterLastUser({ ...signedIn.current.user, ...picture });
    Analytics.Login(SIGN_IN_PROVIDER.EMAIL);
  }

  const refusals = { 404: onWrongCode };
  // All three hooks run on every render, as React demands; `type` only picks which result is
  // returned.
  const roads = {
    'login-unconfirmed': useRequest(validateToken, {
      onAnswer: () => navigation.replace('LoginPasswordEntry'),
      refusals,
    }),
    'recover-password': useRequest(resetPassword, {
      onAnswer(user) {
        Analytics.Login('RECOVER_PASSWORD');
        navigation.replace('NewPasswordEntry', { type: 'recover-password', user });
      },
      refusals,
    }),
    'new-account': useRequest(enterNewAccount, { refusals }),
  };
  return roads[type];
}
