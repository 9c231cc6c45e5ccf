/*
 * Shows a browser's camera in a video element and takes photos by drawing its current frame on a
 * canvas. The effect starts the stream, and `takePicture` reads whatever the element shows then.
 */
import { useEffect, useImperativeHandle, useRef } from 'react';
import { FILL, film, isMirrored } from './browserCamera.web';
import type { PhotoCameraProps } from './PhotoCamera';

async function pictureOf(video: HTMLVideoElement | null) {
  const canvas = document.createElement('canvas');
  const context = canvas.getContext('2d');
  // The width is 0 until the stream has delivered its size.
  if (!video?.videoWidth || !context) throw new Error('The camera shows nothing');
  canvas.width = video.videoWidth;
  canvas.height = video.videoHeight;
  // The element's mirroring is only a style, which `drawImage` ignores. This maps x to width - x:
  // at 640 wide, 0 lands on 640.
  if (isMirrored(video)) context.setTransform(-1, 0, 0, 1, canvas.width, 0);
  context.drawImage(video, 0, 0);
  const picture = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, 'image/jpeg'));
  if (!picture) throw new Error('The camera took no picture');
  return URL.createObjectURL(picture);
}

/** A browser has no flash. */
export function PhotoCamera({ ref, lens }: PhotoCameraProps) {
  const video = useRef<HTMLVideoElement>(null);
  useImperativeHandle(ref, () => ({ takePicture: () => pictureOf(video.current) }));

  useEffect(() => {
    // Another lens ends the old stream before the new one starts.
    const shown = new AbortController();
    if (video.current)
      film(video.current, lens === 'back' ? 'environment' : 'user', shown.signal).catch(() => {});
    return () => shown.abort();
  }, [lens]);

  return <video ref={video} autoPlay playsInline muted style={FILL} />;
}
