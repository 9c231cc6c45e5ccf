/*
 * Asks for the e-mail address, looks the account up and picks the next screen from the answer. The
 * text lives in local state while it is typed and is written to the shared `loginFlowData` only
 * when it is sent; the password screen shows it from there. One request drives the busy state, the
 * failure modal and the routing, and the arrow and the field share one `wayOn`.
 */
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useState } from 'react';
import { help } from '@/assetsV2/help';
import { MainTextInput, useRequest } from '@/components';
import { useAuthContext } from '@/container';
import type { UserExistence } from '@/core/backend/Login';
import { validateEmail } from '@/core/emailAddress';
import type { PreAuthRoutesParams } from '@/navigation/params';
import { AccountStep } from '../shared/AccountStep';
import { lastField } from '../shared/wayOn';
import { EmailAlreadyRegisteredSocialMediaModal } from './EmailAlreadyRegisteredSocialMediaModal';
import { EmailDomains } from './EmailDomains';

/** Finds out whether the user has an account, and leads on accordingly. */
export function LoginEmailEntry() {
  const navigation = useNavigation<NativeStackNavigationProp<PreAuthRoutesParams>>();
  const { data, actions } = useAuthContext();
  const [email, setEmail] = useState('');
  // Set by an account that has no credentials. Closing the modal clears it, so the user can try
  // another address.
  const [isSocialAccount, setIsSocialAccount] = useState(false);

  function findAccount(address: string) {
    // The lookup is called without an argument, so the address has to be stored before it.
    data.loginFlowData.current.email = address;
    return actions.checkUserExists();
  }

  // The order of the checks matters: an unconfirmed address goes to the code screen whether or not
  // it has a password. Only an account that exists, is confirmed and has no credentials opens the
  // modal. `replace` takes this screen off the stack, while `navigate` keeps it below, so that
  // going back from the password or the name returns to the address.
  function leadOn({ exist, email_confirmed, has_credentials }: UserExistence) {
    if (!exist) navigation.navigate('SignUpNameIconEntry');
    else if (!email_confirmed)
      navigation.replace('LoginCodeConfirmationEntry', { type: 'login-unconfirmed' });
    else if (has_credentials) navigation.navigate('LoginPasswordEntry');
    else setIsSocialAccount(true);
  }

  const request = useRequest(findAccount, { onAnswer: leadOn });
  // The address is read from the render in which the press happens, and the field is locked while
  // the request is busy, so what is shown stays what was sent.
  const wayOn = { canContinue: validateEmail(email), onContinue: () => request.send(email) };

  return (
    <AccountStep
      title="Aloha! Digite seu e-mail"
      text="Digite seu e-mail para continuar com o acesso ao Orvalen Smartwatches"
      {...wayOn}
      request={request}
    >
      <MainTextInput
        placeholder="Email"
        iconSource={help.email}
        input={email}
        onChange={setEmail}
        keyboardType="email-address"
        autoComplete="email"
        autoCapitalize="none"
        autoCorrect={false}
        editable={!request.isBusy}
        {...lastField(wayOn)}
      />
      <EmailDomains email={email} onChange={(changed) => !request.isBusy && setEmail(changed)} />
      <EmailAlreadyRegisteredSocialMediaModal
        isVisible={isSocialAccount}
        closeCallback={() => setIsSocialAccount(false)}
        onPressPrimaryButton={() => navigation.popTo('Login')}
      />
    </AccountStep>
  );
}
