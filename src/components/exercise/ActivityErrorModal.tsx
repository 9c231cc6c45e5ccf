/*
 * Turns the reason why an exercise was refused into a dialog with a title and one paragraph,
 * looked up in a fixed table. The component that renders it owns the reason, so the dialog opens
 * and closes by that prop alone. Its button clears the reason there and the error codes in the
 * exercise and running plan contexts.
 */
import { useExerciseContext, useRunningSportsPlanContext } from '@/container';
import { actionsOf } from '@/core/store';
import { BaseModal } from '../dialogs/BaseModal';
import type { StartError } from './startError';

/**
 * Being a full record, it stops compiling when StartError gains a kind that has no texts here.
 */
const ERRORS: Record<StartError, { title: string; paragraph: string }> = {
  lowBattery: {
    title: 'Bateria insuficiente',
    paragraph:
      'O relógio não está com bateria suficiente para executar o exercício, carregue o relógio e tente novamente mais tarde.',
  },
  ongoingActivity: {
    title: 'Exercício em andamento no relógio',
    paragraph:
      'Existe um exercício em andamento no relógio. Para iniciar esse exercício pelo aplicativo você precisa finalizar o exercício em andamento no dispositivo',
  },
  genericError: {
    title: 'Erro desconhecido',
    paragraph: 'Um erro desconhecido causou a falha no aplicativo. Por favor, tente novamente.',
  },
};

type ActivityErrorModalProps = {
  /** Without it nothing is shown. */
  activityErrorType?: StartError;
  setActivityErrorType: (type: undefined) => void;
};

/** Why an exercise didn't start. */
export function ActivityErrorModal({ activityErrorType, setActivityErrorType }: ActivityErrorModalProps) {
  const exercise = useExerciseContext(actionsOf);
  const runningPlan = useRunningSportsPlanContext(actionsOf);
  // Stays undefined while no reason is set, which hides the dialog and leaves it an empty title.
  const error = activityErrorType && ERRORS[activityErrorType];
  return (
    <BaseModal
      isVisible={error !== undefined}
      title={error?.title ?? ''}
      paragraphs={error && [error.paragraph]}
      footerType="vertical"
      primaryButtonLabel="Entendi"
      onPressPrimaryButton={() => {
        setActivityErrorType(undefined);
        exercise.setActivityErrorCode(null);
        runningPlan.setActivityErrorCode(null);
      }}
    />
  );
}
