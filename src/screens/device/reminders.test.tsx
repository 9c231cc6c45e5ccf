import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { useSyncHandlerContext, useUserSettingsContext, useWaterReminderContext } from '@/container';
import { WatchSettings } from '@/core/backend/WatchSettings';
import { EVERY_DAY } from '@/core/constants/repeatDays';
import { actionsOf } from '@/core/store';
import { freshPhone } from '../../../test/freshPhone';
import { flip, navigation, showSignedIn } from '../../../test/showSignedIn';
import { answered, passInSteps, SECOND } from '../../../test/time';
import { HandWashingReminder } from './HandWashingReminder/HandWashingReminder';
import { StressSettings } from './StressSettings/StressSettings';
import { WaterReminder } from './WaterReminder/WaterReminder';

const Stack = createNativeStackNavigator();
const { watch } = simulator;

const HAND_WASHING = {
  key: 'hand_washing_reminder',
  model: 'Kova Vesk',
  command: 'setHandWashingReminder',
  component: HandWashingReminder,
  toggle: 'Ativar função',
  usual: { startHour: '08:00', endHour: '20:00', interval: 30 },
  cards: ['Hora de início: 08:00', 'Hora do fim: 20:00', 'Intervalo: 30 min'],
} as const;

const WATER = {
  ...HAND_WASHING,
  key: 'water_reminder',
  command: 'setWaterReminderV2',
  component: WaterReminder,
  usual: { startHour: '08:00', endHour: '22:00', interval: 30 },
  cards: ['Hora de início: 08:00', 'Hora do fim: 22:00', 'Intervalo: 30 min'],
} as const;

const BLANK = { startHour: '', endHour: '', interval: 0, repeat: EVERY_DAY };

type App = Awaited<ReturnType<typeof showSignedIn<unknown>>>;

/** Answers the names of its cards. */
async function open({ show }: App, component: () => ReactNode): Promise<string[]> {
  await show(
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="Device">{() => null}</Stack.Screen>
      <Stack.Screen name="Reminder" component={component} />
    </Stack.Navigator>,
  );
  await act(async () => navigation.navigate('Reminder' as never));
  return screen.getAllByRole('button', { name: /: / }).map(({ props }) => props.accessibilityLabel);
}

beforeEach(freshPhone);

it.each([
  HAND_WASHING,
  WATER,
  {
    ...WATER,
    model: 'Orvalen Tarn',
    usual: { ...WATER.usual, interval: 60 },
    cards: ['Hora de início: 08:00', 'Intervalo: 1 hora', 'Vezes de consumo: 8x'],
  },
  {
    ...HAND_WASHING,
    key: 'stress_monitoring',
    command: 'setStressAutomaticCheck',
    component: StressSettings,
    toggle: 'Estresse automático',
  },
] as const)('$key of $model has its usual times where an older app has stored 0 or nothing', async (own) => {
  const { key, model, command, component, toggle, usual, cards } = own;
  const app = await showSignedIn(model, () => ({
    ...useUserSettingsContext(actionsOf),
    ...useSyncHandlerContext(actionsOf),
  }));
  const stored = { ...BLANK, enabled: true, excessiveStressEnabled: true };
  await answered(() => WatchSettings.updateWatchSettings({ [key]: stored }));
  const userSettings = (await answered(app.now().renewUserSettings)) ?? {};
  await answered(() => app.now().syncUserSettings({ userSettings, shouldRunFullSync: true }), 9 * SECOND);
  expect(watch.settings[command]).toMatchObject([{ ...usual, enabled: true }]);

  expect(await open(app, component)).toEqual(cards);

  await flip(toggle);
  fireEvent.press(screen.getByRole('button', { name: 'Voltar' }));
  await passInSteps(5 * SECOND);
  expect(await answered(WatchSettings.getWatchSettings)).toMatchObject({ [key]: { enabled: false } });
  expect(watch.settings[command]).toMatchObject([{ ...usual, enabled: false }]);
});

it('shows the usual interval of the watch that is paired, also where the account told of it before', async () => {
  const app = await showSignedIn('Orvalen Tarn', () => useWaterReminderContext(actionsOf));
  await act(async () => app.now().restore({ water_reminder: { ...BLANK, enabled: true, reminderCount: 0 } }));
  await act(() => watch.pair('Kova Vesk'));
  expect(await open(app, WaterReminder)).toEqual(WATER.cards);
});
