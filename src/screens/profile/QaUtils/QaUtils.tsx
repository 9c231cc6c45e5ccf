/*
 * Lists the testers' tools as cards made from one record of labels and handlers. Two of them act
 * at once, and the others open a dialog. The dialogs share one state and one close function, so at
 * most one of them is open.
 */
import { useState } from 'react';
import { toastCustomSuccess } from 'ui-kit';
import { dayjs } from 'ui-kit/base';
import {
  ButtonCard,
  MainBackgroundContainer,
  MainHeader,
  MainRow,
  ModalEvaluation,
  StyledScrollView,
} from '@/components';
import { useEvaluationContext } from '@/container';
import { actionsOf } from '@/core/store';
import { DevLogsModal } from './DevLogsModal';
import { PairedDevicesTimeModal } from './PairedDevicesTimeModal';
import { useShareWatchLogs } from './useShareWatchLogs';

/** What testers need to check a build. */
export function QaUtils() {
  const { setLastEvaluation } = useEvaluationContext(actionsOf);
  const shareWatchLogs = useShareWatchLogs();
  const [dialog, setDialog] = useState<'logs' | 'evaluation' | 'pairedDevices'>();
  const close = () => setDialog(undefined);

  function letEvaluationBecomeDue() {
    // The store gives back the time as the text it has set, and the toast shows that, not a format
    // of its own.
    const time = setLastEvaluation(dayjs().subtract(2, 'months'));
    toastCustomSuccess({ title: `Data da última avaliação setado para: ${time}` });
  }

  // Each key is both the card's label and its React key, and the cards keep the order written
  // here.
  const tools = {
    'Compartilhar logs Core': shareWatchLogs,
    'Compartilhar logs Front': () => setDialog('logs'),
    'Modal de avaliação': () => setDialog('evaluation'),
    'Reseta data de última de avaliação': letEvaluationBecomeDue,
    'Atualizações de pareamento por device': () => setDialog('pairedDevices'),
  };
  // ModalEvaluation is opened by forceShowModal alone, so a tester sees it whether or not a rating
  // is due.
  return (
    <MainBackgroundContainer>
      <MainHeader title="Utilitários de QA" showBackButton />
      <StyledScrollView>
        {Object.entries(tools).map(([label, onPress]) => (
          <MainRow key={label}>
            <ButtonCard label={label} onPress={onPress} />
          </MainRow>
        ))}
      </StyledScrollView>
      <ModalEvaluation visible={false} forceShowModal={dialog === 'evaluation'} onClose={close} />
      <DevLogsModal visible={dialog === 'logs'} onClose={close} />
      <PairedDevicesTimeModal visible={dialog === 'pairedDevices'} onClose={close} />
    </MainBackgroundContainer>
  );
}
