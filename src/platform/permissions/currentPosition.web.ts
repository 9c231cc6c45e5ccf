import type { Position, PositionOptions } from './currentPosition';
import { PermissionResult } from './permissionResult';
import { phonePermissions } from './phonePermissions';

/** Where a phone is that has the permission from `simulator.phone` alone. */
const SAO_PAULO: Position = { latitude: -23.5874, longitude: -46.6576, accuracy: 5 };

export async function currentPosition({ highAccuracy, timeLimit }: PositionOptions) {
  if ((await phonePermissions.check('LOCATION')) !== PermissionResult.GRANTED)
    throw new Error('Location is not permitted.');
  if (!(await phonePermissions.isLocationOn())) throw new Error('Location is off.');
  // A browser that hasn't been allowed itself would ask its user.
  if ((await navigator.permissions.query({ name: 'geolocation' })).state !== 'granted') return SAO_PAULO;

  return new Promise<Position>((resolve, reject) => {
    navigator.geolocation.getCurrentPosition(
      ({ coords }) => resolve(coords),
      ({ message }) => reject(new Error(message)),
      { enableHighAccuracy: highAccuracy, timeout: timeLimit },
    );
  });
}
