/*
 * Checks that saving one edited goal keeps the others at their newest values. It renders the user
 * store, the movement reminder store and the hook under one provider, so a change in one reaches
 * the rest.
 */
import { renderHook } from '@testing-library/react-native';
import { Store, useMovementReminderContext, useUserContext } from '@/container';
import { Login } from '@/core/backend/Login';
import { DEFAULT_MOVEMENT_REMINDER } from '@/core/constants/movementReminder';
import { answered } from '../../../../test/time';
import { useSaveGoals } from './useSaveGoals';

const useStores = () => ({
  user: useUserContext(),
  movement: useMovementReminderContext(),
  save: useSaveGoals(),
});

it('leaves alone the goals that were set on the watch, also when a sync brings them as the user leaves', async () => {
  jest.useFakeTimers();
  const { result } = renderHook(useStores, { wrapper: Store });
  const { user, movement } = result.current;
  await answered(async () => user.actions.login(await Login.signIn('demo@orvalen.example', 'Orvalen2026')));
  await answered(() => movement.actions.setMovementReminder(DEFAULT_MOVEMENT_REMINDER, true, false));
  await answered(() => simulator.watch.pair('Kova Vesk GPS'));
  await answered(() => user.actions.setGoalsFromUserSettings({}));

  // Taken before the two changes below, as when the user leaves just before a sync. The old
  // function must still find the new values.
  const { save } = result.current;
  const withHoursOnWatch = { ...DEFAULT_MOVEMENT_REMINDER, movementTimeGoal: 9 };
  await answered(() => movement.actions.setMovementReminder(withHoursOnWatch, false, false));
  await answered(() => user.actions.setGoals({ calories_goal: 900 }, false, false));
  await answered(() => save({ steps_goal: 8000 }));
  expect(result.current.user.data).toMatchObject({ caloriesGoal: 900, todayStepGoal: 8000 });
  // 8000 steps over the 9 hours give 888.9 an hour, hence 889. With the hours from before the
  // change, both numbers would differ.
  expect(result.current.movement.data.movementReminder).toMatchObject({
    movementTimeGoal: 9,
    stepPerHour: 889,
  });
});
