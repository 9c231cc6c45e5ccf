/*
 * Translates the pairing state of the watch into the kind of connection that the icon shows, and
 * starts a pairing from it once the checks allow one.
 */
import type { ComponentProps } from 'react';
import { BrevanoPairingIcon } from 'ui-kit';
import { usePairingContext } from '@/container';
import { PAIRSTATE } from '@/core/constants/watchState';
import type { PairingChecks } from './usePairingChecks';

type ConnectionType = ComponentProps<typeof BrevanoPairingIcon>['connectionType'];

/**
 * Only states that differ from plain disconnected are listed; the selector below gives
 * 'disconnected' for the others. A watch in DFU is drawn as connected.
 */
const CONNECTION_TYPES: Partial<Record<string, ConnectionType>> = {
  [PAIRSTATE.DISCONNECTED_BLUETOOTH_OFF]: 'bluetoothOff',
  [PAIRSTATE.SEARCHING]: 'connecting',
  [PAIRSTATE.CONNECTED]: 'connected',
  [PAIRSTATE.DFU]: 'connected',
};

type PairingIconProps = {
  checks: PairingChecks;
  openHoldingModal: () => void;
  openDisconnectModal: () => void;
};

export function PairingIcon({ checks, ...dialogs }: PairingIconProps) {
  const connectionType = usePairingContext(({ data }) => CONNECTION_TYPES[data.pairState] ?? 'disconnected');

  // If the checks refuse, the press leads nowhere and the user stays on the home screen.
  async function startPairing() {
    if (await checks.canStartPairing()) checks.goToPairing();
  }

  return (
    <BrevanoPairingIcon
      {...dialogs}
      connectionType={connectionType}
      isBluetoothOff={checks.phone.bluetoothStatus === 'off'}
      startPairing={startPairing}
    />
  );
}
