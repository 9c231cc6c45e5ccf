import { useIsFocused } from '@react-navigation/native';
import { dayjs } from 'ui-kit/base';
import type { TodaySnapshot } from '@/core/todaySnapshot';

/** Whether the snapshot is another day's. It is asked anew when the user comes back: midnight may have passed. */
export function useIsStale(snapshot: TodaySnapshot<unknown> | null) {
  // The compiler would keep the answer for as long as the snapshot is the same.
  'use no memo';
  useIsFocused();
  return Boolean(snapshot?.timestamp) && !dayjs().isSame(snapshot?.timestamp, 'day');
}
