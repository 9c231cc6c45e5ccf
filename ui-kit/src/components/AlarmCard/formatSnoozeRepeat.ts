/**
 * Words a snooze count: 1 gives '1 vez', 2 '2 vezes', none 'Nunca'.
 */
export function formatSnoozeRepeat(count?: number) {
  if (!count) return 'Nunca';
  return `${Math.max(count, 0)} ${count > 1 ? 'vezes' : 'vez'}`;
}
