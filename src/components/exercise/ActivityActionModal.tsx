import { useIsFocused } from '@react-navigation/native';
import { mapCoreActivityExtendedToAppActivity } from '@/exercise/history/mappers';
import type { FinishedExercise } from '@/exercise/useLiveExercise';
import { BaseModal } from '../dialogs/BaseModal';
import { useGiveWay, useGoHome } from '../leaving/leadingOn';

const PARAGRAPHS = {
  exerciseEnded:
    'O exercício foi finalizado e salvo, faça a sincronização na tela de início do aplicativo para salvá-lo na sua conta.',
  exerciseEndedWithConnectionLost:
    'O exercício foi finalizado no aplicativo. Faça a sincronização na tela de início para salvá-lo na sua conta.',
};

type ActivityActionModalProps = {
  /** Without it nothing is shown. */
  modalType?: keyof typeof PARAGRAPHS;
  setModalType: (type: undefined) => void;
  /** Without it there is no summary. */
  exercise?: FinishedExercise['exercise'] | null;
};

/** Tells that the exercise is over, and leads to its summary or home; in the help centre nobody is taken away. */
export function ActivityActionModal({ modalType, setModalType, exercise }: ActivityActionModalProps) {
  const isFocused = useIsFocused();
  const giveWay = useGiveWay();
  const goHome = useGoHome();

  function leadOn() {
    if (modalType === 'exerciseEnded' && exercise)
      giveWay('ActivitySummary', {
        activity: mapCoreActivityExtendedToAppActivity(exercise),
        fromActivityAction: true,
      });
    else goHome();
    setModalType(undefined);
  }

  return (
    <BaseModal
      isVisible={modalType !== undefined && isFocused}
      title="Exercício finalizado"
      paragraphs={modalType && [PARAGRAPHS[modalType]]}
      footerType="vertical"
      primaryButtonLabel="Entendi"
      onPressPrimaryButton={leadOn}
    />
  );
}
