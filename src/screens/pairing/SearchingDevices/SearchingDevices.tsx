/*
 * Starts a scan when it opens and waits a fixed time before it moves on. The scan fills the device
 * list in the pairing store; this screen only watches whether that list is empty, and so chooses
 * between DeviceFound and DeviceNotFound. Cancelling goes home at once, and the timer must not
 * lead anywhere after that.
 */
import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { pixelToDP, useTheme } from 'ui-kit/base';
import { general } from '@/assetsV2/general';
import { SecondaryButton, TimedAnimatedInfoShow, useGiveWay, useGoHome, useLeadOn } from '@/components';
import { usePairingContext } from '@/container';
import { actionsOf } from '@/core/store';
import { PairingScreen } from '../shared/PairingScreen';
import { useAutomaticSyncBlock } from '../shared/useAutomaticSyncBlock';

/**
 * In milliseconds. The whole time is waited even if a watch answers in the first second, so that
 * others can still join the list.
 */
const SEARCH_TIME = 20000;

const LINES = ['Procurando dispositivo...', 'Encontrando dispositivos próximos...', 'Aguarde mais um pouco'];

/** Looks for watches for a while, and then shows what it has found. */
export function SearchingDevices() {
  const isLight = useTheme().type === 'light';
  const giveWay = useGiveWay();
  const goHome = useGoHome();
  const { scanDevice } = usePairingContext(actionsOf);
  // Reduced to a boolean, as DeviceFound reads the devices from the store itself.
  const hasFound = usePairingContext(({ data }) => data.selectedDeviceList.length > 0);

  // The first run can lead here past the choice of a model.
  useAutomaticSyncBlock();
  useEffect(() => scanDevice(), [scanDevice]);
  // The test is made when the time is up, not when the timer starts, since the list is filled in
  // between.
  useLeadOn(true, SEARCH_TIME, () => giveWay(hasFound ? 'DeviceFound' : 'DeviceNotFound'));

  return (
    <PairingScreen title="Procurando relógio">
      <View style={styles.content}>
        <View style={styles.stage}>
          <Image
            source={isLight ? general.skateWaitingLight : general.skateWaitingDark}
            resizeMode="contain"
            style={styles.picture}
          />
        </View>
        <TimedAnimatedInfoShow lines={LINES} timeout={5000} />
      </View>
      <SecondaryButton label="Cancelar" onPress={goHome} />
    </PairingScreen>
  );
}

/**
 * The stage is at least as high as the picture, 305, so the picture isn't cut on a low screen.
 */
const styles = StyleSheet.create({
  content: { flex: 1 },
  stage: {
    flex: 1,
    minHeight: pixelToDP(305),
    maxHeight: pixelToDP(405),
    alignItems: 'center',
    justifyContent: 'flex-end',
  },
  picture: { width: pixelToDP(305), height: pixelToDP(305) },
});
