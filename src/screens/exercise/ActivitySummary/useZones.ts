import { useModelOf } from '@/components/exercise/useActivityData';
import { useUserContext } from '@/container';
import { IDO_DEVICE_MODEL } from '@/core/constants/deviceModels';
import { BASE_MAX_ACTIVITY_HEART_RATE } from '@/core/constants/maxHeartRate';
import { ageOf } from '@/core/loggedUser';
import type { AppActivity } from '@/exercise/AppActivity';

/** Of a user whose birthday is unknown. */
const USUAL_AGE = 25;

/** What the card of the heart rate zones is given; nothing for an exercise without any. */
export function useZones({ provider, bpmList, secondsDuration, heartRateZones }: AppActivity) {
  const model = useModelOf(provider);
  const age = ageOf(useUserContext(({ data }) => data.loggedUser.birthday)) ?? USUAL_AGE;
  const userMaxBpm = BASE_MAX_ACTIVITY_HEART_RATE - age;
  // The watches of this SDK don't tell the time in each zone themselves.
  const useBpmList = IDO_DEVICE_MODEL.includes(model);
  const minutesOf = (zone: keyof NonNullable<typeof heartRateZones>) =>
    useBpmList ? 0 : (heartRateZones?.[zone] ?? 0) / 60;
  const times = {
    warmUpTimeInMinutes: minutesOf('warmUpTime'),
    fatBurningTimeInMinutes: minutesOf('fatBurningTime'),
    aerobicExerciseTimeInMinutes: minutesOf('aerobicExerciseTime'),
    anaerobicExerciseTimeInMinutes: minutesOf('anaerobicExerciseTime'),
    extremeExerciseTimeInMinutes: minutesOf('extremeExerciseTime'),
  };
  const hasData = useBpmList ? !!bpmList?.length : Object.values(times).some((minutes) => minutes > 0);
  return hasData ? { userMaxBpm, useBpmList, bpmList, secondsDuration, ...times } : undefined;
}
