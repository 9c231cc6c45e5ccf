/*
 * Steers the feedback on one topic from the first yes or no to an optional e-mail to the support.
 * The rating and the e-mail are separate requests: rate, giveUp or sendComment sends the rating,
 * and askSupport the e-mail. Problem and comment stay in state throughout, so a second try at the
 * e-mail has the same content.
 */
import { useState } from 'react';
import { toastCustomInfo, toastCustomSuccess } from 'ui-kit';
import { useRequest } from '@/components';
import { useDeviceReport } from '@/components/help/useDeviceReport';
import { GENERAL_MESSAGES } from '@/components/messages';
import { useFaqFeedbackContext, useUserContext } from '@/container';
import { type FaqTopic, HelpCenter } from '@/core/backend/HelpCenter';
import { actionsOf } from '@/core/store';
import { tellDelivery } from '../shared/tellDelivery';

/** Which dialog is open. */
export enum FeedbackFlowState {
  NONE = 0,
  PROBLEM = 1,
  COMMENT = 2,
  USER_RECEIVE_ANSWER_PROMPT = 3,
  CONTACT_MESSAGE = 4,
}

export const problems = [
  'A informação não é clara',
  'A solução não funciona',
  'Os termos utilizados são difíceis de entender',
  'Outra razão',
] as const;

/** One dialog has slid away before the next one comes. */
const TIME_BETWEEN_DIALOGS = 500;

/** What a user thinks of a topic: on whichever way he goes, his rating is sent once. */
export function useFeedbackFlow(themeName: string, { idTopic, topic }: FaqTopic) {
  const { name, email } = useUserContext().data.loggedUser;
  const { addAnsweredTopicId } = useFaqFeedbackContext(actionsOf);
  const deviceReport = useDeviceReport();
  const [state, setState] = useState(FeedbackFlowState.NONE);
  // One problem is selected from the start, so moving on without a choice still yields a reason.
  const [problem, setProblem] = useState<string>(problems[0]);
  const [comment, setComment] = useState('');

  // Passes through NONE, as from PROBLEM to COMMENT: 1, then 0, and 2 after 500 ms.
  function moveOn(next: FeedbackFlowState) {
    setState(FeedbackFlowState.NONE);
    setTimeout(() => setState(next), TIME_BETWEEN_DIALOGS);
  }

  // Nobody waits for this request and its failure is swallowed; the topic counts as answered at
  // once, which hides the banner.
  function sendFaqFeedback(isUseful: boolean, reason?: string, explanation?: string) {
    HelpCenter.createFaqFeedback(idTopic, isUseful, reason, explanation).catch(() => {});
    addAnsweredTopicId(idTopic);
  }

  function finish() {
    setState(FeedbackFlowState.NONE);
    toastCustomSuccess({ title: GENERAL_MESSAGES.sentSuccessfully, visibilityTime: 3000 });
  }

  async function sendFeedbackToSupport() {
    const metadata = [`Usuário: ${name}`, `Email: ${email}`, ...(await deviceReport())].join('\n');
    const message = `Tema: ${themeName}\nTópico: ${topic}\n\nO que ocorreu: ${problem}\n\n${comment}`;
    return tellDelivery(HelpCenter.contactSupport('Avaliação do FAQ', message, metadata, email));
  }

  const support = useRequest(sendFeedbackToSupport, {
    // He can send it again, or do without an answer.
    onAnswer: (isSent) => !isSent && moveOn(FeedbackFlowState.USER_RECEIVE_ANSWER_PROMPT),
  });

  return {
    state,
    problem,
    setProblem,
    comment,
    setComment,
    isSendingToSupport: support.isBusy,
    moveOn,
    finish,
    // A 'no' sends nothing yet, since the reason may still follow.
    rate(isUseful: boolean) {
      if (!isUseful) return setState(FeedbackFlowState.PROBLEM);
      sendFaqFeedback(true);
      toastCustomInfo({ title: 'Agradecemos pela sua opinião!' });
    },
    /** With as much as he has told. */
    giveUp(reason?: string) {
      sendFaqFeedback(false, reason);
      finish();
    },
    // The rating leaves before the reply is offered, so neither declining nor a failed e-mail can
    // lose or repeat it.
    sendComment() {
      sendFaqFeedback(false, problem, comment);
      moveOn(FeedbackFlowState.USER_RECEIVE_ANSWER_PROMPT);
    },
    // The dialog closes first, so the loader does not appear while it is open.
    askSupport() {
      setState(FeedbackFlowState.NONE);
      support.send();
    },
  };
}
