// Made by `npm run pictures`.
import { pairingBluetoothOff, pairingConnected, pairingConnecting, pairingDisconnected } from './drawings';

export const kitPairingAssets = {
  pairingConnected,
  pairingConnecting,
  pairingDisconnected,
  pairingBluetoothOff,
};
