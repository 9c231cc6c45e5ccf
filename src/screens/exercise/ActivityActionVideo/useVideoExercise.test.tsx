/*
 * Runs useVideoExercise in a real navigator with the simulated watch, and ends the exercise from
 * the watch's side. The screen must then close by itself, without a stop command, which would hit
 * the exercise begun in the meantime.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act } from '@testing-library/react-native';
import { activityTypes } from '@/bridge/codes';
import type { WorkoutVideo } from '@/core/backend/WorkoutVideos';
import { DEVICE_MODEL } from '@/core/constants/deviceModels';
import { Smartwatch } from '@/watch/Smartwatch';
import { freshPhone } from '../../../../test/freshPhone';
import { navigation, showSignedIn } from '../../../../test/showSignedIn';
import { passInSteps, SECOND } from '../../../../test/time';
import { useVideoExercise } from './useVideoExercise';

const { watch } = simulator;
const Stack = createNativeStackNavigator();
/**
 * Has just the two fields that the hook reads, hence the cast.
 */
const VIDEO = { id: '105', seconds_watched: 0 } as WorkoutVideo;

/**
 * Mounts no player, so the hook's ref stays null and its position stays where it began.
 */
function Lesson() {
  useVideoExercise(VIDEO);
  return null;
}

beforeEach(freshPhone);

it('closes when its exercise is over, and leaves alone the one that was begun on the watch since', async () => {
  const stop = jest.spyOn(Smartwatch, 'stopActivityV2');
  const app = await showSignedIn(DEVICE_MODEL.KOVA, () => {});
  await act(async () => watch.startExercise(activityTypes.run));
  // "Training" comes first, so there is a screen beneath to return to.
  await app.show(
    <Stack.Navigator>
      <Stack.Screen name="Training">{() => null}</Stack.Screen>
      <Stack.Screen name="ActivityActionVideo" component={Lesson} />
    </Stack.Navigator>,
  );
  await act(async () => navigation.navigate('ActivityActionVideo' as never));
  await passInSteps(20 * SECOND);
  expect(navigation.getCurrentRoute()?.name).toBe('ActivityActionVideo');

  // The upload takes four seconds and the next exercise begins after one, so the new one is
  // already running while the old one is still being sent.
  simulator.backend.disturb({ path: '/exercises', delay: 4 * SECOND });
  await act(async () => watch.endExercise());
  await passInSteps(SECOND);
  await act(async () => watch.startExercise(activityTypes.walk));
  await passInSteps(10 * SECOND);
  expect(navigation.getCurrentRoute()?.name).toBe('Training');
  expect(stop).not.toHaveBeenCalled();
});
