/*
 * Joins three stores into the sleep card: the night from the watch, the goal from the user, and
 * the last paired model, which decides whether the card has REM sleep.
 */
import { BrevanoSleepHomeCard } from 'ui-kit';
import { usePairingContext, useUserContext, useWatchInfoContext } from '@/container';
import { checkFeatureByDevice, DEVICE } from '@/core/capabilities';
import { useIsStale } from './useIsStale';
import { useOpenHistory } from './useOpenHistory';

export function SleepHomeCard() {
  const snapshot = useWatchInfoContext(({ data }) => data.sleepData);
  const goal = useUserContext(({ data }) => data.sleepGoal);
  const model = usePairingContext(({ data }) => data.lastPairedDeviceModel);
  // A night of another day is dropped, so its durations fall to 0, while the timestamp below still
  // comes from the snapshot: yesterday's 425 minutes show as 0 beside yesterday's time.
  const night = useIsStale(snapshot) ? undefined : snapshot?.data;
  const openHistory = useOpenHistory('SleepHistory');
  return (
    <BrevanoSleepHomeCard
      totalSleepMinutes={night?.totalSleepMinutes ?? 0}
      deepSleepMinutes={night?.deepSleepMinutes ?? 0}
      lightSleepMinutes={night?.lightSleepMinutes ?? 0}
      remSleepMinutes={night?.remSleepMinutes ?? 0}
      wakeUpMinutes={night?.wakeUpMinutes ?? 0}
      sleepGoalMinutes={goal}
      haveRemSleep={checkFeatureByDevice(model, DEVICE.REM_SLEEP.LABEL)}
      timestamp={snapshot?.timestamp}
      onPress={openHistory}
    />
  );
}
