/*
 * Lays out the update screen, while useFirmwareUpdate decides what happens in it. That hook takes
 * the route's params and answers with the offer, the open dialog and the callbacks, which are
 * handed to the parts below. Starting and confirming both pass through useUnlessSyncing first.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import {
  MainBackgroundContainer,
  MainHeader,
  ProgressModal,
  useBlockBackButtonOnFocus,
  useCloseScreen,
  useUnlessSyncing,
} from '@/components';
import { GENERAL_MESSAGES } from '@/components/messages';
import type { DeviceStackParams } from '@/navigation/params';
import { ErrorModal } from './ErrorModal';
import { NewVersion } from './NewVersion';
import { NothingOffered } from './NothingOffered';
import { PrecautionsModal } from './PrecautionsModal';
import { useFirmwareUpdate } from './useFirmwareUpdate';

/** Offers the watch's new firmware, and follows it on its way to the watch. */
export function FirmwareUpdate() {
  const update = useFirmwareUpdate(useRoute<RouteProp<DeviceStackParams, 'FirmwareUpdate'>>().params);
  const startUnlessSyncing = useUnlessSyncing(update.onWantToUpdate);
  // Guarded a second time because a sync can begin while the precautions are open.
  const confirmUnlessSyncing = useUnlessSyncing(update.onConfirmUpdate);
  const closeScreen = useCloseScreen();
  // A browser's back button also works under a dialog.
  useBlockBackButtonOnFocus(() => update.isRunning || closeScreen());

  // update.dialog is a single value: each of the two names opens its own dialog, an object is a
  // Failure for ErrorModal, and undefined leaves all three closed. ProgressModal is given a share,
  // so 50 percent becomes 0.5.
  return (
    <MainBackgroundContainer>
      <MainHeader title="Atualizar relógio" showBackButton showHelpButton />
      {update.isAvailable ? (
        <NewVersion
          firmware={update.firmware}
          onPress={startUnlessSyncing}
          isBusy={update.isChecking}
          disabled={update.isRunning}
        />
      ) : (
        <NothingOffered isJustUpdated={update.isDone} />
      )}
      <PrecautionsModal
        isVisible={update.dialog === 'precautions'}
        closeCallback={update.closeDialog}
        onConfirmUpdate={confirmUnlessSyncing}
      />
      <ProgressModal
        isVisible={update.dialog === 'progress'}
        title={update.progress.title}
        percentage={update.progress.percentage / 100}
        bottomText={GENERAL_MESSAGES.stayDuringUpdate}
      />
      <ErrorModal
        failure={typeof update.dialog === 'object' ? update.dialog : undefined}
        close={update.closeDialog}
        tryAgain={update.tryAgain}
      />
    </MainBackgroundContainer>
  );
}
