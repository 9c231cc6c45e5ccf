import { useNavigation } from '@react-navigation/native';
import { useAuthContext } from '@/container';
import { useLogoutHelper } from '@/container/useLogoutHelper';
import { Analytics } from '@/core/Analytics';
import type { UserExistence } from '@/core/backend/Login';
import { SIGN_IN_CANCELLED } from '@/core/constants/account';
import { appleSignIn } from '@/platform/appleSignIn';
import { crashReporting } from '@/platform/crashReporting';
import { openApplePage } from '../LoginApple/openApplePage';
import { useRequest } from '../shared/useRequest';

/** The auth store's action that signs in with what the user's provider answered. */
export const PROVIDER_ACTIONS = { GOOGLE: 'googleSignIn', APPLE: 'appleSignIn' } as const;

/** Signing in with an account of Google or Apple. */
export function useSocialSignIn() {
  const navigation = useNavigation();
  const { data, actions } = useAuthContext();
  const { loginAfterLastUser } = useLogoutHelper();
  const signIn = useRequest();
  /** Apart, since it shows no loader. */
  const pageOpening = useRequest();

  async function enter(provider: keyof typeof PROVIDER_ACTIONS, { exist }: UserExistence) {
    if (!exist) return navigation.navigate('TermsAcceptance', { provider });
    await loginAfterLastUser(await actions[PROVIDER_ACTIONS[provider]]());
    Analytics.Login(provider);
  }

  async function withGoogle() {
    const chosen = await actions.googleLogin();
    if (chosen === SIGN_IN_CANCELLED) return;
    data.loginFlowData.current.googleSignInData = chosen.googleTokens;
    await enter('GOOGLE', chosen.userExist);
  }

  async function withApple() {
    const chosen = await actions.appleLogin();
    if (!chosen || chosen === SIGN_IN_CANCELLED) return;
    data.loginFlowData.current.appleSignInData = chosen.appleUserData;
    await enter('APPLE', chosen.userExist);
  }

  const withApplesPage = () =>
    openApplePage().catch((error) => {
      crashReporting.recordError(error);
      throw error;
    });

  return {
    signInWithGoogle: () => signIn.send(withGoogle),
    signInWithApple: () =>
      appleSignIn.isBuiltIn() ? signIn.send(withApple) : pageOpening.send(withApplesPage),
    isBusy: signIn.isBusy,
    hasFailed: signIn.hasFailed || pageOpening.hasFailed,
    dismissFailure() {
      signIn.dismissFailure();
      pageOpening.dismissFailure();
    },
  };
}
