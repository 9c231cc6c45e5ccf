/*
 * Lays out the device tab: the paired watch's card, its faces and the sections of settings in one
 * scroll view, with the dialogs mounted beside it. The lock check from useOptionLock is passed to
 * the sections whose cards act on the watch, and those cards call it at the moment of a press. The
 * disconnect and reset dialogs are driven through refs, shared by the connection section's
 * callbacks and LostWatchModal, while the info dialog follows state held here.
 */
import { useRef, useState } from 'react';
import { MainBackgroundContainer, MainHeader, PairingDisconnectModal, StyledScrollView } from '@/components';
import type { PairingDisconnectModalHandle } from '@/components/pairing/PairingDisconnectModal';
import { usePairingContext } from '@/container';
import { DeviceInfoModal } from './dialogs/DeviceInfoModal';
import { LostWatchModal } from './dialogs/LostWatchModal';
import { WatchResetModal, type WatchResetModalHandle } from './dialogs/WatchResetModal';
import {
  ConnectionSection,
  ExerciseSettingsSection,
  HealthSettingsSection,
  IntegrationsSection,
  PreferencesSection,
  WatchFunctionsSection,
} from './sections';
import { useOptionLock } from './useOptionLock';
import { WatchCard } from './WatchCard';
import { WatchFaces } from './WatchFaces';

/** The paired watch and its settings. No value that the watch tells draws the tab again, only what shows it. */
export function Device() {
  // The selector yields a boolean, so a change from one model to another leaves its result the
  // same; WatchCard reads the model itself.
  const hasWatch = usePairingContext(({ data }) => data.lastPairedDeviceModel !== null);
  const isOptionLocked = useOptionLock();
  const [isInfoVisible, setIsInfoVisible] = useState(false);
  // Both refs are null until their dialogs have mounted, hence the optional calls below. Opening a
  // dialog through them sets no state of this component.
  const disconnectModal = useRef<PairingDisconnectModalHandle>(null);
  const resetModal = useRef<WatchResetModalHandle>(null);

  return (
    <MainBackgroundContainer>
      <MainHeader title="Dispositivo" showHelpButton />
      {/* Its end keeps clear of the tab bar's round button. */}
      <StyledScrollView paddingBottom={16} showsVerticalScrollIndicator={false}>
        {hasWatch && <WatchCard onPress={() => setIsInfoVisible(true)} />}
        <WatchFaces />
        <IntegrationsSection />
        <PreferencesSection isOptionLocked={isOptionLocked} />
        <WatchFunctionsSection isOptionLocked={isOptionLocked} />
        <HealthSettingsSection isOptionLocked={isOptionLocked} />
        <ExerciseSettingsSection isOptionLocked={isOptionLocked} />
        <ConnectionSection
          isOptionLocked={isOptionLocked}
          setBluetoothModal={() => disconnectModal.current?.openDisconnectModal()}
          openWatchResetModal={() => resetModal.current?.openModal()}
        />
      </StyledScrollView>
      <PairingDisconnectModal ref={disconnectModal} />
      <WatchResetModal ref={resetModal} />
      <LostWatchModal disconnectModal={disconnectModal} resetModal={resetModal} />
      <DeviceInfoModal isVisible={isInfoVisible} closeCallback={() => setIsInfoVisible(false)} />
    </MainBackgroundContainer>
  );
}
