/*
 * Drives the store for automatic exercise recognition with the simulated watch behind it. Two
 * setters called in one turn must both reach the watch and the settings document, and an empty
 * saved value gives way to the defaults, while a partial one is taken without being filled up.
 */
import { decoded, WatchSettings } from '@/core/backend/WatchSettings';
import { DEVICE_MODEL } from '@/core/constants/deviceModels';
import { freshPhone } from '../../../test/freshPhone';
import { startSignedIn } from '../../../test/startSignedIn';
import { answered } from '../../../test/time';
import { INITIAL_STATE, useSmartWorkoutContext } from './smartWorkout';

const onWatch = () => globalThis.simulator.watch.settings.setAutomaticActivity?.[0];

const start = async () => (await startSignedIn(DEVICE_MODEL.KOVA_VESK, useSmartWorkoutContext)).now().actions;

beforeEach(freshPhone);

it('keeps both changes of one turn, and what no screen offers', async () => {
  const app = await start();
  // Neither setter below has a parameter for bicycle, so its false survives only if both start
  // from the current value instead of building a new one.
  const smart_workout = { ...INITIAL_STATE, bicycle: false };
  await answered(() => app.setSmartWorkoutFromUserSettings({ smart_workout }, false));
  await answered(() =>
    Promise.all([
      app.setSmartWorkout(false, true, false, true),
      app.setAutomaticPauseAndEndActivity(true, false),
    ]),
  );
  const both = { ...smart_workout, run: false, elliptical: false, pause: true };
  expect(onWatch()).toEqual(both);
  expect((await WatchSettings.getWatchSettings()).smart_workout).toEqual(both);
});

it.each([
  ['{"run":false}', { run: false }],
  ['{}', INITIAL_STATE],
  ['', INITIAL_STATE],
])('takes the saved text "%s" as it is, and the defaults only for an empty one', async (saved, expected) => {
  const app = await start();
  await answered(() => app.setSmartWorkoutFromUserSettings(decoded({ smart_workout: saved }), true));
  expect(onWatch()).toEqual(expected);
});
