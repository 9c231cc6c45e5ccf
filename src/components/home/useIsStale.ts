import { useIsFocused } from '@react-navigation/native';
import { dayjs } from 'ui-kit/base';
import { useToday } from 'ui-kit/health';
import type { TodaySnapshot } from '@/core/todaySnapshot';

/** Whether the snapshot is another day's. */
export function useIsStale(snapshot: TodaySnapshot<unknown> | null) {
  // Coming back to the screen asks the clock anew: it may have been set meanwhile.
  useIsFocused();
  const today = useToday();
  return Boolean(snapshot?.timestamp) && !dayjs(today).isSame(snapshot?.timestamp, 'day');
}
