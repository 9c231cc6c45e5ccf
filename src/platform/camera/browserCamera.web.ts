import { PermissionResult } from '../permissions/permissionResult';
import { phonePermissions } from '../permissions/phonePermissions';

/** Stops at the signal, or at once if it was given while the camera and its reader took their time to start. */
export const atEnd = (end: AbortSignal, stop: () => void) =>
  end.aborted ? stop() : end.addEventListener('abort', stop);

/** A camera that faces its user shows him as a mirror does. */
export const isMirrored = (video: HTMLVideoElement) => video.style.scale === '-1 1';

/** Shows in the element what the camera sees, where it may be used without a question to the user. */
export async function film(video: HTMLVideoElement, facingMode: 'environment' | 'user', end: AbortSignal) {
  if ((await phonePermissions.check('CAMERA')) !== PermissionResult.GRANTED) return;
  const stream = await navigator.mediaDevices.getUserMedia({ video: { facingMode } });
  const [track] = stream.getVideoTracks();
  video.style.scale = track?.getSettings().facingMode === 'environment' ? '' : '-1 1';
  video.srcObject = stream;
  atEnd(end, () => track?.stop());
}

export const FILL = { position: 'absolute', width: '100%', height: '100%', objectFit: 'cover' } as const;
