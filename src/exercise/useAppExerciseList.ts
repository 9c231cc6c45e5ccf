import { CANT_BE_INITIATED_BY_APP } from '@/core/constants/activities';
import { DEVICE_MODEL } from '@/core/constants/deviceModels';
import { usePairingContext } from '@/watch/pairing';
import { ACTIVITY_BY_PROVIDER } from './activityLists';

const ONLY_ON_WATCH: readonly string[] = CANT_BE_INITIATED_BY_APP;

/** The exercises that can be started from the phone, by name. */
export function useAppExerciseList() {
  const { lastPairedDeviceModel } = usePairingContext().data;
  return ACTIVITY_BY_PROVIDER[lastPairedDeviceModel ?? DEVICE_MODEL.SELA_GPS]
    .filter(({ NAME }) => !ONLY_ON_WATCH.includes(NAME))
    .sort((one, other) => one.NAME.localeCompare(other.NAME));
}
