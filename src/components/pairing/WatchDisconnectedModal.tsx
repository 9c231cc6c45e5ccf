import { StackActions, useNavigation } from '@react-navigation/native';
import { BaseModal } from '../dialogs/BaseModal';
import { useDisconnectHelper } from './useDisconnectHelper';

type WatchDisconnectedModalProps = { isVisible: boolean; closeCallback?: () => void };

/** The watch is gone: its user pairs one again, or goes home. */
export function WatchDisconnectedModal({ isVisible, closeCallback }: WatchDisconnectedModalProps) {
  const navigation = useNavigation();
  const { clearStateAndDisconnect } = useDisconnectHelper();

  function connect() {
    clearStateAndDisconnect();
    navigation.dispatch(StackActions.replace('PairingStack', { screen: 'SelectDevice' }));
    closeCallback?.();
  }

  function goHome() {
    navigation.dispatch(StackActions.popTo('MainTab', { screen: 'Home' }));
    closeCallback?.();
  }

  return (
    <BaseModal
      isVisible={isVisible}
      closeCallback={goHome}
      title="Relógio desconectado"
      paragraphs={[
        'Para ter a melhor experiência com o relógio inteligente você precisa conectá-lo com o aplicativo. Toque no botão abaixo para iniciar a conexão.',
      ]}
      footerType="vertical"
      primaryButtonLabel="Conectar"
      onPressPrimaryButton={connect}
    />
  );
}
