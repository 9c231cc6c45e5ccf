/*
 * Checks which title, picture and last value an exercise card shows, first with no watch paired
 * and then after pairing one. Both tables start from `RUN` and change a few fields per row, so a
 * row lists only what matters to its case.
 */
import { act, render, screen } from '@testing-library/react-native';
import { assets } from '@/assetsV2';
import { PlanType } from '@/bridge/codes';
import { Store } from '@/container';
import { DEVICE_MODEL } from '@/core/constants/deviceModels';
import type { AppActivity } from '@/exercise/AppActivity';
import { freshPhone } from '../../../test/freshPhone';
import { KitProviders } from '../../../test/KitProviders';
import { pass } from '../../../test/time';
import { ActivityCard } from './ActivityCard';

const { KOVA, SELA_GPS } = DEVICE_MODEL;
const RUN: AppActivity = { name: 'Corrida', provider: KOVA, distanceMeters: 5000, averageBpm: 140 };
const PLAN = { planType: PlanType.Run5Km, activityBpmControl: 0, sportPlanActionsResume: [] };
const TITLED = { ...PLAN, activityTitle: 'Tiros' };

/**
 * Names for the pictures, so that the test titles print a short word instead of an image source.
 */
const PICTURES = {
  run: assets.exercise.run,
  yoga: assets.exercise.yoga,
  plan: assets.sportPlan.km5,
  others: assets.exercise.others,
};

async function show(activity: AppActivity) {
  render(
    <KitProviders>
      <Store>
        <ActivityCard activity={activity} />
      </Store>
    </KitProviders>,
  );
  await pass();
}

/**
 * The name must open the accessible label and `lastCell` must be its final entry: no further colon
 * may follow, so a card with an extra value after it fails.
 */
function expectCard(name: string, picture: keyof typeof PICTURES, lastCell: string) {
  expect(screen.getByRole('button')).toHaveAccessibleName(new RegExp(`^${name}, .*, ${lastCell}: [^:]+$`));
  expect(screen.getByTestId('brevano-activity-card-image')).toHaveProp('source', PICTURES[picture]);
}

beforeEach(freshPhone);

// With 5000 metres the run ends in distance, with 0 it falls back to heart rate. An unknown sport,
// or no provider while nothing is paired, leaves calories as the last value.
it.each<[Partial<AppActivity>, ...Parameters<typeof expectCard>]>([
  [{}, 'Corrida', 'run', 'Distância'],
  [{ distanceMeters: 0 }, 'Corrida', 'run', 'Batimentos'],
  [{ sportPlan: PLAN }, 'Treino de 5 km', 'plan', 'Distância'],
  [{ sportPlan: TITLED, customName: '' }, 'Tiros', 'plan', 'Distância'],
  [{ sportPlan: TITLED, customName: 'Na praia' }, 'Na praia', 'plan', 'Distância'],
  [{ name: 'Peteca' }, 'Peteca', 'others', 'Calorias'],
  [{ provider: null }, 'Corrida', 'others', 'Calorias'],
])('shows a run with %j as %j, picture %j, ending in %j', async (changes, ...expected) => {
  await show({ ...RUN, ...changes });
  expectCard(...expected);
});

it.each<[Partial<AppActivity>, ...Parameters<typeof expectCard>]>([
  [{ name: 'Yoga' }, 'Yoga', 'yoga', 'Batimentos'],
  [{ provider: null }, 'Corrida', 'run', 'Distância'],
])('goes by the paired model only where none has recorded it: %j', async (changes, ...expected) => {
  await show({ ...RUN, ...changes });
  // Pairing comes after the first render, so the card has to follow the change. A run recorded by
  // no model takes the paired one, while the yoga session keeps to its own provider.
  await act(() => simulator.watch.pair(SELA_GPS));
  expectCard(...expected);
});
