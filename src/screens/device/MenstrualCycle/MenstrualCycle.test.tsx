/*
 * Shows the cycle screen for three models with the same stored cycle, and checks which cards each
 * one gets and what its limits do to a length when it is saved.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, screen } from '@testing-library/react-native';
import { useMenstrualCycleContext } from '@/container';
import { DEVICE_MODEL } from '@/core/constants/deviceModels';
import { INITIAL_STATE } from '@/stores/watchSettings/menstrualCycle';
import { freshPhone } from '../../../../test/freshPhone';
import { showSignedIn } from '../../../../test/showSignedIn';
import { answered, pass, SECOND } from '../../../../test/time';
import { MenstrualCycle } from './MenstrualCycle';

const Stack = createNativeStackNavigator();
const { KOVA, KOVA_VESK, KOVA_VESK_PIRO } = DEVICE_MODEL;

/**
 * Common to the three models. The 28 comes from INITIAL_STATE, as the stored cycle below does not
 * set it.
 */
const CYCLE = ['Duração da menstruação: 10', 'Duração do ciclo: 28', 'Período mais recente: 03-03'];

beforeEach(freshPhone);

// The last column is the length after saving. The stored 10 fits the range of 1 to 10, but not the
// 3 to 8 of the last model, where saving gives 3.
it.each([
  [
    KOVA,
    [...CYCLE, 'Lembrete do período: 1 dia', 'Lembrete de ovulação: 3 dias', 'Hora do lembrete: 00:05'],
    10,
  ],
  [KOVA_VESK, [...CYCLE, 'Lembrete do período: 1 dia', 'Hora do lembrete: 00:05'], 10],
  [KOVA_VESK_PIRO, CYCLE, 3],
])('asks for what %s uses, within its limits', async (model, cards, savedLength) => {
  const app = await showSignedIn(model, () => useMenstrualCycleContext().actions);
  // An hour of 0 and a minute of 5 show that the time is padded to 00:05.
  const stored = {
    ...INITIAL_STATE,
    enabled: true,
    menstrualPeriodLength: 10,
    lastMenstrualPeriodDay: 3,
    lastMenstrualPeriodMonth: 3,
    reminderOvulation: 3,
    reminderHour: 0,
    reminderMinute: 5,
  };
  await answered(() => app.now().saveMenstrualCycle(stored));
  await app.show(
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="MenstrualCycle" component={MenstrualCycle} />
    </Stack.Navigator>,
  );
  // The cards are named 'label: value', so the pattern passes over buttons without a colon.
  const names = screen.getAllByRole('button', { name: /: / }).map(({ props }) => props.accessibilityLabel);
  expect(names).toEqual(cards);

  // The card still says 10 on each model, because a length outside the limits is shown as stored
  // until its dialog saves another.
  fireEvent.press(screen.getByRole('button', { name: CYCLE[0] }));
  await pass(SECOND);
  fireEvent.press(screen.getByRole('button', { name: 'Salvar' }));
  expect(screen.getByRole('button', { name: `Duração da menstruação: ${savedLength}` })).toBeOnTheScreen();
});
