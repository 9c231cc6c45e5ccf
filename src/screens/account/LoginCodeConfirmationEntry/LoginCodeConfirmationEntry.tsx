/*
 * Asks for the code sent by e-mail, for three occasions that share one layout. The route's type
 * picks the texts, goes into the check of the code, and decides whether opening the screen sends a
 * code. The typed code lives in useEntry, which the input and the request both work with.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { useBlockBackButtonOnFocus } from '@/components';
import { useAuthContext } from '@/container';
import { censorEmail } from '@/core/emailAddress';
import type { PreAuthRoutesParams } from '@/navigation/params';
import { AccountStep } from '../shared/AccountStep';
import { CodeEntry } from '../shared/CodeEntry';
import { useEntry } from '../shared/useEntry';
import { useCodeCheck } from './useCodeCheck';

/**
 * The keys are the values of the route's type, so a new type needs its texts here.
 */
const TEXTS = {
  'login-unconfirmed': {
    title: 'Confirmação de e-mail necessária.',
    text: (email: string) =>
      `Parece que você já iniciou seu cadastro conosco, mas ainda falta um passo importante: a confirmação do seu e-mail. Já enviamos um novo código de confirmação para ${email}. Por favor, insira o código recebido abaixo para ativar sua conta.`,
  },
  'recover-password': {
    title: 'Redefinição de senha.',
    text: (email: string) =>
      `Enviamos um código para o e-mail ${email}. Coloque abaixo para prosseguir com à redefinição de senha.`,
  },
  'new-account': {
    title: 'Chegou a hora de confirmar sua conta',
    text: (email: string) =>
      `Enviamos um código para o e-mail ${email}. Coloque abaixo para validar seu cadastro.`,
  },
};

/** Asks for the code that proves that the e-mail address is the user's. */
export function LoginCodeConfirmationEntry() {
  const { type } = useRoute<RouteProp<PreAuthRoutesParams, 'LoginCodeConfirmationEntry'>>().params;
  const { data, actions } = useAuthContext();
  const { email } = data.loginFlowData.current;
  const entry = useEntry();
  // The check is given entry.refuse, so it can act on the entry when a code isn't accepted.
  const request = useCodeCheck(type, entry.refuse);
  // Shared by AccountStep and CodeEntry, so both continue under the same condition. One character
  // is enough here; the rest is up to the check.
  const wayOn = { canContinue: entry.typed !== '', onContinue: () => request.send(entry.typed) };
  useBlockBackButtonOnFocus();

  const sendCode = () => {
    // A failed sending is dropped without a message; the same function serves as onResend, so the
    // user can ask again.
    actions.resendConfirmation().catch(() => {});
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each screen
  useEffect(() => {
    // The sign-up has sent the first code of a new account.
    if (type !== 'new-account') sendCode();
  }, []);

  return (
    <AccountStep
      title={TEXTS[type].title}
      text={TEXTS[type].text(censorEmail(email) ?? email)}
      showBackButton={false}
      {...wayOn}
      request={request}
    >
      <CodeEntry entry={entry} wayOn={wayOn} onResend={sendCode} />
    </AccountStep>
  );
}
