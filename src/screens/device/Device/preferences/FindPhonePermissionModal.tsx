/*
 * Explains why the overlay permission is needed and, if the user agrees, requests it through the
 * find-telephone store; its owner keeps the visibility.
 */
import { BaseModal } from '@/components';
import { useFindTelephoneContext } from '@/container';
import { actionsOf } from '@/core/store';
import type { ModalProps } from '../sections/ModalCard';

/** Asks for the right to ring while another app is open. */
export function FindPhonePermissionModal({ isVisible, closeCallback }: ModalProps) {
  const { requestDrawOverlayPermission } = useFindTelephoneContext(actionsOf);
  return (
    <BaseModal
      isVisible={isVisible}
      closeCallback={closeCallback}
      title="Permissão necessária para localizar o telefone"
      paragraphs={[
        'Para que o app possa ajudá-lo a localizar seu dispositivo, precisamos da sua permissão para exibir uma tela especial e tocar uma música, mesmo quando você estiver usando outros aplicativos.',
      ]}
      footerType="vertical"
      primaryButtonLabel="Conceder Permissão"
      onPressPrimaryButton={() => {
        // The request isn't awaited: the dialog closes whatever the answer will be. Neither button
        // touches the find-phone setting, which FindPhoneSwitch sets on its own.
        requestDrawOverlayPermission();
        closeCallback();
      }}
      secondaryButtonLabel="Continuar sem permissão"
      onPressSecondaryButton={closeCallback}
    />
  );
}
