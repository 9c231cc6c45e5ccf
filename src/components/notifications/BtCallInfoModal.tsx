/*
 * Shows four numbered steps in a dialog, with a button that opens the phone's Bluetooth settings.
 * It keeps no state of its own: the caller decides whether it is visible, and closing is only
 * reported to the caller. The button opens the settings without calling `onClose`, so the steps
 * are still there when the user comes back.
 */
import { Text, useTheme } from 'ui-kit/base';
import { goToBluetoothSettings } from '@/platform/permissions/phoneSettings';
import { BaseModal } from '../dialogs/BaseModal';
import { NumberedStep } from '../pairing/NumberedStep';

/**
 * `onClose` has to make the caller set `isVisible` to false, otherwise the dialog stays open.
 */
type BtCallInfoModalProps = { isVisible: boolean; onClose: () => void };

/** Tells where calls are switched on and off for a watch that takes them by Bluetooth. */
export function BtCallInfoModal({ isVisible, onClose }: BtCallInfoModalProps) {
  // Only the font family comes from the heading style; its size and colour are left out, so the
  // words still match the rest of their step.
  const bold = { fontFamily: useTheme().typography.h4.fontFamily };
  return (
    <BaseModal
      isVisible={isVisible}
      closeCallback={onClose}
      title="Permissão de chamadas"
      paragraphs={[
        'Para ativar ou desativar a função de notificação de chamadas do seu relógio, siga os passos abaixo: ',
      ]}
      footerType="vertical"
      primaryButtonLabel="Ajustar permissão"
      onPressPrimaryButton={goToBluetoothSettings}
    >
      <NumberedStep number={1}>
        <Text style={bold}>Toque no botão "Ajustar permissão" abaixo</Text> para ir diretamente para a tela de
        Bluetooth.
      </NumberedStep>
      <NumberedStep number={2}>
        Encontre seu relógio na lista de dispositivos conectados e toque no ícone de engrenagem.
      </NumberedStep>
      <NumberedStep number={3}>Encontre a opção "Chamadas" ou "Áudio de telefone".</NumberedStep>
      <NumberedStep number={4}>
        Ative para receber notificações de chamadas do celular no relógio
      </NumberedStep>
    </BaseModal>
  );
}
