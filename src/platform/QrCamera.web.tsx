import { useEffect, useEffectEvent, useRef } from 'react';
import { PermissionResult } from './permissionResult';
import { phonePermissions } from './phonePermissions';
import type { QrCameraProps } from './QrCamera';

// expo-camera would fetch its reader from the internet in most browsers, and complain where there is no camera.

/** Milliseconds between two looks at the picture. */
const PAUSE = 250;

/** Also when it has ended already: the camera and its reader take their time to start. */
const atEnd = (end: AbortSignal, stop: () => void) =>
  end.aborted ? stop() : end.addEventListener('abort', stop);

async function film(video: HTMLVideoElement, end: AbortSignal) {
  const stream = await navigator.mediaDevices.getUserMedia({ video: { facingMode: 'environment' } });
  const [track] = stream.getVideoTracks();
  // A camera that faces its user is aimed as in a mirror.
  if (track?.getSettings().facingMode !== 'environment') video.style.scale = '-1 1';
  video.srcObject = stream;
  atEnd(end, () => track?.stop());
}

async function scan(video: HTMLVideoElement, onCode: (code: string) => void, end: AbortSignal) {
  if ((await phonePermissions.check('CAMERA')) !== PermissionResult.GRANTED) return;
  await film(video, end);
  const { default: jsQR } = await import('jsqr');
  const context = document.createElement('canvas').getContext('2d', { willReadFrequently: true });
  const timer = setInterval(() => {
    const { videoWidth: width, videoHeight: height } = video;
    if (!context || !width) return;
    Object.assign(context.canvas, { width, height });
    context.drawImage(video, 0, 0);
    const code = jsQR(context.getImageData(0, 0, width, height).data, width, height);
    if (code?.data) onCode(code.data);
  }, PAUSE);
  atEnd(end, () => clearInterval(timer));
}

export function QrCamera({ onCode }: QrCameraProps) {
  const video = useRef<HTMLVideoElement>(null);
  const tell = useEffectEvent(onCode);

  useEffect(() => {
    const shown = new AbortController();
    if (video.current) scan(video.current, (code) => tell(code), shown.signal).catch(() => {});
    return () => shown.abort();
  }, []);

  return <video ref={video} autoPlay playsInline muted style={FILL} />;
}

const FILL = { position: 'absolute', width: '100%', height: '100%', objectFit: 'cover' } as const;
