/*
 * Shows the evaluation dialog with score and message held here, as a real caller would, and with a
 * fake sending that fails once and then works, so that the error text and the thanks step can both
 * be seen.
 */
import { useState } from 'react';
import { OpenableExample } from '../../gallery/Example';
import { BrevanoModalEvaluation } from './BrevanoModalEvaluation';

const seconds = (count: number) => new Promise((resolve) => setTimeout(resolve, 1000 * count));

export default function EvaluationGallery() {
  const scoreState = useState(0);
  const messageState = useState('');
  const [isAnswered, setIsAnswered] = useState(false);
  return (
    <OpenableExample name="BrevanoModalEvaluation: the first message fails">
      {(isVisible, close) => (
        <BrevanoModalEvaluation
          visible={isVisible}
          onClose={close}
          scoreState={scoreState}
          messageState={messageState}
          handleContact={async () => {
            await seconds(2);
            // This handler keeps the isAnswered of the render it was made in. The first sending
            // therefore still sees false below and throws; the next one comes from a later render,
            // sees true and succeeds.
            setIsAnswered(true);
            if (!isAnswered) throw new Error('No connection');
          }}
          redirectToStore={() => {}}
          email="mariana.souza@example.com"
          evaluationStoreEnableEvaluationModal
          evaluationStoreSetShownEvaluationModal={() => {}}
          evaluationStoreGetCacheEvaluationData={async () => {}}
        />
      )}
    </OpenableExample>
  );
}
