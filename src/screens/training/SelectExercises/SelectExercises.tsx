/*
 * Draws the exercises tab: a header, the exercise grid with a hub card above and a GPS help card
 * below, and two overlays. The last paired model and the current SDK, both from the pairing store,
 * decide which cards and header buttons appear. The hub card hands control to useTrainingHub,
 * which loads first and navigates by itself, while this screen shows its loader.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { pixelToDP } from 'ui-kit/base';
import { general } from '@/assetsV2/general';
import {
  ButtonCard,
  LoaderOverlay,
  MainBackgroundContainer,
  MainHeader,
  WatchDisconnectedModal,
} from '@/components';
import { usePairingContext } from '@/container';
import { checkFeatureByDevice, DEVICE } from '@/core/capabilities';
import { SMART_WATCH_AGPS_TYPE, WATCH_SDK } from '@/core/constants/deviceModels';
import { ExercisesGrid } from './ExercisesGrid';
import { useTrainingHub } from './useTrainingHub';

/** The tab from which exercises are started: it is of use only with a watch at hand. */
export function SelectExercises() {
  const navigation = useNavigation();
  // A screen stays mounted under those opened from it. Without the focus the disconnected modal
  // could show up over another screen.
  const isFocused = useIsFocused();
  const model = usePairingContext(({ data }) => data.lastPairedDeviceModel);
  const sdk = usePairingContext(({ data }) => data.currentWatchSdk);
  const trainingHub = useTrainingHub();

  // ExercisesGrid requires an element above but accepts null below. So the View stays, with its
  // margin, even when the SMA SDK hides the hub card, while the GPS card is simply left out.
  return (
    <MainBackgroundContainer>
      <MainHeader
        title="Exercícios"
        showHelpButton
        showSettingsButton={checkFeatureByDevice(model, DEVICE.ACTIVITIES_ON_WATCH.LABEL)}
        onSettingsButtonPress={() =>
          navigation.navigate('DeviceStack', {
            screen: 'ActivitiesOnTheWatch',
            params: { fromDefineMetrics: true },
          })
        }
      />
      <ExercisesGrid
        above={
          <View style={styles.training}>
            {sdk !== WATCH_SDK.SMA && (
              <ButtonCard
                label="Treine com a orvalen"
                iconSource={general.activity}
                imageSize="normal"
                arrowSize="medium"
                onPress={trainingHub.open}
              />
            )}
          </View>
        }
        below={
          SMART_WATCH_AGPS_TYPE[String(model)] === 'agps' ? (
            <ButtonCard
              label="Dúvidas sobre o GPS"
              IconSvg={general.HelpVector}
              iconColor="primaryColor"
              imageSize="normal"
              arrowSize="medium"
              onPress={() => navigation.navigate('DeviceStack', { screen: 'AgpsHelp' })}
            />
          ) : null
        }
      />
      <WatchDisconnectedModal isVisible={isFocused} />
      <LoaderOverlay isVisible={trainingHub.isLoading} />
    </MainBackgroundContainer>
  );
}

const styles = StyleSheet.create({ training: { marginBottom: pixelToDP(16) } });
