import { useRequest } from '@/components';
import { useAuthContext, useUserContext } from '@/container';
import { useLogoutHelper } from '@/container/useLogoutHelper';
import { Analytics } from '@/core/Analytics';
import { SIGN_IN_PROVIDER } from '@/core/constants/account';

/** Signs in with the password that is sent, unless the user has left meanwhile: he may want another account. */
export function usePasswordSignIn(onWrongPassword: () => void) {
  const { data, actions } = useAuthContext();
  const { getLatestLegalData } = useUserContext().actions;
  const { loginAfterLastUser } = useLogoutHelper();

  function signIn(password: string, left: AbortSignal) {
    data.loginFlowData.current.password = password;
    return actions.signIn(left);
  }

  return useRequest(signIn, {
    onAnswer(user) {
      getLatestLegalData(loginAfterLastUser(user)).catch(() => {});
      Analytics.Login(SIGN_IN_PROVIDER.EMAIL);
    },
    refusals: { 401: onWrongPassword },
  });
}
