/*
 * Runs the alarm screen against a simulated backend and clock, mostly to pin down deletion:
 * undone, refused, followed by another, or cut short by leaving. `open` fills the backend and the
 * store, shows the screen and returns a reader of the stored alarms. The tests then press buttons
 * by their labels, let time pass and compare what is stored. The last cases check the text form of
 * the repeat days.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { BrevanoToast, hideToast } from 'ui-kit';
import { useReminderContext, useUserSettingsContext } from '@/container';
import { WatchSettings } from '@/core/backend/WatchSettings';
import { DEVICE_MODEL } from '@/core/constants/deviceModels';
import { actionsOf } from '@/core/store';
import { freshPhone } from '../../../../test/freshPhone';
import { flip, navigation, showSignedIn } from '../../../../test/showSignedIn';
import { answered, pass, passInSteps, SECOND } from '../../../../test/time';
import { Reminder } from './Reminder';
import { convertLibTypeToWeekString, convertWeekStringToLibType } from './weekString';

const Stack = createNativeStackNavigator();

const alarmAt = (hour: number) => ({
  enable: 1,
  position: `${hour}`,
  hour,
  minute: 0,
  repeat: '1000001',
  type: 0,
});

/**
 * The alarms lie at 01:00, 02:00 and so on, so an hour tells which alarm it was even after
 * positions are renumbered. The function returned reads the store at each call, not once.
 */
async function open(count = 3) {
  const { now, show } = await showSignedIn(DEVICE_MODEL.KOVA, () => ({
    ...useReminderContext(),
    ...useUserSettingsContext(actionsOf),
  }));
  const reminders = Array.from({ length: count }, (_, place) => alarmAt(place + 1));
  await answered(async () => {
    await WatchSettings.updateWatchSettings({ reminders });
    await now().actions.saveReminderFromUserSettings(await now().renewUserSettings(), true);
  });
  // The empty first screen gives "Voltar" somewhere to go, and the toast is mounted here because
  // it carries the "Desfazer" button.
  await show(
    <>
      <Stack.Navigator>
        <Stack.Screen name="MainTab">{() => null}</Stack.Screen>
        <Stack.Screen name="DeviceStack" component={Reminder} />
      </Stack.Navigator>
      <BrevanoToast />
    </>,
  );
  await act(async () => navigation.navigate('DeviceStack', { screen: 'Reminder' }));
  return () => now().data.reminder.map(({ position, hour, enable }) => [position, hour, enable]);
}

async function press(name: string) {
  fireEvent.press(screen.getByRole('button', { name }));
  await pass();
}

/**
 * What `open` stores by default, as position, hour and enabled.
 */
const SAVED = [1, 2, 3].map((hour) => [`${hour}`, hour, 1]);

beforeEach(freshPhone);
// Keeps an undo offer from lasting into the next test.
afterEach(() => act(hideToast));

it('brings a deleted alarm back to its place, and keeps what was changed meanwhile', async () => {
  const stored = await open();
  await press('Excluir alarme das 02:00');
  await flip('Alarme das 03:00');
  await press('Desfazer');
  await passInSteps(4 * SECOND);
  // The third alarm is already switched off on the screen, but such a change is stored only on
  // leaving.
  expect(stored()).toEqual(SAVED);

  await press('Voltar');
  await passInSteps(4 * SECOND);
  expect(stored()).toEqual([
    ['1', 1, 1],
    ['2', 2, 1],
    ['3', 3, 0],
  ]);
});

it('shows an alarm again that the backend kept', async () => {
  const stored = await open();
  // Without `times` the failure isn't limited to one request, unlike in the next test.
  simulator.backend.disturb({ path: '/user/settings', status: 400 });
  await press('Excluir alarme das 02:00');
  expect(screen.queryByText('02:00')).toBeNull();
  await passInSteps(4 * SECOND);
  expect(screen.getByText('02:00')).toBeOnTheScreen();
  expect(stored()).toEqual(SAVED);
});

it('keeps an alarm that the backend kept when another one is deleted after it', async () => {
  const stored = await open();
  simulator.backend.disturb({ path: '/user/settings', status: 400, times: 1 });
  await press('Excluir alarme das 02:00');
  await press('Excluir alarme das 01:00');
  await passInSteps(4 * SECOND);
  // The one refusal falls on the deletion of 02:00, so that alarm returns. Only 01:00 goes, and
  // the alarms left move up to positions 1 and 2.
  expect(stored()).toEqual([
    ['1', 2, 1],
    ['2', 3, 1],
  ]);
});

// Ten less one plus one is ten again, so the second "Criar alarme" must bring up the limit, whose
// button is "Entendi".
it('makes room for one alarm by deleting another, which then cannot come back', async () => {
  const stored = await open(10);
  await press('Excluir alarme das 02:00');
  await press('Criar alarme');
  expect(screen.queryByText('Desfazer')).toBeNull();
  await press('Salvar');
  await press('Criar alarme');
  await press('Entendi');
  await press('Voltar');
  await passInSteps(4 * SECOND);
  expect(stored()).toHaveLength(10);
});

it.each([
  [
    'saves',
    'Voltar',
    [
      ['1', 1, 1],
      ['2', 3, 1],
    ],
  ],
  ['undoes', 'Desfazer', SAVED],
])('%s a deletion together with the rest when the user leaves at once', async (_, last, expected) => {
  // Leaving comes before the deletion has been saved by itself; "Desfazer" is then pressed after
  // the screen was left.
  const stored = await open();
  await press('Excluir alarme das 02:00');
  await press('Voltar');
  if (last === 'Desfazer') await press(last);
  await passInSteps(4 * SECOND);
  expect(stored()).toEqual(expected);
});

// Seven digits, Monday first and Sunday last: a 1 in the sixth place is Saturday.
it.each([
  ['1000001', ['monday', 'sunday']],
  ['0000010', ['saturday']],
])('reads and writes the days of %s', (text, days) => {
  const repeat = convertWeekStringToLibType(text);
  expect(
    Object.entries(repeat)
      .flatMap(([day, isOn]) => (isOn ? day : []))
      .sort(),
  ).toEqual(days);
  expect(convertLibTypeToWeekString(repeat)).toBe(text);
});
