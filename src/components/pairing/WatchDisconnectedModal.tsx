import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { usePairingContext } from '@/container';
import { PAIRSTATE } from '@/core/constants/watchState';
import { BaseModal } from '../dialogs/BaseModal';
import { INTERRUPTED_UPDATE, useContinueUpdate } from './useContinueUpdate';
import { useDisconnectHelper } from './useDisconnectHelper';

const DISCONNECTED = {
  title: 'Relógio desconectado',
  paragraphs: [
    'Para ter a melhor experiência com o relógio inteligente você precisa conectá-lo com o aplicativo. Toque no botão abaixo para iniciar a conexão.',
  ],
  primaryButtonLabel: 'Conectar',
};

type WatchDisconnectedModalProps = { isVisible: boolean; closeCallback?: () => void };

/**
 * The watch is gone: its user pairs one again, or goes home. Goes by itself when the watch is back; one that waits for
 * its firmware is led to that.
 */
export function WatchDisconnectedModal({ isVisible, closeCallback }: WatchDisconnectedModalProps) {
  const navigation = useNavigation();
  const pairState = usePairingContext(({ data }) => data.pairState);
  const isConnected = pairState === PAIRSTATE.CONNECTED;
  const waitsForFirmware = pairState === PAIRSTATE.DFU;
  const { forgetLostWatch } = useDisconnectHelper();
  const continueUpdate = useContinueUpdate();

  // Whoever still asks for it would see it again at the next loss.
  const close = useEffectEvent(() => closeCallback?.());
  useEffect(() => {
    if (isVisible && isConnected) close();
  }, [isVisible, isConnected]);

  function goOn() {
    if (waitsForFirmware) continueUpdate();
    else if (forgetLostWatch())
      navigation.dispatch(StackActions.replace('PairingStack', { screen: 'SelectDevice' }));
    closeCallback?.();
  }

  function goHome() {
    navigation.dispatch(StackActions.popTo('MainTab', { screen: 'Home' }));
    closeCallback?.();
  }

  return (
    <BaseModal
      {...(waitsForFirmware ? INTERRUPTED_UPDATE : DISCONNECTED)}
      isVisible={isVisible && !isConnected}
      closeCallback={goHome}
      footerType="vertical"
      onPressPrimaryButton={goOn}
    />
  );
}
