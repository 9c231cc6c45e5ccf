/*
 * Signs in with Google or Apple and sorts the outcome: a known user enters at once, a new one is
 * sent to the terms, and a cancelled attempt ends quietly. What the provider answered is kept in
 * loginFlowData, from where the store's actions work without arguments. Three requests run side by
 * side and are shown to the screen as one.
 */
import { useNavigation } from '@react-navigation/native';
import { useRequest } from '@/components';
import { useAuthContext } from '@/container';
import { useLogoutHelper } from '@/container/useLogoutHelper';
import { Analytics } from '@/core/Analytics';
import type { UserExistence } from '@/core/backend/Login';
import { SIGN_IN_CANCELLED } from '@/core/constants/account';
import { appleSignIn } from '@/platform/services/appleSignIn';
import { crashReporting } from '@/platform/services/crashReporting';
import { openApplePage } from '../LoginApple/openApplePage';

/** The auth store's action that signs in with what the user's provider answered. */
export const PROVIDER_ACTIONS = { GOOGLE: 'googleSignIn', APPLE: 'appleSignIn' } as const;

type Provider = keyof typeof PROVIDER_ACTIONS;

/** Signing in with an account of Google or Apple. */
export function useSocialSignIn() {
  const navigation = useNavigation();
  const { data, actions } = useAuthContext();
  const { loginAfterLastUser } = useLogoutHelper();

  /** Signs a known user in; of a new one it answers the provider. */
  async function enter(provider: Provider, { exist }: UserExistence) {
    // The returned provider becomes the argument of onAnswer; a known user's path returns nothing,
    // so no navigation follows.
    if (!exist) return provider;
    await loginAfterLastUser(await actions[PROVIDER_ACTIONS[provider]]());
    Analytics.Login(provider);
  }

  async function withGoogle() {
    const chosen = await actions.googleLogin();
    if (chosen === SIGN_IN_CANCELLED) return;
    // Must be set before enter, which calls the sign-in action without passing these tokens.
    data.loginFlowData.current.googleSignInData = chosen.googleTokens;
    return enter('GOOGLE', chosen.userExist);
  }

  async function withApple() {
    const chosen = await actions.appleLogin();
    if (!chosen || chosen === SIGN_IN_CANCELLED) return;
    data.loginFlowData.current.appleSignInData = chosen.appleUserData;
    return enter('APPLE', chosen.userExist);
  }

  const withApplesPage = () =>
    openApplePage().catch((error) => {
      // Recorded and then thrown again; without the throw the request would count as a success and
      // no error dialog would appear.
      crashReporting.recordError(error);
      throw error;
    });

  const onAnswer = (provider?: Provider) => provider && navigation.navigate('TermsAcceptance', { provider });
  const google = useRequest(withGoogle, { onAnswer });
  const apple = useRequest(withApple, { onAnswer });
  /** Apple's page shows no loader of ours. */
  const applesPage = useRequest(withApplesPage);
  const requests = [google, apple, applesPage];

  return {
    signInWithGoogle: () => google.send(),
    // Asked at each press: the built-in sign-in where the phone has one, otherwise Apple's page.
    signInWithApple: () => (appleSignIn.isBuiltIn() ? apple : applesPage).send(),
    isBusy: google.isBusy || apple.isBusy,
    hasFailed: requests.some(({ hasFailed }) => hasFailed),
    dismissFailure() {
      // hasFailed is true if one of the three failed, so all are dismissed to be sure that the
      // dialog closes.
      for (const request of requests) request.dismissFailure();
    },
  };
}
