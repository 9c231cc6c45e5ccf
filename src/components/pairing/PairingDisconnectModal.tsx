/*
 * Leads the user through two dialogs, which a parent starts through the ref. `shown` says which of
 * them is visible, and `isOpen` answers the parent's question whether the user is behind a
 * disconnection. Confirming disconnects the watch at once and brings up the result after a pause;
 * declining, or leaving the result, ends in close, which resets both.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { goToBluetoothSettings } from '@/platform/permissions/phoneSettings';
import { BaseModal } from '../dialogs/BaseModal';
import { GreyText2, LinkText2 } from '../screen/texts';
import { NumberedStep } from './NumberedStep';
import { useDisconnectHelper } from './useDisconnectHelper';

/** Until the first dialog has slid away, in milliseconds. */
const CONFIRMATION_CLOSES = 500;

export type PairingDisconnectModalHandle = {
  /**
   * Begins with the confirmation, whatever was shown before.
   */
  openDisconnectModal: () => void;
  /** Whether the user is disconnecting the watch himself. */
  getModalOpenCallback: () => boolean;
};

/** Asks whether to disconnect the watch, does it, and says what is left to do in the phone's settings. */
export function PairingDisconnectModal({ ref }: { ref: Ref<PairingDisconnectModalHandle> }) {
  const navigation = useNavigation();
  const { clearStateAndDisconnect } = useDisconnectHelper();
  const [shown, setShown] = useState<'confirmation' | 'result'>();
  // A ref and not state, so that the parent reads the current value at once, without waiting for a
  // render. It also stays true in the pause between the dialogs, when `shown` is undefined.
  const isOpen = useRef(false);

  useImperativeHandle(ref, () => ({
    openDisconnectModal() {
      isOpen.current = true;
      setShown('confirmation');
    },
    getModalOpenCallback: () => isOpen.current,
  }));

  function close() {
    isOpen.current = false;
    setShown(undefined);
  }

  // `isOpen` is left true here: a parent that hears of the lost connection meanwhile can still
  // tell that the user wanted it.
  function disconnect() {
    clearStateAndDisconnect();
    setShown(undefined);
    setTimeout(() => setShown('result'), CONFIRMATION_CLOSES);
  }

  function goHome() {
    // Goes back to the MainTab that is already in the stack, dropping the screens above it, and
    // selects its Home tab.
    navigation.dispatch(StackActions.popTo('MainTab', { screen: 'Home' }));
    close();
  }

  return (
    <>
      <BaseModal
        isVisible={shown === 'confirmation'}
        title="Seu relógio está conectado com o aplicativo, deseja desconectar?"
        paragraphs={[
          'Caso você desconecte o relógio, todos os dados contidos nele serão apagados. Sincronize com o aplicativo antes de desconectar para não perder nenhuma informação.',
        ]}
        footerType="vertical"
        primaryButtonLabel="Desconectar"
        onPressPrimaryButton={disconnect}
        secondaryButtonLabel="Continuar conectado"
        onPressSecondaryButton={close}
      />
      <BaseModal
        isVisible={shown === 'result'}
        title="Seu relógio foi desconectado com sucesso!"
        footerType="vertical"
        primaryButtonLabel="Ok, entendi!"
        onPressPrimaryButton={goHome}
      >
        <GreyText2>
          Para garantir que seja possível a reconexão do relógio com o aplicativo, siga os passos abaixo:
        </GreyText2>
        <NumberedStep number={1}>
          Acesse as configurações de bluetooth do seu celular, para isso{' '}
          <LinkText2 onPress={goToBluetoothSettings}>toque aqui</LinkText2>.
        </NumberedStep>
        <NumberedStep number={2}>Encontre o relógio conectado.</NumberedStep>
        <NumberedStep number={3}>Toque em "Desconectar" ou "Esquecer dispositivo".</NumberedStep>
      </BaseModal>
    </>
  );
}
