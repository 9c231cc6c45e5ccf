/*
 * Connects to the watch named in the route's parameters and entertains the user meanwhile with a
 * picture and changing lines. useConnecting does the work from within the render; the screen
 * itself only chooses how patient it is and shows its retries.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { TimedAnimatedInfoShow } from '@/components';
import { COMMON_BT_DEVICE } from '@/core/capabilities';
import type { PairingStackParams } from '@/navigation/params';
import { PairingScreen } from '../shared/PairingScreen';
import { PATIENCE, useConnecting } from '../shared/useConnecting';
import { WatchStage } from '../shared/WatchStage';
import { ConnectingPicture } from './ConnectingPicture';

const LINES = ['Conectando relógio...', 'Fazendo as configurações necessárias', 'Está quase acabando...'];

export function ConnectingDevice() {
  const { params } = useRoute<RouteProp<PairingStackParams, 'ConnectingDevice'>>();
  const patience = COMMON_BT_DEVICE.includes(params.deviceName) ? PATIENCE.LONG : PATIENCE.USUAL;
  const retries = useConnecting(params, patience);

  // The retries serve as the key of the lines: a new count mounts them afresh, so they begin again
  // with the first.
  return (
    <PairingScreen title="Conectando relógio">
      <WatchStage>
        <ConnectingPicture model={params.deviceName} />
      </WatchStage>
      <TimedAnimatedInfoShow key={retries} lines={LINES} timeout={3000} />
    </PairingScreen>
  );
}
