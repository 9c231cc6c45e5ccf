import { act, renderHook } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { deviceConnectStates } from '@/bridge/codes';
import { DEVICE_MODEL, DEVICE_MODELS } from '@/core/constants/deviceModels';
import { PairingStoreProvider, usePairingContext } from '@/watch/pairing';
import { Smartwatch } from '@/watch/Smartwatch';
import { ACTIVITY_BY_PROVIDER } from './activityLists';
import { getActivitiesWithMap } from './getActivitiesWithMap';
import { useAppExerciseList } from './useAppExerciseList';

it('lists by name what the phone can start on the paired watch', async () => {
  jest.spyOn(Smartwatch, 'pairDevice').mockReturnValue();
  jest.spyOn(console, 'log').mockImplementation();
  const { result } = renderHook(() => ({ list: useAppExerciseList(), ...usePairingContext() }), {
    wrapper: PairingStoreProvider,
  });
  const names = () => result.current.list?.map(({ NAME }) => NAME).join(', ');
  expect(names()).toBe('Bike, Corrida');
  await act(async () => result.current.actions.pairDevice('D4:3B:0A:51:10:01', DEVICE_MODEL.TARN));
  await act(async () =>
    DeviceEventEmitter.emit('connect-state-changed', { state: deviceConnectStates.connected }),
  );
  expect(names()).toBe(
    'Academia, Basquete, Beach Tênis, Bike, Caminhada, Corrida, Cross Training, Dança, Elíptico, Esteira, Futebol, Futevôlei, Outros, Pilates, Remada, Simulador de escada, Spinning, Tênis, Trilha, Vôlei, Yoga',
  );
});

it('has a card picture for every exercise, and one for the quick button but for a single one', () => {
  const lists = Object.entries(ACTIVITY_BY_PROVIDER);
  const without = (picture: 'ICON' | 'QUICK_ACTIVITY_ICON') =>
    lists.flatMap(([model, list]) =>
      (list ?? []).filter((entry) => !entry[picture]).map(({ NAME }) => `${NAME} on ${model}`),
    );
  expect(without('ICON')).toEqual([]);
  expect(without('QUICK_ACTIVITY_ICON')).toEqual([`Corrida on ${DEVICE_MODEL.SELA_GPS}`]);
});

it('promises GPS only on cards of exercises that have a route', () => {
  const promises = DEVICE_MODELS.flatMap((model) =>
    ACTIVITY_BY_PROVIDER[model]
      .filter(({ ICON }) => JSON.stringify(ICON).includes('Gps'))
      .map(({ NAME }) => ({ model, name: NAME, hasRoute: getActivitiesWithMap(model).includes(NAME) })),
  );
  expect(promises).not.toEqual([]);
  expect(promises.filter(({ hasRoute }) => !hasRoute)).toEqual([]);
});
