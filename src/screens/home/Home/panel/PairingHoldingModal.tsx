/*
 * Shows tips for a watch that doesn't connect and keeps a timer for the next attempt. Opening the
 * dialog starts the timer; closing it leaves the timer running. Choosing another watch is the one
 * way that cancels it, after the old watch has been given up.
 */
import { useEffect } from 'react';
import { BaseModal, PairingFixTips } from '@/components';
import { useDisconnectHelper } from '@/components/pairing/useDisconnectHelper';
import { GreyText2, H1 } from '@/components/screen/texts';
import { usePairingContext } from '@/container';
import { actionsOf } from '@/core/store';
import { useTimers } from '@/core/timers';
import { isWatchFound } from '@/watch/isWatchFound';
import type { PairingChecks } from './usePairingChecks';

const TITLE = 'Não conseguimos conectar o relógio';
const TIME_BEFORE_RECONNECTING = 15000;

type PairingHoldingModalProps = { isVisible: boolean; close: () => void; checks: PairingChecks };

/** Says what to try while the watch doesn't connect. Each opening is followed by a new attempt, closed or not. */
export function PairingHoldingModal({ isVisible, close, checks }: PairingHoldingModalProps) {
  const model = usePairingContext(({ data }) => data.lastPairedDeviceModel);
  const { getLink, reconectDevice } = usePairingContext(actionsOf);
  const { forgetLostWatch } = useDisconnectHelper();
  const reconnections = useTimers();

  // There is no cleanup on purpose of the rule above: a closed dialog must still be followed by
  // its attempt. The link is asked for when the time is up, not taken from the render, so a watch
  // found in the meantime isn't connected again.
  useEffect(() => {
    if (!isVisible) return;
    reconnections.after(TIME_BEFORE_RECONNECTING, () => {
      if (!isWatchFound(getLink().pairState)) reconectDevice();
    });
  }, [isVisible, reconnections, getLink, reconectDevice]);

  // The order matters. The dialog closes before the checks, which may take time. Only when they
  // pass is the old watch forgotten, and if that fails too, both the watch and its waiting attempt
  // stay.
  async function connectAnotherWatch() {
    close();
    // Who can't pair a new watch keeps his old one.
    if (!(await checks.canStartPairing()) || !forgetLostWatch()) return;
    // Otherwise the attempt meant for the old watch would fall into the pairing of the new one.
    reconnections.cancel();
    checks.goToPairing();
  }

  return (
    <BaseModal
      isVisible={isVisible}
      aria-label={TITLE}
      footerType="vertical"
      primaryButtonLabel="Tentar novamente"
      onPressPrimaryButton={close}
      secondaryButtonLabel="Conectar outro relógio"
      onPressSecondaryButton={connectAnotherWatch}
    >
      <H1>{TITLE}</H1>
      <GreyText2 mt={24} mb={24}>
        Não conseguimos encontrar nenhum dispositivo próximo. Veja abaixo alguns motivos e possíveis soluções:
      </GreyText2>
      <PairingFixTips deviceName={model} />
    </BaseModal>
  );
}
