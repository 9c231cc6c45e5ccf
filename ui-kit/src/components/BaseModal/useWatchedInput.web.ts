import { useEffect } from 'react';
import { isShieldRaised, lowerShield, prolongShield, watchTouch } from '../../base/tapShield';

function onKeyDown(event: KeyboardEvent) {
  if (event.key !== 'Enter' && event.key !== ' ') return lowerShield();
  // A held key may begin to repeat only when the shield has gone.
  const isHeld = event.repeat && event.key === 'Enter' && !(event.target instanceof HTMLTextAreaElement);
  if (!isHeld && !isShieldRaised()) return;
  event.preventDefault();
  event.stopPropagation();
  if (!event.repeat) prolongShield();
}

/** The keys that press are repeated as taps are. Whoever uses another key, or writes, has moved on. */
export function useWatchedInput() {
  useEffect(() => {
    const listening = new AbortController();
    const options = { capture: true, signal: listening.signal };
    window.addEventListener('pointerdown', ({ clientX: x, clientY: y }) => watchTouch({ x, y }), options);
    window.addEventListener('keydown', onKeyDown, options);
    window.addEventListener('input', lowerShield, options);
    return () => listening.abort();
  }, []);
}
