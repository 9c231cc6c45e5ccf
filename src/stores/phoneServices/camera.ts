import { useState } from 'react';
import { BrevanoCore } from '@/bridge/BrevanoCore';
import { getNativeEventData } from '@/bridge/getNativeEventData';
import { useNativeEvent } from '@/bridge/useNativeEvent';
import { containerStore } from '@/core/store';
import { useWatchStay } from './useWatchStay';

/** How long the watch may take to confirm camera mode, in milliseconds. */
const CONFIRMATION_LIMIT = 10000;

function useCameraData() {
  const [photoTaken, setPhotoTaken] = useState<number>();
  const forgetPress = () => setPhotoTaken(undefined);

  useWatchStay(forgetPress);
  useNativeEvent('take-a-picture', () => setPhotoTaken(Date.now()));

  return {
    data: {
      /** When the watch's shutter was last pressed since camera mode was entered or left, in milliseconds. */
      photoTaken,
    },
    actions: {
      /** Makes the watch a shutter. Fails, without a reason, when it doesn't confirm that. */
      openCamera() {
        const confirmation = getNativeEventData('open-camera-mode', CONFIRMATION_LIMIT);
        BrevanoCore.openCameraMode();
        return confirmation.then(forgetPress, () => Promise.reject());
      },

      closeCamera() {
        forgetPress();
        BrevanoCore.closeCameraMode();
      },

      /** Opens the phone's own camera app, for the watches whose shutter works there. */
      openNativeCamera: () => BrevanoCore.openNativeCamera(),
    },
  };
}

export const [CameraStoreProvider, useCameraContext] = containerStore(useCameraData);

export { useCameraData as __useCameraData };
