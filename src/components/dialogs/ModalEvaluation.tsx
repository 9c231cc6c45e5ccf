/*
 * Joins the kit's rating dialog to the app's user, evaluation store and support service. Score and
 * message live here and go down as pairs of value and setter, so the dialog writes what
 * `handleContact` later reads. The kit receives the stored rules for asking and the way to the
 * store page, and calls back when there is a message to send.
 */
import { useState } from 'react';
import { BrevanoModalEvaluation, toastCustomSuccess } from 'ui-kit';
import { useEvaluationContext, useUserContext } from '@/container';
import { HelpCenter, isMessageSent } from '@/core/backend/HelpCenter';
import { crashReporting } from '@/platform/services/crashReporting';
import { openStorePage } from '../help/openStorePage';
import { useDeviceReport } from '../help/useDeviceReport';

type ModalEvaluationProps = {
  /** Whether to ask now, if the user may be asked. */
  visible: boolean;
  onClose: () => void;
  /** Shows the dialog whatever the rules for asking say. */
  forceShowModal?: boolean;
};

/** Asks the user to rate the app. Who is unhappy can write to its makers. */
export function ModalEvaluation({ visible, onClose, forceShowModal = false }: ModalEvaluationProps) {
  const { name, email } = useUserContext().data.loggedUser;
  const evaluation = useEvaluationContext();
  const deviceReport = useDeviceReport();
  const [score, setScore] = useState(0);
  const [message, setMessage] = useState('');

  async function handleContact() {
    // One fact per line, with the device's lines between the user's and the score. A score of 1
    // ends in "1 estrela", a score of 4 in "4 estrelas".
    const metadata = [
      `Usuário: ${name}`,
      `Email: ${email}`,
      ...(await deviceReport()),
      `Pontuação da Avaliação: ${score} ${score === 1 ? 'estrela' : 'estrelas'}`,
    ].join('\n');
    const answer = await HelpCenter.contactSupportEvaluation(
      `Popup de avaliação do aplicativo - ${name}`,
      message,
      metadata,
      email,
    ).catch((failure) => {
      crashReporting.recordError(new Error(failure));
      // Thrown on so that the dialog learns of the failure. Swallowed here, it would let the code
      // below run without an answer, and the dialog would take the message as sent.
      throw failure;
    });
    // An answer alone is not enough for the toast: it must also say that the message was sent.
    if (isMessageSent(answer))
      setTimeout(() => toastCustomSuccess({ title: 'Comentário enviado com sucesso!' }), 500);
  }

  return (
    <BrevanoModalEvaluation
      visible={visible}
      forceShowModal={forceShowModal}
      onClose={onClose}
      email={email ?? ''}
      scoreState={[score, setScore]}
      messageState={[message, setMessage]}
      handleContact={handleContact}
      redirectToStore={openStorePage}
      evaluationStoreEnableEvaluationModal={evaluation.data.enableEvaluationModal.current}
      evaluationStoreSetShownEvaluationModal={evaluation.actions.setShownEvaluationModal}
      evaluationStoreGetCacheEvaluationData={evaluation.actions.getCacheEvaluationData}
    />
  );
}
