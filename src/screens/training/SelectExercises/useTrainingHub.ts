/*
 * Gives the exercises tab an action that opens the training hub and a flag for the time it takes.
 * A press goes through useRequest to load, whose answer decides between navigating and a toast.
 * The videos are put into their store before the hub opens.
 */
import { useNavigation } from '@react-navigation/native';
import { toastCustomError } from 'ui-kit';
import { useRequest } from '@/components';
import {
  usePairingContext,
  useRunningSportsPlanContext,
  useTrainingVideosContext,
  useUserContext,
} from '@/container';
import { WorkoutVideos } from '@/core/backend/WorkoutVideos';
import { hasTrait } from '@/core/capabilities';
import { SMART_WATCH_SLUG } from '@/core/constants/deviceModels';
import { Logger } from '@/core/logger';
import { actionsOf } from '@/core/store';
import { useIsOnline } from '@/platform/useIsOnline';

/** Opens the training hub with what the backend has for it now. */
export function useTrainingHub() {
  const navigation = useNavigation();
  const isOnline = useIsOnline();
  const model = usePairingContext(({ data }) => data.lastPairedDeviceModel);
  const userId = useUserContext(({ data }) => data.loggedUser.id);
  const { setSectionsByApiResponse } = useTrainingVideosContext(actionsOf);
  const { getSportPlanApi } = useRunningSportsPlanContext(actionsOf);

  // The videos come first, then the plan. An error in either is logged and becomes false, so it
  // ends in the toast like a plan that couldn't be read. A model without running plans is done
  // after the videos.
  async function load() {
    try {
      const slug = SMART_WATCH_SLUG[String(model)] ?? '';
      setSectionsByApiResponse(await WorkoutVideos.getTrainingVideos(userId ?? '', slug));
      // Whoever is offered a new plan because his own couldn't be read would lose it.
      return !hasTrait(model, 'hasRunningPlans') || (await getSportPlanApi());
    } catch (error) {
      Logger.log('WorkoutVideosRunningSportPlan', String(error));
      return false;
    }
  }

  const tellFailure = () => toastCustomError({ title: 'Não foi possível carregar os treinos.' });
  const { send, isBusy } = useRequest(load, {
    onAnswer: (isLoaded) =>
      isLoaded ? navigation.navigate('ExerciseStack', { screen: 'Training' }) : tellFailure(),
  });

  // Offline nothing is sent, and the user gets the same message as after a failed load.
  return { isLoading: isBusy, open: () => (isOnline ? send() : tellFailure()) };
}
