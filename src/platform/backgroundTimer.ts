/**
 * Timers that run on while the app is in the background. That needs a native service, which is put in here; until then
 * the phone may hold them back.
 */
export const backgroundTimer = {
  setTimeout: (callback: () => void, milliseconds: number) => setTimeout(callback, milliseconds),
  clearTimeout: (timer: ReturnType<typeof setTimeout> | undefined) => clearTimeout(timer),
};
