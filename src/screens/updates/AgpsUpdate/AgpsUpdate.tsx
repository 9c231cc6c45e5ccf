/*
 * Lets the user update the GPS data of the watch and shows progress and failure in dialogs. The
 * paired model selects the wording, while useGpsDataUpdate holds the state of the update and is
 * told when the watch is out of reach. Starting goes through a guard against a running sync, and
 * leaving is possible only while the update is idle.
 */
import { StyleSheet } from 'react-native';
import { pixelToDP } from 'ui-kit/base';
import {
  MainBackgroundContainer,
  MainButton,
  MainHeader,
  ProgressModal,
  StyledScrollView,
  useBlockBackButtonOnFocus,
  useCloseScreen,
  useUnlessSyncing,
} from '@/components';
import { AgpsMsgs, EpogpsMsgs, GENERAL_MESSAGES } from '@/components/messages';
import { GreyText2, H1 } from '@/components/screen/texts';
import { usePairingContext } from '@/container';
import { SMART_WATCH_AGPS_TYPE } from '@/core/constants/deviceModels';
import { useBluetoothStatus } from '@/platform/permissions/useBluetoothStatus';
import { useIsConnected } from '@/watch/useIsConnected';
import { ErrorModal, ErrorType } from './ErrorModal';
import { useGpsDataUpdate } from './useGpsDataUpdate';

/** Brings the watch what its GPS needs to find the satellites quickly. */
export function AgpsUpdate() {
  // A missing model becomes the string "undefined", and whatever is not listed as "epo" gets the
  // A-GPS texts.
  const takesEpoData = usePairingContext(
    ({ data }) => SMART_WATCH_AGPS_TYPE[String(data.lastPairedDeviceModel)] === 'epo',
  );
  const texts = takesEpoData ? EpogpsMsgs : AgpsMsgs;
  const isBluetoothOff = useBluetoothStatus() === 'off';
  // The hook has to stay on the left of the "or". On the right it would be skipped whenever
  // Bluetooth is off, and React requires the same hooks on each render.
  const isWatchAway = !useIsConnected() || isBluetoothOff;
  const update = useGpsDataUpdate(isWatchAway);
  const startUnlessSyncing = useUnlessSyncing(update.start);
  const closeScreen = useCloseScreen();

  // Shared by the header arrow and the hardware back button, so neither can leave in the middle of
  // an update.
  function leave() {
    // A browser's back button also works under a dialog.
    if (update.isIdle) closeScreen();
  }
  useBlockBackButtonOnFocus(leave);

  // The update counts its percentage up to 100 while the dialog expects a fraction, so 45 is
  // passed on as 0.45. The error dialog stays mounted and is closed by receiving ErrorType.None,
  // which follows once the failure has been dismissed.
  return (
    <MainBackgroundContainer>
      <MainHeader title={texts.title} showBackButton onBackButtonPress={leave} showHelpButton />
      <StyledScrollView gap={16} paddingBottom={16} showsVerticalScrollIndicator={false}>
        <H1>{takesEpoData ? 'Atualize o sinal GPS do seu relógio' : 'Atualize o A-GPS do seu relógio'}</H1>
        <GreyText2>{texts.textExplanation1}</GreyText2>
        <GreyText2>{texts.textExplanation2}</GreyText2>
        <GreyText2>{texts.textExplanation3}</GreyText2>
        <GreyText2>
          {texts.textLastUpdate} {update.lastUpdate}
        </GreyText2>
      </StyledScrollView>
      <MainButton
        label="Atualizar A-GPS"
        disabled={isWatchAway}
        onPress={startUnlessSyncing}
        style={styles.button}
      />
      <ProgressModal
        isVisible={update.isRunning}
        title={texts.updatingTitle}
        percentage={update.percentage / 100}
        bottomText={GENERAL_MESSAGES.stayDuringUpdate}
      />
      <ErrorModal
        errorModal={update.hasFailed ? ErrorType.Connection : ErrorType.None}
        handleCloseModal={update.dismissFailure}
      />
    </MainBackgroundContainer>
  );
}

const styles = StyleSheet.create({ button: { marginVertical: pixelToDP(16) } });
