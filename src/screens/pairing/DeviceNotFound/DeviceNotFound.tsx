/*
 * Tells that the search found no watch, and begins a new one on retry.
 */
import { useGiveWay } from '@/components';
import { PairingTrouble } from '../shared/PairingTrouble';

export function DeviceNotFound() {
  const giveWay = useGiveWay();
  return <PairingTrouble title="Dispositivo não encontrado" onRetry={() => giveWay('SearchingDevices')} />;
}
