/*
 * Drives the speedometer settings through a small navigator against a simulated backend, and
 * checks the ordering of withValue by a table. The screen tests first store a list, then press by
 * accessible name and compare what is shown with what the backend holds. Time is moved on by
 * helpers after each step, because reading, saving and toasts need it.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { controls as backend } from 'simulator/backend/faults';
import { BrevanoToast, hideToast } from 'ui-kit';
import { useUserSettingsContext } from '@/container';
import { WatchSettings } from '@/core/backend/WatchSettings';
import { DEVICE_MODEL } from '@/core/constants/deviceModels';
import { freshPhone } from '../../../../test/freshPhone';
import { navigation, showSignedIn } from '../../../../test/showSignedIn';
import { pass, passInSteps, SECOND } from '../../../../test/time';
import { withValue } from './defaultData';
import { SettingSpeedometer } from './SettingSpeedometer';

const Stack = createNativeStackNavigator();

/**
 * The list is stored before anything is rendered, so the editor's first read finds it. The empty
 * Goals screen comes first in the stack and gives the settings something to go back to. The toast
 * is mounted beside the navigator so that messages can be found. The caller has to call the
 * returned close.
 */
async function startBeforeSettings(saved: string[]) {
  const { show, close } = await showSignedIn(DEVICE_MODEL.KOVA_VESK_GPS, useUserSettingsContext);
  await act(() => WatchSettings.patchSpeedometer(saved));
  await show(
    <>
      <Stack.Navigator>
        <Stack.Screen name="Goals">{() => null}</Stack.Screen>
        <Stack.Screen name="SettingSpeedometer" component={SettingSpeedometer} />
      </Stack.Navigator>
      <BrevanoToast />
    </>,
  );
  return close;
}

async function open() {
  await act(async () => navigation.navigate('SettingSpeedometer'));
  await passInSteps(SECOND);
}

async function press(role: 'button' | 'radio', name: string) {
  await act(async () => fireEvent.press(screen.getAllByRole(role, { name }).at(0) as ReactTestInstance));
  await passInSteps(SECOND);
}

async function add(value: string) {
  await press('button', 'Adicionar informação');
  await press('radio', value);
  await press('button', 'Salvar');
}

const isOpen = () => navigation.getCurrentRoute()?.name === 'SettingSpeedometer';
/**
 * 'Remover ' has 8 characters, so the label 'Remover Distância' leaves 'Distância'.
 */
const shown = () =>
  screen.queryAllByRole('button', { name: /^Remover/ }).map((mark) => mark.props.accessibilityLabel.slice(8));
const onBackend = async () => (await WatchSettings.getSpeedometer()).speedometer;

beforeEach(freshPhone);
afterEach(async () => {
  act(hideToast);
  await pass();
  jest.useRealTimers();
});

// In two columns an odd index is the right one. In the third row the pace stands at index 1 once
// 'elevation' is appended; it is taken out and put before the last value, which brings it to index
// 2.
it.each([
  [['bpm'], 'average_pace', ['average_pace', 'bpm']],
  [['bpm', 'distance', 'calories'], 'average_pace', ['bpm', 'distance', 'average_pace', 'calories']],
  [['bpm', 'average_pace', 'calories'], 'elevation', ['bpm', 'calories', 'average_pace', 'elevation']],
  [['bpm', 'average_pace'], 'calories', ['bpm', 'average_pace', 'calories']],
  [['average_pace', 'bpm'], 'calories', ['average_pace', 'bpm', 'calories']],
])('keeps the pace out of the right column: %j and %s', (chosen, added, expected) => {
  expect(withValue(chosen, added)).toEqual(expected);
});

it('saves what was added and removed, and has it at hand for who comes back at once', async () => {
  const close = await startBeforeSettings(['bpm', 'distance', 'steps']);
  await open();
  // 'steps' is stored but isn't in defaultData, so editableOf leaves it out.
  expect(shown()).toEqual(['Batimentos', 'Distância']);
  await press('button', 'Adicionar informação');
  expect(screen.getByRole('radio', { name: 'Distância' })).toBeDisabled();
  await press('button', 'Fechar');
  await add('Calorias');
  await act(async () => {
    fireEvent.press(screen.getByRole('button', { name: 'Remover Batimentos' }));
  });
  // The second tap of an impatient finger.
  await act(async () => {
    fireEvent.press(screen.getByRole('button', { name: 'Remover Distância' }));
  });
  // No time is passed between the two presses, so the second falls within the 300 ms of DOUBLE_TAP
  // and Distância, now at place 0, stays.
  expect(shown()).toEqual(['Distância', 'Calorias']);
  await press('button', 'Voltar');
  expect(isOpen()).toBe(false);
  // The change isn't saved yet. Opening the screen again calls endUndoOffer before reading, which
  // starts the save, so the backend has the new list below.
  expect(await onBackend()).toEqual(['bpm', 'distance', 'steps']);
  await open();
  expect(shown()).toEqual(['Distância', 'Calorias']);
  expect(await onBackend()).toEqual(['distance', 'calories']);
  close();
});

it('leaves the saved list as it is when the backend fails, and says so', async () => {
  const close = await startBeforeSettings(['bpm', 'distance']);
  backend.disturb({ path: '/user/speedometer', status: 500 });
  await open();
  expect(isOpen()).toBe(false);
  screen.getByText('Não foi possível carregar a configuração.');

  await open();
  await add('Calorias');
  // Set only now, so that it meets the save and not the read of the second opening.
  backend.disturb({ path: '/user/speedometer', status: 500 });
  await press('button', 'Voltar');
  await passInSteps(3 * SECOND);
  screen.getByText('Não foi possível salvar. Tente novamente.');
  await open();
  expect(shown()).toEqual(['Batimentos', 'Distância']);
  expect(await onBackend()).toEqual(['bpm', 'distance']);
  close();
});
