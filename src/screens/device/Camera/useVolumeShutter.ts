import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent } from 'react';
import { startAll } from '@/core/async';
import { mediaVolume } from '@/platform/alerts/mediaVolume';

const LOUDEST = 1;

/** Takes a turn up of the phone's volume for a press of the shutter. The user gets his own volume back. */
async function followVolume(press: () => void, end: AbortSignal) {
  const before = await mediaVolume.get();
  // At its loudest it can't be turned up.
  const leaveRoom = async (volume: number) => {
    if (volume >= LOUDEST) await mediaVolume.set(0);
  };
  await leaveRoom(before);
  const stop = await mediaVolume.onChange((volume) => {
    if (end.aborted) return;
    startAll([() => leaveRoom(volume)]);
    if (volume > 0) press();
  });
  const restore = () => {
    stop();
    startAll([() => mediaVolume.set(before)]);
  };
  if (end.aborted) restore();
  else end.addEventListener('abort', restore);
}

/** While the screen is in front, the phone doesn't show its volume, and turning that up may take a picture. */
export function useVolumeShutter(isUsed: boolean, onPress: () => void) {
  const press = useEffectEvent(onPress);
  useFocusEffect(
    useCallback(() => {
      const shown = new AbortController();
      startAll([
        () => mediaVolume.showIndicator(false),
        () => isUsed && followVolume(() => press(), shown.signal),
      ]);
      return () => {
        shown.abort();
        startAll([() => mediaVolume.showIndicator(true)]);
      };
    }, [isUsed]),
  );
}
