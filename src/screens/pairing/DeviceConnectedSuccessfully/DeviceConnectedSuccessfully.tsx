/*
 * Shows the watch that has just been paired under a message of success. It has no button:
 * useWelcomeWatch does the reporting and leaves the screen after a pause. Both the picture and
 * that hook take the model from the pairing store.
 */
import { StyleSheet } from 'react-native';
import { pixelToDP } from 'ui-kit/base';
import { H1 } from '@/components/screen/texts';
import { usePairingContext } from '@/container';
import { PairingScreen } from '../shared/PairingScreen';
import { WatchStage } from '../shared/WatchStage';
import { CheckedWatch } from './CheckedWatch';
import { useWelcomeWatch } from './useWelcomeWatch';

export function DeviceConnectedSuccessfully() {
  const model = usePairingContext(({ data }) => data.lastPairedDeviceModel);
  useWelcomeWatch(model);

  return (
    <PairingScreen>
      <WatchStage>
        <CheckedWatch model={model} />
      </WatchStage>
      <H1 style={styles.message}>Conectado com sucesso!</H1>
    </PairingScreen>
  );
}

const styles = StyleSheet.create({ message: { marginTop: pixelToDP(24), textAlign: 'center' } });
