/*
 * Turns the watch store's firmware flags into the props of the offer dialog. The offer has to be
 * due, the screen focused and all windows closed for QUIET_TIME before it opens; from then on it
 * stays until it is no longer due or the focus is lost. Accepting it marks it as seen and leads to
 * the update screen.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useIsWindowOpen } from 'ui-kit/base';
import { useWatchInfoContext } from '@/container';
import { Analytics } from '@/core/Analytics';
import { SYNC_STATUS } from '@/core/constants/sync';
import { actionsOf } from '@/core/store';
import { useHasLasted } from '@/core/timers';

const QUIET_TIME = 2000;

/** A new firmware is offered after a sync, once no other screen or dialog has had the user for a while. */
export function useFirmwareOffer() {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const isWindowOpen = useIsWindowOpen();
  const isDue = useWatchInfoContext(
    ({ data }) => data.showNewFirmwareModal && data.syncStatus === SYNC_STATUS.COMPLETED,
  );
  const firmware = useWatchInfoContext(({ data }) => data.firmware);
  const hasFirmwareUpdate = useWatchInfoContext(({ data }) => data.hasNewFirmwareVersion);
  const { endUpdate, markFirmwareModalAsSeen } = useWatchInfoContext(actionsOf);

  // Kept apart from the window check: an open window may only delay the offer, while a lost focus
  // or a new sync also takes it away.
  const mayShow = isDue && isFocused;
  const isQuiet = useHasLasted(mayShow && !isWindowOpen, QUIET_TIME);
  // Kept, since its own window ends the quiet.
  const [isVisible, setIsVisible] = useState(false);
  // State is set during the render, so React draws again at once with the new value. Each
  // condition tests the present value first; without that the render would repeat without end.
  if (isQuiet && !isVisible) setIsVisible(true);
  if (!mayShow && isVisible) setIsVisible(false);

  return {
    isVisible,
    firmware,
    closeCallback: markFirmwareModalAsSeen,
    // The route is given the firmware and the flag held by this render, so the two store actions
    // called before it don't change which values are passed.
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
