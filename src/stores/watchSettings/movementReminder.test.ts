/*
 * Tests that the movement reminder and the goals stay in step when goals come from the watch, and
 * when both are changed at nearly the same time. Each test starts from the default reminder and a
 * goal of 5000 steps. Results are compared in the app and on the simulated watch, and for the
 * second test in the saved document too.
 */
import { controls as backend } from 'simulator/backend/faults';
import { useMovementReminderContext, useUserContext, useUserSettingsContext } from '@/container';
import { WatchSettings } from '@/core/backend/WatchSettings';
import type { DeviceModel } from '@/core/constants/deviceModels';
import { DEFAULT_MOVEMENT_REMINDER } from '@/core/constants/movementReminder';
import { Smartwatch } from '@/watch/Smartwatch';
import { freshPhone } from '../../../test/freshPhone';
import { startSignedIn } from '../../../test/startSignedIn';
import { answered } from '../../../test/time';

/**
 * The request that the second test slows down or makes fail.
 */
const SAVE = { path: '/user/settings', method: 'POST' };

const useStores = () => ({
  user: useUserContext(),
  movement: useMovementReminderContext(),
  document: useUserSettingsContext().actions,
});

async function start(model: DeviceModel) {
  const { now } = await startSignedIn(model, useStores);
  const { user, movement, document } = now();
  // The default reminder is saved first and then restored from the renewed document, so that app
  // and backend start alike.
  await answered(async () => {
    await WatchSettings.updateWatchSettings({ movement_reminder: DEFAULT_MOVEMENT_REMINDER });
    movement.actions.restore(await document.renewUserSettings());
  });
  await answered(() => movement.actions.saveGoals({ steps_goal: 5000 }));
  return {
    ...movement.actions,
    // Goals go before the reminder, as in a sync. The false keeps the reminder from being sent to
    // the watch.
    async sync() {
      await user.actions.setGoalsFromUserSettings(await document.renewUserSettings());
      await movement.actions.setMovementReminderFromUserSettings(await document.getUserSettings(), false);
    },
    goals: () => now().user.data,
    reminder: () => now().movement.data.movementReminder,
    saved: async () => (await WatchSettings.getWatchSettings()).movement_reminder,
  };
}

beforeEach(freshPhone);

it('goes with the goals that were set on the watch when others are changed', async () => {
  const app = await start('Kova Vesk GPS');
  await answered(app.sync, 2000);
  const onWatch = { calories: 900, movementTimeInHours: 9, exerciseTimeInMinutes: 30 };
  await answered(() => Smartwatch.setGoalsV2({ steps: 5000, distance: 3000, ...onWatch }));
  await answered(app.sync, 2000);

  // Changes the distance alone, so the 9 hours expected next can't come from this edit.
  await answered(() => app.saveGoals({ distance_goal: 4000 }));
  expect(app.reminder().movementTimeGoal).toBe(9);
  await answered(() => app.saveGoals({ steps_goal: 8000 }));
  expect(app.goals()).toMatchObject({ caloriesGoal: 900, todayStepGoal: 8000 });
  // 8000 steps over 9 hours are 888.9, rounded to 889.
  expect(app.reminder()).toMatchObject({ movementTimeGoal: 9, stepPerHour: 889 });
  expect(simulator.watch.settings.setGoalsV2?.[0]).toMatchObject(onWatch);
});

// If the goals are saved, 5000 steps over 8 hours make 625. If they are refused, the 12 hours from
// before stay and 5000 / 12 gives 417.
it.each([
  ['saved', {}, { movementTimeGoal: 8, stepPerHour: 625 }],
  ['refused', { status: 500 }, { movementTimeGoal: 12, stepPerHour: 417 }],
])('changes with goals that are still to be %s, and neither undoes the other', async (_, answer, left) => {
  const app = await start('Kova Vesk');
  // Works out the steps from the reminder it is handed, so the result shows which hours had
  // reached it by then.
  const off = (reminder: typeof DEFAULT_MOVEMENT_REMINDER, steps: number) => ({
    ...reminder,
    onOff: false,
    stepPerHour: app.calculateStepsByHour(steps, reminder.movementTimeGoal),
  });
  backend.disturb({ ...SAVE, delay: 2000, ...answer });
  // Not awaited on purpose: the reminder has to be changed while this save is still under way.
  const goals = app.saveGoals({ movement_time_goal: 8 });
  // In the refused case the promise rejects, and without a handler that would count as an
  // unhandled rejection.
  goals.catch(() => {});
  // 4000 is longer than the delay of 2000, which leaves time for the change that waits behind the
  // goals.
  await answered(() => app.changeMovementReminder(off), 4000);
  const expected = { onOff: false, ...left };
  expect(app.reminder()).toMatchObject(expected);
  expect(await app.saved()).toMatchObject(expected);
  expect(simulator.watch.settings.setWalkReminder?.[0]).toMatchObject({
    onOff: false,
    stepPerHour: left.stepPerHour,
  });
});
