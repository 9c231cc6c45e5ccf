/*
 * Plays a video in a web view whose page holds the player. `useVideoPlayer` turns props and ref
 * calls into commands for the page, and hears the messages that it posts back.
 */
import { useRef } from 'react';
import { WebView } from 'react-native-webview';
import { useVideoPlayer } from './useVideoPlayer';
import { type OnlineVideoProps, videoPage } from './videoPage';

/** A video from the net. */
export function OnlineVideo(props: OnlineVideoProps) {
  const view = useRef<WebView>(null);
  // The command is JSON, so it stands in the script as an object literal:
  // `command({"call":"playVideo","args":[]}); true;`.
  const hear = useVideoPlayer(props, (command) =>
    view.current?.injectJavaScript(`command(${command}); true;`),
  );
  return (
    <WebView
      ref={view}
      // The player refuses a page without an address.
      source={{ html: videoPage(props), baseUrl: 'https://localhost' }}
      allowsInlineMediaPlayback
      allowsFullscreenVideo
      mediaPlaybackRequiresUserAction={false}
      scrollEnabled={false}
      onMessage={({ nativeEvent }) => hear(nativeEvent.data)}
      style={props.style}
    />
  );
}
