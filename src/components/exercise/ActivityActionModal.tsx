import { useIsFocused } from '@react-navigation/native';
import { useExerciseContext } from '@/container';
import { mapCoreActivityExtendedToAppActivity } from '@/exercise/history/mappers';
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
};

/** Tells that the exercise is over, and leads to its summary or home; in the help centre nobody is taken away. */
export function ActivityActionModal({ modalType, setModalType }: ActivityActionModalProps) {
  const currentActivity = useExerciseContext(({ data }) => data.currentActivity);
  const isFocused = useIsFocused();
  const giveWay = useGiveWay();
  const goHome = useGoHome();

  function leadOn() {
    const exercise = modalType === 'exerciseEnded' && currentActivity.current;
    if (exercise)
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
