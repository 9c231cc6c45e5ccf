/*
 * Checks that confirming the sign-out doesn't lose what the phone still holds: a sleep rating that
 * the backend refused, and an exercise that was cut off. Both tests make such data against the
 * simulated backend, press the dialog's button, let time pass and then look at what the account
 * has received. The exercise is tried with a connection and without one, where it has to go up
 * after the next sign-in.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { controls as backend } from 'simulator/backend/faults';
import { dayjs } from 'ui-kit/base';
import { useExerciseContext, useSleepHistoryContext } from '@/container';
import { useLogoutHelper } from '@/container/useLogoutHelper';
import { Activity } from '@/core/backend/Activity';
import { Login } from '@/core/backend/Login';
import { HELD_BACK_ID } from '@/sync/histories/sleepHistory';
import { freshPhone } from '../../../../test/freshPhone';
import { showSignedIn } from '../../../../test/showSignedIn';
import { answered, pass, passInSteps, SECOND } from '../../../../test/time';
import { SignOutModal } from './SignOutModal';

it("brings the account the last night and its user's rating of it before he leaves", async () => {
  await freshPhone();
  jest.setSystemTime(new Date('2026-12-17T21:00'));
  const app = await showSignedIn('Kova Vesk', () => useSleepHistoryContext());
  await answered(app.now().actions.syncHistoryData);
  // The upload of the rating is answered with a 500, so the account lacks it when the dialog is
  // opened. The rejection is swallowed below because it is wanted here.
  backend.disturb({ path: '/sleep_monitor', status: 500 });
  await answered(() =>
    app
      .now()
      .actions.updateSleepRatingDaily(HELD_BACK_ID, 3, '2026-12-17')
      .catch(() => {}),
  );

  await app.show(<SignOutModal isVisible closeCallback={() => {}} />);
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Sair do aplicativo' })));
  // Longer than the three seconds that the dialog grants the uploads, so the sign-out has had its
  // turn by then.
  await pass(5 * SECOND);
  // The history can be asked for again only with a session, which the sign-out has just ended.
  await Login.signIn('demo@orvalen.example', 'Orvalen2026');
  const { chartData } = (await answered(() => app.now().actions.getDailyHistory('2026-12-17'))) ?? {};
  expect(chartData).toMatchObject([{ rating: 3 }]);
  app.close();
});

it.each([
  ['before its user leaves', false, '2026-12-17T09:00'],
  ['once he is back, where there was no net', true, '2026-12-17T10:00'],
])('brings the account an exercise that only the phone has seen %s', async (_, isOffline, time) => {
  await freshPhone();
  jest.setSystemTime(new Date(time));
  // One hook result gives both the exercise store and loginAfterLastUser, which the offline case
  // needs later.
  const app = await showSignedIn('Kova Vesk', () => ({ ...useExerciseContext(), ...useLogoutHelper() }));
  simulator.watch.startExercise();
  await passInSteps(10 * SECOND);
  // Read while the exercise still runs, as the abort below ends it.
  const startDate = app.now().data.currentActivity.current?.startDate ?? '';
  await act(async () => simulator.watch.dropConnection());
  await act(async () => app.now().actions.abortActivity());

  backend.offline = isOffline;
  // The spy still calls the real method. It is set before the press so that an upload made while
  // leaving is recorded as well.
  const upload = jest.spyOn(Activity, 'syncHistoryActivityToService');
  await app.show(<SignOutModal isVisible closeCallback={() => {}} />);
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Sair do aplicativo' })));
  await pass(5 * SECOND);
  if (isOffline) {
    // The net returns before the sign-in, and the exercise is sent only once the user is signed in
    // again.
    backend.offline = false;
    const user = await Login.signIn('demo@orvalen.example', 'Orvalen2026');
    await answered(() => app.now().loginAfterLastUser(user));
    await answered(app.now().actions.sendCutExercises);
  }
  // The recorded result is the promise of the last upload, so it is awaited. Without an upload the
  // id is undefined and the next check fails.
  const { activityId } = (await upload.mock.results.at(-1)?.value) ?? {};
  expect(activityId).toBeTruthy();
  expect(dayjs(upload.mock.lastCall?.[0].registered_at).isSame(startDate, 'minute')).toBe(true);
  app.close();
});
