/*
 * Renders the live exercise screen under a React Profiler, lets five seconds pass, empties the
 * tally and checks that twelve more seconds cause no commit there. The parts that may change each
 * second are replaced by empty components, so any commit counted under "screen" comes from
 * something else. A second profiler, around a component that only reads data.newRender, is the
 * control: it must commit exactly twelve times, which proves that the seconds did reach the
 * readers of the store.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act } from '@testing-library/react-native';
import { Profiler } from 'react';
import { activityTypes } from '@/bridge/codes';
import { useExerciseContext } from '@/container';
import { DEVICE_MODEL } from '@/core/constants/deviceModels';
import { freshPhone } from '../../../../test/freshPhone';
import { showSignedIn } from '../../../../test/showSignedIn';
import { pass, passInSteps, SECOND } from '../../../../test/time';
import { ActivityAction } from './ActivityAction';

// What may be drawn again each second. A profiler counts whatever is drawn under it: without these, nothing may be left.
jest.mock('@/components/exercise/LiveValues', () => ({ LiveValues: () => null }));
jest.mock('./LiveSpeedometer', () => ({ LiveSpeedometer: () => null }));
jest.mock('@/bridge/views/BrevanoNativeChronometer', () => ({ BrevanoNativeChronometer: () => null }));
jest.mock('@/bridge/views/BrevanoNativeMap', () => ({ BrevanoNativeMap: () => null }));

const Stack = createNativeStackNavigator();

/**
 * Commits by profiler id. A profiler without commits leaves no key at all, so the last check fails
 * as soon as "screen" appears, whatever its number.
 */
let draws: Record<string, number> = {};
const count = (name: string) => {
  draws[name] = (draws[name] ?? 0) + 1;
};

function EverySecond() {
  useExerciseContext(({ data }) => data.newRender);
  return null;
}

beforeEach(freshPhone);

it.each([
  { name: 'Corrida', type: activityTypes.run },
  { name: 'Bike', type: activityTypes.cycling },
  { name: 'Yoga', type: activityTypes.yoga },
])('draws nothing of "$name" again but its live values', async ({ name, type }) => {
  const app = await showSignedIn(DEVICE_MODEL.KOVA, () => undefined);
  await act(async () => simulator.watch.startExercise(type));
  await app.show(
    <>
      <Profiler id="screen" onRender={count}>
        <Stack.Navigator>
          <Stack.Screen
            name="ActivityAction"
            component={ActivityAction}
            initialParams={{ activityTypeName: name }}
          />
        </Stack.Navigator>
      </Profiler>
      <Profiler id="every second" onRender={count}>
        <EverySecond />
      </Profiler>
    </>,
  );
  await passInSteps(5 * SECOND);
  // Without this, a screen that never rendered would pass the check below as well.
  expect(draws.screen).toBeGreaterThan(0);

  draws = {};
  for (let second = 0; second < 12; second += 1) await pass(SECOND);
  expect(draws).toEqual({ 'every second': 12 });
});
