import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import type { OnlineVideoProps } from './videoPage';

type Message = { event: 'ready' | 'end' | 'time'; data?: number };

/** The app's half of the talk with a video's page. `post` takes a command there; it answers what hears the page. */
export function useVideoPlayer(
  { ref, isPlaying, onReady, onEnd }: OnlineVideoProps,
  post: (command: string) => void,
) {
  const [isReady, setIsReady] = useState(false);
  const answer = useRef<(second: number) => void>(undefined);
  const call = (name: string, ...args: unknown[]) => {
    if (isReady) post(JSON.stringify({ call: name, args }));
  };

  const follow = useEffectEvent(() => call(isPlaying ? 'playVideo' : 'pauseVideo'));
  // biome-ignore lint/correctness/useExhaustiveDependencies: a player that is ready hears of it too
  useEffect(() => follow(), [isReady, isPlaying]);

  useImperativeHandle(ref, () => ({
    seekTo: (second) => call('seekTo', second, true),
    getCurrentTime: () =>
      new Promise((resolve) => {
        answer.current = resolve;
        call('getCurrentTime');
      }),
  }));

  return (text: string) => {
    const { event, data = 0 } = JSON.parse(text) as Message;
    if (event === 'ready') {
      setIsReady(true);
      onReady?.();
    } else if (event === 'end') onEnd?.();
    else answer.current?.(data);
  };
}
