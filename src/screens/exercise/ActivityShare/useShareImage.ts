import { useRef, useState } from 'react';
import type { View } from 'react-native';
import { sleep, startAll } from '@/core/async';
import { useLatestState } from '@/core/store';
import { captureView } from '@/platform/files/captureView';
import { shareFile } from '@/platform/files/shareFile';
import type { MapSnapshots } from '@/platform/views/GoogleRouteMap';
import type { ShareState } from './ShareableViewPanel';

/** Milliseconds until the map's picture has surely taken the map's place. */
const PICTURE_SHOWS = 1000;

/** One of the backend's backgrounds goes by its place in their list. */
type Option = 'none' | 'customImage' | 'map' | number;

/** The picture that the user puts together, and its way to other apps. */
export function useShareImage() {
  const box = useRef<View>(null);
  const map = useRef<MapSnapshots>(null);
  const [option, setOption] = useState<Option>('none');
  const [background, setBackground] = useState<string>();
  const [shareState, setShareState] = useState<ShareState>('none');
  const [isComposing, setIsComposing, getIsComposing] = useLatestState(false);

  function show(picture: string) {
    setBackground(picture);
    setShareState('image');
  }

  async function compose() {
    if (map.current) {
      show(await map.current.takeSnapshot());
      await sleep(PICTURE_SHOWS);
    }
    return captureView(box);
  }

  async function composeAndShare() {
    setIsComposing(true);
    const address = await compose().finally(() => setIsComposing(false));
    // The user may have left meanwhile.
    if (box.current) await shareFile({ address, name: 'exercicio.png', type: 'image/png' });
  }

  return {
    box,
    map,
    option,
    background,
    shareState,
    isComposing,
    choosePicture(picture: string, own: Option) {
      show(picture);
      setOption(own);
    },
    chooseMap() {
      setShareState('map');
      setOption('map');
    },
    share: () => getIsComposing() || startAll([composeAndShare]),
  };
}
