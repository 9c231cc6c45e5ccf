/** What the phone answers about a permission. */
export enum PermissionResult {
  GRANTED = 'granted',
  /** Not held; a request may still ask the user. */
  DENIED = 'denied',
  /** Not held, and only the phone's settings can change that. */
  BLOCKED = 'blocked',
  /** Held in part: the photos that the user chose. */
  LIMITED = 'limited',
  /** This phone knows no such permission. */
  UNAVAILABLE = 'unavailable',
}
