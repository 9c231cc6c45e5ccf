/*
 * Shows the phone's camera with flash, lens, shutter and last picture, and lets the paired watch
 * release it. The model's shutter settings give the first lens, the countdown and whether turning
 * up the volume counts as a press. The phone's button, the volume, the watch and the end of a
 * countdown all lead to takePictureNow. Focus governs the rest: without it the preview is
 * unmounted, a countdown is dropped and presses on the watch are ignored.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { Image, StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BrevanoCountdown, toastCustomError } from 'ui-kit';
import { pixelToDP, system, Touchable } from 'ui-kit/base';
import { flip, grupo4420, grupo4421, grupo4421off } from '@/assets';
import { useCloseScreen } from '@/components';
import { MainText } from '@/components/screen/MainText';
import { useCameraContext, usePairingContext } from '@/container';
import { startAll } from '@/core/async';
import { actionsOf } from '@/core/store';
import { PhotoCamera, type PhotoCameraHandle } from '@/platform/camera/PhotoCamera';
import { savePicture } from '@/platform/files/savePicture';
import { phonePermissions } from '@/platform/permissions/phonePermissions';
import { crashReporting } from '@/platform/services/crashReporting';
import { CameraButton } from './CameraButton';
import { shutterOf } from './shutters';
import { useAskedPermissions } from './useAskedPermissions';
import { useVolumeShutter } from './useVolumeShutter';
import { useWatchShutter } from './useWatchShutter';

/** The API level of Android 9: older phones need camera mode anew whenever flash or lens change. */
const KEEPS_CAMERA_MODE = 28;

/**
 * 5 becomes '05', while 10 stays '10'.
 */
const inTwoDigits = (seconds: number) => String(seconds).padStart(2, '0');

/** The phone's camera, with the watch as its shutter. */
export function Camera() {
  const { top, bottom } = useSafeAreaInsets();
  const navigation = useNavigation();
  const closeScreen = useCloseScreen();
  const isFocused = useIsFocused();
  const shutter = shutterOf(usePairingContext(({ data }) => data.lastPairedDeviceModel));
  const { openCamera } = useCameraContext(actionsOf);
  const areAsked = useAskedPermissions();
  // Null while the preview isn't mounted, which is so until the permissions were asked for and
  // whenever the screen is out of focus.
  const camera = useRef<PhotoCameraHandle>(null);
  // The model's lens is just the starting value: a later change of model leaves the lens as it is.
  const [lens, setLens] = useState(shutter.lens);
  const [isFlashOn, setFlashOn] = useState(false);
  const [isCounting, setCounting] = useState(false);
  const [lastPicture, setLastPicture] = useState<string>();
  // Set during render, so the countdown ends together with the focus. Otherwise it would start
  // afresh on return and take a picture nobody asked for. The check of isCounting keeps this from
  // rendering again and again.
  if (isCounting && !isFocused) setCounting(false);

  // Taking and saving share one catch, so a closed camera, a failed capture and a refused save are
  // all recorded and shown by the same toast. It never rejects for these.
  async function takePicture() {
    try {
      if (!camera.current) throw new Error('The camera is closed');
      const picture = await camera.current.takePicture();
      // Comes before the saving, so the thumbnail appears even when the picture can't be stored in
      // the library.
      setLastPicture(picture);
      await savePicture(picture);
    } catch (error) {
      crashReporting.recordError(error instanceof Error ? error : new Error(String(error)), 'Camera');
      toastCustomError({ title: 'Não foi possível salvar a foto.' });
    }
  }
  const takePictureNow = () => startAll([takePicture]);

  // turnsVolumeUp is left out for most models, and the comparison turns undefined into false. The
  // hook is called in any case, as hooks must be, and also hides the volume indicator.
  useVolumeShutter(system.isIos && shutter.turnsVolumeUp === true, takePictureNow);
  useWatchShutter(() => {
    // A delay of 3 or 5 starts the countdown, and 0 falls through to an immediate picture. Another
    // press during the countdown sets true once more and so doesn't restart it.
    if (shutter.delay) setCounting(isFocused);
    else if (isFocused) takePictureNow();
  });

  function keepCameraMode() {
    // API level 28 itself is left out by the comparison. A failure is swallowed, because the
    // phone's own button works without the watch.
    if (!system.isIos && phonePermissions.apiLevel < KEEPS_CAMERA_MODE) openCamera().catch(() => {});
  }

  function switchFlash() {
    keepCameraMode();
    setFlashOn(!isFlashOn);
  }

  // lens keeps its value from this render, so the last line still sees the lens being left.
  // Leaving the back camera puts the flash out, and coming back doesn't light it.
  function switchLens() {
    keepCameraMode();
    setLens(lens === 'back' ? 'front' : 'back');
    if (lens === 'back') setFlashOn(false);
  }

  // While another screen lies above, the camera is free for it.
  if (!isFocused) return <View style={styles.screen} />;
  // The countdown is mounted just while isCounting holds, so each one begins at the model's delay:
  // 3 shows 03, 02, 01. Its layer takes no touches, which leaves the preview below reachable.
  return (
    <View style={styles.screen}>
      <StatusBar barStyle="light-content" />
      {areAsked && <PhotoCamera ref={camera} lens={lens} isFlashOn={isFlashOn} />}
      <View style={[styles.bar, { paddingTop: top + pixelToDP(16) }]}>
        <CameraButton
          role="switch"
          aria-checked={isFlashOn}
          aria-label="Flash"
          picture={isFlashOn ? grupo4421 : grupo4421off}
          size={32}
          onPress={switchFlash}
        />
        <CameraButton aria-label="Trocar câmera" picture={flip} size={32} onPress={switchLens} />
      </View>
      <View style={styles.countdown}>
        {isCounting && (
          <BrevanoCountdown
            initialValue={shutter.delay}
            lastValue={1}
            formatCounterValue={inTwoDigits}
            onFinish={() => {
              // Has to be cleared, or the next press on the watch would set true on true and no
              // new countdown would mount.
              setCounting(false);
              takePictureNow();
            }}
            style={styles.seconds}
          />
        )}
      </View>
      <View style={[styles.bar, { paddingBottom: bottom + pixelToDP(16) }]}>
        <Touchable onPress={closeScreen} hitSlop={12} style={styles.side}>
          <MainText size={pixelToDP(19)}>CANCELAR</MainText>
        </Touchable>
        <CameraButton aria-label="Tirar foto" picture={grupo4420} size={64} onPress={takePictureNow} />
        <View style={[styles.side, styles.end]}>
          {lastPicture && (
            <Touchable
              aria-label="Ver última foto"
              onPress={() => navigation.navigate('DisplayImage', { imagePath: lastPicture })}
            >
              <Image source={{ uri: lastPicture }} style={styles.thumbnail} />
            </Touchable>
          )}
        </View>
      </View>
    </View>
  );
}

// White on the camera's picture in both themes, so what lies behind the buttons is dark.
const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'space-between', backgroundColor: '#1A1A1A' },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: pixelToDP(16),
    paddingHorizontal: pixelToDP(24),
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  countdown: { flex: 1, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  seconds: { fontSize: pixelToDP(80), lineHeight: pixelToDP(96), color: 'white' },
  side: { flex: 1, justifyContent: 'center' },
  end: { alignItems: 'flex-end' },
  thumbnail: { width: pixelToDP(56), height: pixelToDP(56), borderRadius: pixelToDP(8) },
});
