import { toastCustomError, toastCustomSuccess } from 'ui-kit';
import { GENERAL_MESSAGES } from '@/components/messages';
import type { Answer } from '@/core/backend/answers';
import { isMessageSent } from '@/core/backend/HelpCenter';

const NOT_SENT = 'Erro ao enviar email de suporte!';

/** Tells the user whether his message to the support went out, and answers it too. */
export async function tellDelivery(delivery: Promise<Answer>) {
  const refusal = await delivery.then(
    (answer) => (isMessageSent(answer) ? undefined : NOT_SENT),
    (title?: string) => title || NOT_SENT,
  );
  if (refusal) toastCustomError({ title: refusal, visibilityTime: 3000 });
  else toastCustomSuccess({ title: GENERAL_MESSAGES.sentSuccessfully, visibilityTime: 3000 });
  return !refusal;
}
