import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef } from 'react';
import { useCameraContext } from '@/container';
import { actionsOf } from '@/core/store';

/** Makes the watch a shutter while the screen is in front. */
export function useWatchShutter(onPress: () => void) {
  const photoTaken = useCameraContext(({ data }) => data.photoTaken);
  const { openCamera, closeCamera } = useCameraContext(actionsOf);
  const press = useEffectEvent(onPress);
  // One from before the screen was opened is none of its own.
  const heard = useRef(photoTaken);

  useFocusEffect(
    useCallback(() => {
      // Without the watch the phone's own button still works.
      openCamera().catch(() => {});
      return closeCamera;
    }, [openCamera, closeCamera]),
  );

  useEffect(() => {
    if (photoTaken === heard.current) return;
    heard.current = photoTaken;
    if (photoTaken !== undefined) press();
  }, [photoTaken]);
}
