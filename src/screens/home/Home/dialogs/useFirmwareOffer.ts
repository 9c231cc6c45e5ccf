import { useNavigation } from '@react-navigation/native';
import { useWatchInfoContext } from '@/container';
import { Analytics } from '@/core/Analytics';
import { SYNC_STATUS } from '@/core/constants/sync';
import { actionsOf } from '@/core/store';
import { useHasLasted } from '../timers';

const QUIET_TIME = 2000;

/** A new firmware is offered after a sync, once nothing else has asked for the user for a while. */
export function useFirmwareOffer(isOtherDialogVisible: boolean) {
  const navigation = useNavigation();
  const isDue = useWatchInfoContext(
    ({ data }) => data.showNewFirmwareModal && data.syncStatus === SYNC_STATUS.COMPLETED,
  );
  const firmware = useWatchInfoContext(({ data }) => data.firmware);
  const hasFirmwareUpdate = useWatchInfoContext(({ data }) => data.hasNewFirmwareVersion);
  const { endUpdate, markFirmwareModalAsSeen } = useWatchInfoContext(actionsOf);

  return {
    isVisible: useHasLasted(isDue && !isOtherDialogVisible, QUIET_TIME),
    firmware,
    closeCallback: markFirmwareModalAsSeen,
    onConfirmUpdate() {
      endUpdate();
      markFirmwareModalAsSeen();
      Analytics.selectContent('dispositivo_FirmwareUpdate');
      navigation.navigate('DeviceStack', {
        screen: 'FirmwareUpdate',
        params: { hasFirmwareUpdate, firmware, updateStarted: false },
      });
    },
  };
}
