/*
 * Steps fake time through the delay of the rings and reads the share that each is given.
 */
import { render, screen } from '@testing-library/react-native';
import { KitProviders } from '../../../../test/KitProviders';
import { pass } from '../../../../test/time';
import { BrevanoCircularChart } from './BrevanoCircularChart';

const GOALS = { caloriesGoal: 500, exerciseTimeGoal: 30, movementTimeGoal: 12 };

/** How full each ring is to be, from the outside in. */
const shares = () =>
  screen.root.findAll(({ props }) => 'share' in props, { deep: false }).map(({ props }) => props.share);

beforeEach(() => jest.useFakeTimers());

it('fills its rings half a second after each change, but only while there are all goals', async () => {
  render(<BrevanoCircularChart {...GOALS} calories={250} exerciseTime={45} />, { wrapper: KitProviders });
  await pass(499);
  expect(shares()).toEqual([0, 0, 0]);
  // This change comes at 499 ms and doesn't cancel the first timers, which still bring 0.5 and 1
  // at 500 ms; its own values, 0.8 and 0.25, follow at 999 ms.
  screen.rerender(<BrevanoCircularChart {...GOALS} calories={400} exerciseTime={45} movementTime={3} />);
  await pass(1);
  expect(shares()).toEqual([0.5, 1, 0]);
  await pass(499);
  expect(shares()).toEqual([0.8, 1, 0.25]);

  // With a movement goal of 0 nothing is scheduled, so the 0.2 of these calories never arrives.
  screen.rerender(<BrevanoCircularChart {...GOALS} calories={100} movementTimeGoal={0} />);
  await pass(1000);
  expect(shares()).toEqual([0.8, 1, 0.25]);
});
