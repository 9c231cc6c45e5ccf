import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';
import { dayjs } from '../base';

function watchTheDay(onChange: () => void) {
  let midnight: ReturnType<typeof setTimeout> | undefined;
  function look() {
    clearTimeout(midnight);
    // The end of this day may be over: where clocks go back at midnight, its last hour comes twice.
    midnight = setTimeout(look, dayjs().add(1, 'day').startOf('day').diff());
    onChange();
  }
  look();
  // Timers stand still in the background.
  const listener = AppState.addEventListener('change', look);
  return () => {
    clearTimeout(midnight);
    listener.remove();
  };
}

/** The first millisecond of the present day. Its reader is drawn again when another day has come. */
export const useToday = () => useSyncExternalStore(watchTheDay, () => dayjs().startOf('day').valueOf());
