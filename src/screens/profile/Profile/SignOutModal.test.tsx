import { act, fireEvent, screen } from '@testing-library/react-native';
import { dayjs } from 'ui-kit/base';
import { useExerciseContext } from '@/container';
import { Activity } from '@/core/backend/Activity';
import { freshPhone } from '../../../../test/freshPhone';
import { showSignedIn } from '../../../../test/showSignedIn';
import { pass, passInSteps, SECOND } from '../../../../test/time';
import { SignOutModal } from './SignOutModal';

it('brings the account an exercise that only the phone has seen before its user leaves', async () => {
  await freshPhone();
  const app = await showSignedIn('Kova Vesk', () => useExerciseContext());
  simulator.watch.startExercise();
  await passInSteps(10 * SECOND);
  const startDate = app.now().data.currentActivity.current?.startDate ?? '';
  await act(async () => simulator.watch.dropConnection());
  await act(async () => app.now().actions.abortActivity());

  const upload = jest.spyOn(Activity, 'syncHistoryActivityToService');
  await app.show(<SignOutModal isVisible closeCallback={() => {}} />);
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Sair do aplicativo' })));
  await pass(5 * SECOND);
  const { activityId } = (await upload.mock.results[0]?.value) ?? {};
  expect(activityId).toBeTruthy();
  expect(dayjs(upload.mock.lastCall?.[0].registered_at).isSame(startDate, 'minute')).toBe(true);
  app.close();
});
