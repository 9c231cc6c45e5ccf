export const hasAppSettings = false;

/** A browser has no page about the app: the app can only ask again for what its user has left open. */
export function openAppSettings() {}
