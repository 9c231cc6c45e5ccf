/*
 * Lists the cards for firmware, reset, synchronisation and disconnecting, without asking what the
 * model supports. Two of them lead to other screens, and two call back to the tab, which owns the
 * dialogs. FeatureCard checks the lock before any of these handlers runs.
 */
import { useNavigation } from '@react-navigation/native';
import { MainRow } from '@/components';
import { useWatchInfoContext } from '@/container';
import { DEVICE } from '@/core/capabilities';
import { actionsOf } from '@/core/store';
import { FeatureCard, type SectionProps } from './FeatureCard';
import { Section } from './SettingsSection';

type ConnectionSectionProps = SectionProps & {
  /** Opens the dialogs that disconnect the watch. */
  setBluetoothModal: () => void;
  /**
   * Only opens the question; the reset itself waits for the dialog's main button.
   */
  openWatchResetModal: () => void;
};

/** What every watch has. */
export function ConnectionSection({
  isOptionLocked,
  setBluetoothModal,
  openWatchResetModal,
}: ConnectionSectionProps) {
  const navigation = useNavigation();
  const firmware = useWatchInfoContext(({ data }) => data.firmware);
  // Serves twice: as the red dot on the firmware card and as a parameter of the screen behind it.
  const hasFirmwareUpdate = useWatchInfoContext(({ data }) => data.hasNewFirmwareVersion);
  const { endUpdate } = useWatchInfoContext(actionsOf);

  // The parameters are a copy of what the store held at the press, so a later change there doesn't
  // alter them.
  function openFirmwareUpdate() {
    // Called before navigating, so the store's action has been started by the time the firmware
    // screen is asked for. The same order holds for the sync settings below.
    endUpdate();
    navigation.navigate('DeviceStack', {
      screen: 'FirmwareUpdate',
      params: { hasFirmwareUpdate, firmware, updateStarted: false },
    });
  }

  function openSyncSettings() {
    endUpdate();
    navigation.navigate('DeviceStack', { screen: 'SyncSettings' });
  }

  // The reset and disconnect cards give no contentType, so FeatureCard sends no analytics for
  // them.
  return (
    <Section title="Dispositivo">
      <MainRow>
        <FeatureCard
          feature={DEVICE.FIRMWARE_UPDATE}
          isOptionLocked={isOptionLocked}
          contentType="dispositivo_FirmwareUpdate"
          redDot={hasFirmwareUpdate}
          onPress={openFirmwareUpdate}
        />
      </MainRow>
      <MainRow>
        <FeatureCard
          feature={DEVICE.RESET_WATCH}
          isOptionLocked={isOptionLocked}
          imageSize="small"
          onPress={openWatchResetModal}
        />
      </MainRow>
      <MainRow>
        <FeatureCard
          feature={DEVICE.SYNC_SETTINGS}
          isOptionLocked={isOptionLocked}
          contentType="dispositivo_SyncSettings"
          onPress={openSyncSettings}
        />
      </MainRow>
      <MainRow>
        <FeatureCard
          feature={DEVICE.DISCONNECT}
          isOptionLocked={isOptionLocked}
          onPress={setBluetoothModal}
        />
      </MainRow>
    </Section>
  );
}
