import { AppState } from 'react-native';

/**
 * Acts after the time, or as soon as the app is in the background: there Android holds back all timers until the app is
 * opened again. Answers what calls it off.
 */
export function soon(milliseconds: number, act: () => void) {
  if (AppState.currentState === 'background') {
    act();
    return () => {};
  }
  const end = () => {
    callOff();
    act();
  };
  const timer = setTimeout(end, milliseconds);
  const subscription = AppState.addEventListener('change', (state) => {
    if (state === 'background') end();
  });
  function callOff() {
    clearTimeout(timer);
    subscription.remove();
  }
  return callOff;
}
