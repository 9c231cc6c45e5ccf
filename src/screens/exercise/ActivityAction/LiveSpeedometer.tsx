import { useEffect, useEffectEvent } from 'react';
import { ActivitySpeedometer } from '@/components';
import { useExerciseContext, useUserSettingsContext } from '@/container';
import { actionsOf } from '@/core/store';
import { useIsOnline } from '@/platform/useIsOnline';

/** The ride's speed, and the values that the user has chosen. Drawn again each second, and nothing around it. */
export function LiveSpeedometer() {
  const ride = useExerciseContext(({ data }) => data.currentActivity.current);
  const chosenValues = useUserSettingsContext(({ data }) => data.speedometer);
  const { getSpeedometer } = useUserSettingsContext(actionsOf);
  const isOnline = useIsOnline();

  // A ride may begin without the screen that reads them, and away from any network.
  const readChoice = useEffectEvent(() => {
    if (chosenValues.length === 0) getSpeedometer();
  });
  useEffect(() => {
    if (isOnline) readChoice();
  }, [isOnline]);

  return (
    <ActivitySpeedometer
      speed={ride?.gpsSpeedKmH}
      averageBpm={ride?.averageBpm}
      calories={ride?.calories}
      gpsSpeedKmH={ride?.gpsSpeedKmH}
      minAveragePace={ride?.minAveragePace}
      secondsAveragePace={ride?.secondsAveragePace}
      gpsDistanceInMeters={ride?.gpsDistanceInMeters}
      elevationGainInMeters={ride?.elevationGainInMeters}
      exerciseData={chosenValues}
    />
  );
}
