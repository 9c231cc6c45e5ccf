import 'simulator/watch';
import { NavigationContainer } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { Profiler, type ReactNode } from 'react';
import { Store, useExerciseContext } from '@/container';
import { useLogoutHelper } from '@/container/useLogoutHelper';
import { DEVICE_MODEL } from '@/core/constants/deviceModels';
import { MainTab } from '@/navigation/MainTab';
import { KitProviders } from '../../test/KitProviders';
import { pass } from '../../test/time';
import { BackgroundWork } from './BackgroundWork';

const { watch } = globalThis.simulator;

let draws: Record<string, number> = {};

const count = (name: string) => {
  draws[name] = (draws[name] ?? 0) + 1;
};

const Counted = ({ name, children }: { name: string; children: ReactNode }) => (
  <Profiler id={name} onRender={count}>
    {children}
  </Profiler>
);

function LiveValues() {
  useExerciseContext(({ data }) => data.newRender);
  return null;
}

function SignOut() {
  useLogoutHelper();
  return null;
}

it('draws only what shows a live exercise when the watch reports on it', async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation();
  render(
    <KitProviders>
      <Store>
        <Counted name="tabs">
          <NavigationContainer>
            <MainTab />
          </NavigationContainer>
        </Counted>
        <Counted name="background work">
          <BackgroundWork />
        </Counted>
        <Counted name="sign-out">
          <SignOut />
        </Counted>
        <Counted name="live values">
          <LiveValues />
        </Counted>
      </Store>
    </KitProviders>,
  );
  await act(() => watch.pair(DEVICE_MODEL.KOVA));
  await act(async () => watch.startExercise());
  await pass(30000);

  draws = {};
  for (let second = 0; second < 10; second += 1) await pass(1000);
  expect(draws).toEqual({ 'live values': 10 });
});
