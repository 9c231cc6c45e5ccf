import { type RouteProp, useRoute } from '@react-navigation/native';
import { useCloseScreen } from '@/components';
import type { PairingStackParams } from '@/navigation/params';
import { PairingTrouble } from '../shared/PairingTrouble';

/** It lies above the connecting screen, which tries again when it is seen again. */
export function FailedConnectDevice() {
  const { deviceName } = useRoute<RouteProp<PairingStackParams, 'FailedConnectDevice'>>().params;
  const close = useCloseScreen();
  return (
    <PairingTrouble title="Não conseguimos conectar o relógio" deviceName={deviceName} onRetry={close} />
  );
}
