/*
 * Checks what is saved when the user switches all notifications while the backend has changed
 * since the screen was filled. A second phone is played by writing to the backend directly, past
 * the app's own store.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import type { WatchNotificationSwitches } from '@/bridge/records';
import { useNotificationContext, useUserSettingsContext } from '@/container';
import { WatchSettings } from '@/core/backend/WatchSettings';
import { DEVICE_MODEL } from '@/core/constants/deviceModels';
import { actionsOf } from '@/core/store';
import { freshPhone } from '../../../../test/freshPhone';
import { flip, showSignedIn } from '../../../../test/showSignedIn';
import { answered, passInSteps, SECOND } from '../../../../test/time';
import { Notifications } from './Notifications';

beforeEach(freshPhone);

it('lets who switches all decide also on those that another phone has changed since', async () => {
  const setElsewhere = (watch_notifications: WatchNotificationSwitches) =>
    answered(() => WatchSettings.updateWatchSettings({ watch_notifications }));
  const { now, show } = await showSignedIn(DEVICE_MODEL.KOVA, () => ({
    ...useNotificationContext(actionsOf),
    ...useUserSettingsContext(actionsOf),
  }));
  // This state is loaded into the store, so it is what the screen shows.
  await setElsewhere({ CALLS: false, SMS: true, ALARM: false, CALENDAR: false });
  await answered(async () => now().restore(await now().renewUserSettings()));
  await show(<Notifications />);
  // This one isn't loaded: the screen still shows calls off and SMS on.
  await setElsewhere({ CALLS: true, SMS: false, ALARM: false, CALENDAR: false });

  // All are switched on, then calls off again, so calls and SMS end just as they were first shown.
  // Compared with that alone they would pass for untouched, and the other phone's values would
  // stay.
  await flip('Todas as notificações');
  await flip('Chamada');
  fireEvent.press(screen.getByRole('button', { name: 'Voltar' }));
  await passInSteps(4 * SECOND);
  expect(await answered(WatchSettings.getWatchSettings)).toMatchObject({
    watch_notifications: { CALLS: false, SMS: true, ALARM: true, CALENDAR: true },
  });
});
