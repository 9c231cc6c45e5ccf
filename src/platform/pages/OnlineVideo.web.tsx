import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import { useVideoPlayer } from './useVideoPlayer';
import { type OnlineVideoProps, videoPage } from './videoPage';

/** A video from the net. */
export function OnlineVideo(props: OnlineVideoProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const hear = useVideoPlayer(props, (command) => frame.current?.contentWindow?.postMessage(command, '*'));
  const receive = useEffectEvent(({ source, data }: MessageEvent) => {
    if (source === frame.current?.contentWindow) hear(data);
  });
  useEffect(() => {
    const listen = (event: MessageEvent) => receive(event);
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, []);
  return (
    <View style={props.style}>
      {/* No sandbox: the player needs scripts and its origin, and with both a page can take the sandbox away. */}
      <iframe
        ref={frame}
        title="Vídeo"
        allow="autoplay; fullscreen"
        srcDoc={videoPage(props)}
        style={{ flex: 1, border: 0 }}
      />
    </View>
  );
}
