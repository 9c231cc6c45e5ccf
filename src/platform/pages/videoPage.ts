import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type VideoHandle = {
  seekTo: (second: number) => void;
  /** Answers nothing before the video has begun: until then the player tells 0, wherever it is to begin. */
  getCurrentTime: () => Promise<number>;
};

export type OnlineVideoProps = {
  ref?: Ref<VideoHandle>;
  /** YouTube's. */
  videoId: string;
  isPlaying: boolean;
  /** Of the player: where it begins, whether it has buttons of its own, … */
  parameters?: Record<string, string | number>;
  onReady?: () => void;
  onEnd?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** As a value of a script that stands in a page. */
const inScript = (value: unknown) => JSON.stringify(value).replaceAll('<', '\\u003c');

/** A page that holds the player. It talks to the app in JSON texts: `event` and `data` out, `call` and `args` in. */
export const videoPage = ({
  videoId,
  parameters,
}: Pick<OnlineVideoProps, 'videoId' | 'parameters'>) => `<!doctype html>
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>html, body, #player { margin: 0; width: 100%; height: 100%; border: 0; background: #000; overflow: hidden }</style>
<div id="player"></div>
<script>
function send(event, data) {
  const text = JSON.stringify({ event, data });
  if (window.ReactNativeWebView) ReactNativeWebView.postMessage(text);
  else parent.postMessage(text, '*');
}
let player, hasBegun = false;
function onYouTubeIframeAPIReady() {
  player = new YT.Player('player', {
    videoId: ${inScript(videoId)},
    width: '100%',
    height: '100%',
    playerVars: ${inScript({ playsinline: 1, ...parameters })},
    events: {
      onReady: () => send('ready'),
      onStateChange({ data }) {
        if (data === YT.PlayerState.PLAYING) hasBegun = true;
        if (data === YT.PlayerState.ENDED) send('end');
      },
    },
  });
}
function command({ call, args }) {
  if (call !== 'getCurrentTime') player[call](...args);
  else if (hasBegun) send('time', player.getCurrentTime());
}
addEventListener('message', ({ source, data }) => source === parent && source !== window && command(JSON.parse(data)));
</script>
<script src="https://www.youtube.com/iframe_api"></script>`;
