/*
 * Confirms a reset and then carries it out by way of clearStateAndDisconnect. Visibility lives in
 * here, and owners open or close the dialog through the ref's handle.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { BaseModal } from '@/components';
import { useDisconnectHelper } from '@/components/pairing/useDisconnectHelper';

export type WatchResetModalHandle = { openModal: () => void; closeModal: () => void };

/** Asks whether to reset the watch. One that is disconnected for good resets itself. */
export function WatchResetModal({ ref }: { ref: Ref<WatchResetModalHandle> }) {
  const { clearStateAndDisconnect } = useDisconnectHelper();
  const [isVisible, setIsVisible] = useState(false);
  const closeModal = () => setIsVisible(false);

  // LostWatchModal calls closeModal when the connection is lost, also while the dialog is already
  // hidden; setting false again changes nothing.
  useImperativeHandle(ref, () => ({ openModal: () => setIsVisible(true), closeModal }));

  return (
    <BaseModal
      isVisible={isVisible}
      title="Deseja resetar o relógio?"
      paragraphs={[
        'Isso apagará todos os dados do seu relógio. Caso o relógio não reinicie após o reset, conecte ao carregador para ativá-lo novamente. Após o reset você precisará fazer a conexão novamente com o aplicativo.',
      ]}
      footerType="vertical"
      primaryButtonLabel="Resetar relógio"
      primaryButtonBackgroundColor="heartRate"
      onPressPrimaryButton={() => {
        // Its result isn't awaited, so the dialog is told to close in the same press.
        clearStateAndDisconnect();
        closeModal();
      }}
      secondaryButtonLabel="Não quero resetar"
      onPressSecondaryButton={closeModal}
    />
  );
}
