import { drawing } from '../../base/placeholders';

export const kitPairingAssets = {
  pairingConnected: drawing,
  pairingConnecting: drawing,
  pairingDisconnected: drawing,
  pairingBluetoothOff: drawing,
};
