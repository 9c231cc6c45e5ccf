/*
 * Shows the map layout by itself, without the screen around it, and checks its value panel, the
 * switch between speedometer and map, the GPS signal and the warning about the location
 * permission. `open` signs in with a watch model and mounts the layout; the rest is driven by
 * presses, passing time and stubbed answers of the phone.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { ACTIVITY_NAME } from '@/core/constants/activities';
import { DEVICE_MODEL, type DeviceModel } from '@/core/constants/deviceModels';
import * as position from '@/platform/permissions/currentPosition';
import { PermissionResult } from '@/platform/permissions/permissionResult';
import { Permission } from '@/watch/PermissionChecks';
import { freshPhone } from '../../../../test/freshPhone';
import { showSignedIn } from '../../../../test/showSignedIn';
import { pass, SECOND } from '../../../../test/time';
import { ActivityWithMap } from './ActivityWithMap';

const { KOVA, TARN } = DEVICE_MODEL;
const { RUNNING, HIKING, BIKE } = ACTIVITY_NAME;

/**
 * Only a ride gets the speedometer, as in `ActivityAction`. No exercise is started, so the tests
 * look at captions and controls, not at live values.
 */
async function open(name: string, model: DeviceModel = KOVA) {
  const app = await showSignedIn(model, () => undefined);
  await app.show(
    <ActivityWithMap
      activityTypeName={name}
      activityWithSpeedometer={name === BIKE}
      stopAndSaveData={() => {}}
    />,
  );
}

/** The captions of the values, from the top. */
const values = (hidden: boolean) =>
  screen
    .getAllByTestId('brevano-activity-info', { includeHiddenElements: hidden })
    .map((cell) => within(cell).getAllByText(/./, { includeHiddenElements: hidden }).at(-1)?.props.children);

/**
 * The asynchronous `act` lets promises settle that the press has set off.
 */
const press = (name: string) => act(async () => fireEvent.press(screen.getByRole('button', { name })));

beforeEach(freshPhone);

// The hike on this model has no distance, so its first metric moves up beside the time. That
// covers the other branch of `first` in `ValuePanel`.
it.each([
  {
    name: RUNNING,
    model: KOVA,
    first: 'Distância',
    others: ['Calorias ativas', 'Batimentos', 'Passos', 'Tamanho do passo', 'Ritmo médio'],
  },
  {
    name: HIKING,
    model: TARN,
    first: 'Calorias ativas',
    others: ['Batimentos', 'Tamanho do passo', 'Passos'],
  },
])('shows two values of $name on a $model, and all when unfolded', async ({ name, model, first, others }) => {
  await open(name, model);
  // Folded values are still mounted, but hidden, and so left out by this query.
  expect(values(false)).toEqual(['Tempo', first]);
  await press('Mais informações');
  expect(values(false)).toEqual(['Tempo', first, ...others]);
});

it('switches a ride between its speedometer and its map', async () => {
  await open(BIKE);
  // The map is mounted here too; it is not found because it is kept out of reach while the
  // speedometer shows.
  expect(screen.queryByLabelText('Mapa')).toBeNull();
  await press('Mostrar mapa');
  expect(screen.getByLabelText('Mapa')).toBeOnTheScreen();
  expect(screen.queryByText('km/h')).toBeNull();
  await press('Voltar ao velocímetro');
  expect(screen.getByText('km/h')).toBeOnTheScreen();
});

it('tells every ten seconds how good the GPS signal is', async () => {
  // Without a position at first, each name below must come from the answer set in its own round.
  const answer = jest.spyOn(position, 'currentPosition').mockRejectedValue(new Error('no position'));
  await open(RUNNING);
  // Each accuracy still earns the name beside it: 100 is weak, and 100.5 further down is already
  // no signal.
  for (const [accuracy, name] of [
    [20, 'forte'],
    [50, 'médio'],
    [100, 'fraco'],
  ] as const) {
    answer.mockResolvedValue({ latitude: 0, longitude: 0, accuracy });
    await pass(10 * SECOND);
    expect(screen.getByRole('img', { name: `Sinal de GPS ${name}` })).toBeOnTheScreen();
  }
  answer.mockResolvedValue({ latitude: 0, longitude: 0, accuracy: 100.5 });
  await pass(10 * SECOND);
  expect(screen.getByRole('img', { name: 'Sem sinal de GPS' })).toBeOnTheScreen();
});

it('warns of gaps in the route until the user comes back with the permission', async () => {
  // More than one component may listen to the app's state, so all listeners are kept and told of
  // each change.
  const listeners: ((state: AppStateStatus) => void)[] = [];
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    listeners.push(listener);
    return { remove: () => {} };
  });
  const becomes = (state: AppStateStatus) =>
    act(async () => {
      for (const listener of listeners) listener(state);
    });
  const check = jest.spyOn(Permission, 'checkBackgroundLocation').mockResolvedValue(PermissionResult.DENIED);
  await open(RUNNING);
  await becomes('active');
  const warning = 'Toque para verificar a permissão de localização';
  await press(warning);
  expect(screen.getByText('Permitir localização em segundo plano')).toBeOnTheScreen();

  check.mockResolvedValue(PermissionResult.GRANTED);
  await becomes('background');
  // Leaving the app asks for nothing, so the old answer stands although the permission has been
  // granted by now.
  expect(screen.getByText(warning)).toBeOnTheScreen();
  // Coming back asks again, and the new answer takes the warning away.
  await becomes('active');
  expect(screen.queryByText(warning)).toBeNull();
});
