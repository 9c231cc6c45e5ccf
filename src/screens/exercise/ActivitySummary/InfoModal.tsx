/*
 * Chooses between two messages in one dialog: a failed upload, which can be tried again or left
 * for the home screen, and a name that wasn't saved, which is merely acknowledged.
 */
import { BaseModal, useGoHome } from '@/components';
import { useExerciseContext } from '@/container';
import { actionsOf } from '@/core/store';

type InfoModalProps = {
  /** The exercise couldn't be uploaded. */
  hasFailed: boolean;
  isNameUnsaved: boolean;
  /**
   * Called for the name's message only. The one about the upload stays until hasFailed turns false
   * or the user goes home.
   */
  onClose: () => void;
};

/** What couldn't be saved. Only its buttons close it. */
export function InfoModal({ hasFailed, isNameUnsaved, onClose }: InfoModalProps) {
  const { completeOngoingActivity } = useExerciseContext(actionsOf);
  const goHome = useGoHome();
  // The failed upload takes precedence when both apply.
  const info = hasFailed
    ? {
        title: 'Não foi possível mostrar os dados',
        paragraphs: [
          'Houve um erro ao coletar e mostrar os dados do seu exercício. Mas não se preocupe, toque no botão abaixo para tentar novamente ou tente novamente mais tarde.',
        ],
        primaryButtonLabel: 'Tentar novamente',
        onPressPrimaryButton: () => void completeOngoingActivity(),
        secondaryButtonLabel: 'Cancelar',
        onPressSecondaryButton: goHome,
      }
    : {
        title: 'Não conseguimos salvar no servidor',
        paragraphs: [
          'Tivemos dificuldade na comunicação com o servidor. Verifique sua conexão com a internet e tente novamente.',
        ],
        primaryButtonLabel: 'Entendi',
        onPressPrimaryButton: onClose,
      };
  return <BaseModal isVisible={hasFailed || isNameUnsaved} footerType="vertical" {...info} />;
}
