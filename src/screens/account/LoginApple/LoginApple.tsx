/*
 * Finishes a sign-in from the tokens in the route's params as soon as the screen appears. Until a
 * failure is set it shows a loader, and each of the two kinds of failure has its own dialog, which
 * leads back to Login.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, useState } from 'react';
import { GenericErrorModal, LoaderOverlay, MainBackgroundContainer, MainHeader } from '@/components';
import { useLogoutHelper } from '@/container/useLogoutHelper';
import { Analytics } from '@/core/Analytics';
import { saveToken } from '@/core/backend/client';
import { User } from '@/core/backend/User';
import { SIGN_IN_PROVIDER } from '@/core/constants/account';
import type { PreAuthRoutesParams } from '@/navigation/params';
import { AppleErrorModal } from './AppleErrorModal';

/** Where the link leads that ends the sign-in on Apple's page. */
export function LoginApple() {
  const navigation = useNavigation<NativeStackNavigationProp<PreAuthRoutesParams>>();
  const { params } = useRoute<RouteProp<PreAuthRoutesParams, 'LoginApple'>>();
  const { loginAfterLastUser } = useLogoutHelper();
  // Undefined means still under way. 'seen' closes both dialogs without bringing the loader back,
  // as undefined would.
  const [failure, setFailure] = useState<'at Apple' | 'here' | 'seen'>();

  const signIn = useEffectEvent(async () => {
    const { access_token, refresh_token, error } = params ?? {};
    // Both tokens are needed; one alone is treated like none.
    if (!access_token || !refresh_token) {
      console.log('[LoginApple] Error', error);
      return setFailure('at Apple');
    }
    // Saved before the profile is asked for, since getUserInfos is given no token here.
    saveToken(access_token, refresh_token);
    await loginAfterLastUser(await User.getUserInfos());
    Analytics.Login(SIGN_IN_PROVIDER.APPLE);
  });

  useEffect(() => {
    // Catches what fails after the tokens were found, such as the profile request; missing tokens
    // return early and don't come here.
    signIn().catch(() => setFailure('here'));
  }, []);

  function startAgain() {
    setFailure('seen');
    navigation.popTo('Login');
  }

  return (
    <MainBackgroundContainer>
      <MainHeader showLogoAsTitle />
      <LoaderOverlay isVisible={!failure} />
      <GenericErrorModal isVisible={failure === 'here'} onPressPrimaryButton={startAgain} />
      <AppleErrorModal isVisible={failure === 'at Apple'} onClose={startAgain} />
    </MainBackgroundContainer>
  );
}
