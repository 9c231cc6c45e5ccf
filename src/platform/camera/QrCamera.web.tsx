/*
 * Reads QR codes from a browser's camera. After the stream has started, a timer copies the current
 * frame to a canvas, and jsQR searches its pixels, until the component goes.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { atEnd, FILL, film } from './browserCamera.web';
import type { QrCameraProps } from './QrCamera';

// expo-camera would fetch its reader from the internet in most browsers, and complain where there is no camera.

/** Milliseconds between two looks at the picture. */
const PAUSE = 250;

async function scan(video: HTMLVideoElement, onCode: (code: string) => void, end: AbortSignal) {
  await film(video, 'environment', end);
  const { default: jsQR } = await import('jsqr');
  const context = document.createElement('canvas').getContext('2d', { willReadFrequently: true });
  const timer = setInterval(() => {
    const { videoWidth: width, videoHeight: height } = video;
    // No frame has come yet, or `film` returned without a stream; `getImageData` would throw at
    // width 0.
    if (!context || !width) return;
    Object.assign(context.canvas, { width, height });
    context.drawImage(video, 0, 0);
    const code = jsQR(context.getImageData(0, 0, width, height).data, width, height);
    // A code that stays in view is told again at each look, about four times a second.
    if (code?.data) onCode(code.data);
  }, PAUSE);
  // If the component went during the awaits above, this clears the timer at once.
  atEnd(end, () => clearInterval(timer));
}

export function QrCamera({ onCode }: QrCameraProps) {
  const video = useRef<HTMLVideoElement>(null);
  // Calls the latest `onCode` without restarting the camera when the parent passes a new one.
  const tell = useEffectEvent(onCode);

  useEffect(() => {
    const shown = new AbortController();
    if (video.current) scan(video.current, (code) => tell(code), shown.signal).catch(() => {});
    return () => shown.abort();
  }, []);

  return <video ref={video} autoPlay playsInline muted style={FILL} />;
}
