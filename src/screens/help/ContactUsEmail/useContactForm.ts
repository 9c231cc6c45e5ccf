/*
 * Keeps what the user types for a support e-mail and sends it together with a text about user and
 * device. The address of a signed-in user comes from the account and overrides the typed one, and
 * a log archive goes along if one was written. A successful delivery empties the fields, while a
 * failed one leaves them for another try.
 */
import { useState } from 'react';
import { useRequest } from '@/components';
import { useDeviceReport } from '@/components/help/useDeviceReport';
import { useUserContext } from '@/container';
import { HelpCenter } from '@/core/backend/HelpCenter';
import { validateEmail } from '@/core/emailAddress';
import { tellDelivery } from '../shared/tellDelivery';
import { attachmentOf, deleteLogFile, writeLogArchive } from './logArchive';

const EMPTY = { email: '', phone: '', subject: '', message: '' };

/** What the user writes to the support; of one who is signed in the address is known. */
export function useContactForm() {
  const { data, actions } = useUserContext();
  const isSignedIn = actions.userIsLogged();
  const deviceReport = useDeviceReport();
  const [typed, setTyped] = useState(EMPTY);
  // Derived on each render, so clearing the typed fields does not lose the account's address.
  const form = isSignedIn ? { ...typed, email: data.loggedUser.email ?? '' } : typed;
  const { email, phone, subject, message } = form;

  async function send() {
    const metadata = [
      `Usuário: ${isSignedIn ? data.loggedUser.name : 'não logado'}`,
      `Email: ${email}`,
      `Contato: ${phone}`,
      ...(await deviceReport()),
    ].join('\n');
    const mail = [subject, message, metadata, email] as const;
    // The archive has to outlive the request, so it is deleted in finally, whether the request
    // succeeds or fails.
    const logs = isSignedIn ? await writeLogArchive() : undefined;
    return tellDelivery(
      logs
        ? HelpCenter.contactSupportWithLog(...mail, attachmentOf(logs)).finally(() => deleteLogFile(logs))
        : HelpCenter.contactSupport(...mail),
    );
  }

  const request = useRequest(send, { onAnswer: (isSent) => isSent && setTyped(EMPTY) });

  return {
    isSignedIn,
    form,
    // Merges into the latest state, so two changes in one batch both survive.
    change: (changes: Partial<typeof EMPTY>) => setTyped((last) => ({ ...last, ...changes })),
    isComplete: validateEmail(email) && phone !== '' && subject !== '' && message !== '',
    request,
  };
}
