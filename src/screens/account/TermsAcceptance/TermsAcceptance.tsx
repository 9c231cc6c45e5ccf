/*
 * Holds back the account of a social sign-in until the terms are ticked. Agreeing runs
 * `createAccount` and takes the new user on to the password screen; refusing runs `cancel` and
 * returns to `Login`. The two are separate requests, and the loader covers the page while either
 * is busy.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useState } from 'react';
import { GenericErrorModal, LoaderOverlay, useBlockBackButtonOnFocus, useRequest } from '@/components';
import { useAuthContext, useBetaTesterContext, useUserContext } from '@/container';
import type { PreAuthRoutesParams } from '@/navigation/params';
import { AgreementPage } from '../LegalText/AgreementPage';
import { PROVIDER_ACTIONS } from '../Login/useSocialSignIn';
import { TermsConditionsCheck } from '../shared/TermsConditionsCheck';

/** What stands before a new account of somebody who comes with one of Google or Apple. */
export function TermsAcceptance() {
  const navigation = useNavigation<NativeStackNavigationProp<PreAuthRoutesParams>>();
  const { params } = useRoute<RouteProp<PreAuthRoutesParams, 'TermsAcceptance'>>();
  // Kept whole, because the action to call is looked up by name below.
  const auth = useAuthContext().actions;
  const { logout } = useUserContext().actions;
  const { setAlreadyDisplayedTrue } = useBetaTesterContext().actions;
  const [isAccepted, setAccepted] = useState(false);
  useBlockBackButtonOnFocus();

  async function createAccount() {
    // The provider in the route picks the name of the action from the table that belongs to the
    // social sign-in. If the action rejects, the line after it doesn't run, and the invitation is
    // left as it was.
    const user = await auth[PROVIDER_ACTIONS[params.provider]]();
    // The invitation to the beta programme isn't for somebody this new.
    setAlreadyDisplayedTrue();
    // `onAnswer` passes this user on in the route's params. `useNewPassword` takes him from there
    // and hands him to `loginAfterLastUser` once the password is saved.
    return user;
  }

  async function cancel() {
    // `logout` waits until the sign-out has succeeded, and `Login` comes only after both. If
    // either rejects, the user stays on this page.
    await auth.signOut();
    await logout();
  }

  const { send, isBusy, hasFailed, dismissFailure } = useRequest(createAccount, {
    onAnswer: (user) => navigation.navigate('NewPasswordEntry', { type: 'first-login-social-media', user }),
  });
  // `popTo` goes back to the `Login` screen already on the stack, so this page isn't left behind
  // it.
  const cancelling = useRequest(cancel, { onAnswer: () => navigation.popTo('Login') });

  return (
    <>
      <AgreementPage
        header={{ showLogoAsTitle: true, showHelpButton: true }}
        title="Aceite os termos de uso e políticas de privacidade"
        text="Para continuar o seu login com a rede social escolhida, leia e aceite os nossos termos de uso, de consentimentos e políticas de privacidade."
        agree={{ label: 'Continuar', disabled: !isAccepted, onPress: () => send() }}
        refuse={{ label: 'Cancelar', onPress: () => cancelling.send() }}
      >
        <TermsConditionsCheck termsChecked={isAccepted} onCheck={() => setAccepted(!isAccepted)} />
      </AgreementPage>
      <LoaderOverlay isVisible={isBusy || cancelling.isBusy} />
      <GenericErrorModal isVisible={hasFailed} onPressPrimaryButton={dismissFailure} />
    </>
  );
}
