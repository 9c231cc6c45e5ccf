/*
 * Turns an error type into a title and a text, and shows them in a dialog whose one button calls
 * closeCallback.
 */
import { ErrorModalType, FAVORITE_DISPLAY_LIMIT } from '@/core/constants/watchFaces';
import { BaseModal } from '../dialogs/BaseModal';

/**
 * Being Partial, it compiles without an entry for each type: a new type that is left out here
 * would open a dialog with no words. The number in the first text follows the constant.
 */
const TEXTS: Partial<Record<ErrorModalType, { title: string; text: string }>> = {
  [ErrorModalType.FAVORITE_MODAL_LIMIT]: {
    title: 'Limite de mostradores atingido',
    text: `Você atingiu o limite de ${FAVORITE_DISPLAY_LIMIT} mostradores por vez, desmarque um mostrador na lista de favoritos para favoritar um novo.`,
  },
  [ErrorModalType.FAILED_DISPLAY_UPDATE]: {
    title: 'Não conseguimos enviar o mostrador para o relógio',
    text: 'Aconteceu um erro no nosso servidor e não conseguimos concluir o processo. Tente novamente em alguns instantes ou entre em contato conosco caso o problema persista.',
  },
  [ErrorModalType.NO_SPACE]: {
    title: 'Limite de mostradores atingido',
    text: 'Você atingiu o limite de mostradores no relógio, exclua um mostrador da seção “Mostradores do relógio” para enviar um novo.',
  },
};

export type WatchFacePreviewErrorModalProps = {
  isVisible: boolean;
  errorModalType: ErrorModalType;
  closeCallback: () => void;
};

/** Why a face has not become a favourite, or has not reached the watch. */
export function WatchFacePreviewErrorModal({
  isVisible,
  errorModalType,
  closeCallback,
}: WatchFacePreviewErrorModalProps) {
  // NONE has no entry, and the gallery card goes back to it on closing. The empty object keeps
  // that render from throwing.
  const { title = '', text = '' } = TEXTS[errorModalType] ?? {};
  return (
    <BaseModal
      isVisible={isVisible}
      title={title}
      paragraphs={[text]}
      footerType="vertical"
      primaryButtonLabel="Entendi"
      onPressPrimaryButton={closeCallback}
    />
  );
}
