/*
 * Tells that the connection failed, and hands the watch's name on to PairingTrouble. Retry only
 * closes this screen, which uncovers the connecting screen and so starts the next attempt. Going
 * home runs through useGiveUp instead, because the attempt has to be ended as well.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useCloseScreen } from '@/components';
import type { PairingStackParams } from '@/navigation/params';
import { PairingTrouble } from '../shared/PairingTrouble';
import { useGiveUp } from '../shared/useGiveUp';

/** Lies above the connecting screen, which tries again when it is seen again. */
export function FailedConnectDevice() {
  const { deviceName } = useRoute<RouteProp<PairingStackParams, 'FailedConnectDevice'>>().params;
  const close = useCloseScreen();
  const giveUp = useGiveUp();
  return (
    <PairingTrouble
      title="Não conseguimos conectar o relógio"
      deviceName={deviceName}
      onRetry={close}
      onGoHome={giveUp}
    />
  );
}
