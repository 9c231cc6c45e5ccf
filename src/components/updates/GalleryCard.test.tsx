import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { controls as backend } from 'simulator/backend/faults';
import { BrevanoToast, hideToast } from 'ui-kit';
import { BrevanoCore } from '@/bridge/BrevanoCore';
import { useDisplayGalleryContext, useUserSettingsContext, useWatchInfoContext } from '@/container';
import { WatchFaces } from '@/core/backend/WatchFaces';
import { DEVICE_MODEL, type DeviceModel } from '@/core/constants/deviceModels';
import { freshPhone } from '../../../test/freshPhone';
import { navigation, showSignedIn } from '../../../test/showSignedIn';
import { answered, passInSteps, SECOND } from '../../../test/time';
import { FavoriteDisplays } from './FavoriteDisplays';
import { IntoDeviceDisplays } from './IntoDeviceDisplays';

const { KOVA_VESK, TARN } = DEVICE_MODEL;
const { watch } = globalThis.simulator;
const Stack = createNativeStackNavigator();

/** Each with the card that home and device tab show for the model. */
async function start(model: DeviceModel) {
  const { now, show } = await showSignedIn(model, () => ({
    gallery: useDisplayGalleryContext(),
    settings: useUserSettingsContext(),
    isSyncOngoingRef: useWatchInfoContext(({ data }) => data.isSyncOngoingRef),
  }));
  return {
    now,
    async showCard() {
      await show(
        <>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name="MainTab" component={model === TARN ? FavoriteDisplays : IntoDeviceDisplays} />
            <Stack.Screen name="DeviceStack">{() => null}</Stack.Screen>
          </Stack.Navigator>
          <BrevanoToast />
        </>,
      );
      await passInSteps(SECOND);
    },
  };
}

async function startWithFavorites(ids: string[]) {
  const app = await start(TARN);
  const { actions } = app.now().settings;
  await answered(() => actions.setFavoriteWfListInUserSettings(ids, 'otarn'));
  await app.showCard();
  return {
    ...app.now().gallery.actions,
    async saved() {
      const { favorite_wf_list } = (await answered(actions.getUserSettings)) ?? {};
      return (favorite_wf_list as { otarn: string[] }).otarn;
    },
  };
}

const tiles = () => screen.queryAllByRole('button', { name: /^Mostrador \d/ });
const isWaiting = () => screen.queryByTestId('watch-face-row-skeleton') !== null;
const shows = (text: string) => screen.queryByText(text) !== null;

async function happens(event: () => unknown, milliseconds = SECOND) {
  await act(async () => void event());
  await passInSteps(milliseconds);
}

const press = (text: string) => happens(() => fireEvent.press(screen.getByText(text)));
const choose = (place: number) => happens(() => fireEvent.press(tiles()[place - 1] ?? screen.root));

beforeEach(freshPhone);
afterEach(() => act(hideToast));

describe('the card', () => {
  it.each([
    { model: KOVA_VESK, faces: 4, loads: 1 },
    { model: TARN, faces: 0, loads: 2 },
  ])(
    'waits for a $model, and loads again when it knows of no faces there',
    async ({ model, faces, loads }) => {
      const load = jest.spyOn(WatchFaces, 'getGalleryWatchFaces').mockClear();
      const { showCard } = await start(model);
      await happens(watch.dropConnection);
      await showCard();
      expect([isWaiting(), load.mock.calls.length]).toEqual([true, 0]);
      await happens(watch.restoreConnection, 10 * SECOND);
      expect([isWaiting(), tiles().length, load.mock.calls.length]).toEqual([false, faces, 1]);
      await happens(watch.dropConnection);
      await happens(watch.restoreConnection, 10 * SECOND);
      expect([isWaiting(), load.mock.calls.length]).toEqual([false, loads]);
    },
  );

  it.each([
    { failure: 'the watch is lost', happening: watch.dropConnection, after: 0 },
    { failure: 'the gallery does not come', happening: () => {}, after: 3 * SECOND },
  ])('shows what is known when $failure', async ({ happening, after }) => {
    const { showCard } = await start(KOVA_VESK);
    backend.disturb({ path: '/watch_faces', delay: 3 * SECOND, status: 500 });
    await showCard();
    expect(isWaiting()).toBe(true);
    await happens(happening, after);
    expect([isWaiting(), shows('Selecione seus mostradores')]).toEqual([false, true]);
  });

  it.each([
    { when: 'the watch is there', opened: 'DeviceStack', says: [] },
    {
      when: 'a sync runs',
      isSyncing: true,
      opened: 'MainTab',
      says: [expect.stringMatching('^Sincronizando')],
    },
    { when: 'the watch is away', isAway: true, opened: 'MainTab', says: [] },
  ])('leads to $opened when $when', async ({ isSyncing = false, isAway, opened, says }) => {
    const toast = jest.spyOn(BrevanoCore, 'showToast').mockImplementation().mockClear();
    const { now, showCard } = await start(KOVA_VESK);
    await showCard();
    if (isAway) await happens(watch.dropConnection);
    now().isSyncOngoingRef.current = isSyncing;
    await choose(1);
    expect(shows('Pré-visualização')).toBe(!isAway);
    if (!isAway) await happens(() => fireEvent.press(screen.getByRole('button', { name: 'Fechar' })));
    await press('Mostradores do relógio');
    expect(navigation.getCurrentRoute()?.name).toBe(opened);
    expect(toast.mock.calls.map(([{ message }]) => message)).toEqual(says);
  });
});

describe('the dialog of a face', () => {
  it.each([
    { outcome: 'Enviado com sucesso!', isSilent: false },
    { outcome: 'Erro ao enviar mostrador', isSilent: true },
  ])('has the watch show a face that it holds: $outcome', async ({ outcome, isSilent }) => {
    const { showCard } = await start(KOVA_VESK);
    await showCard();
    await choose(2);
    watch.staySilent(isSilent);
    await press('Usar mostrador');
    expect(shows('Pré-visualização')).toBe(false);
    if (isSilent) await passInSteps(5 * SECOND);
    expect(shows(outcome)).toBe(true);
  });

  it('chooses what is built into a Tarn by its name, and sends the others', async () => {
    const select = jest.spyOn(BrevanoCore, 'setWatchFaceByName');
    const send = jest.spyOn(BrevanoCore, 'changeWatchFace');
    await startWithFavorites(['2', '101']);
    await choose(1);
    await press('Enviar para o relógio');
    expect(select.mock.calls).toEqual([['cw2']]);
    expect(send).not.toHaveBeenCalled();
    await happens(() => watch.setBattery(5));
    await choose(2);
    await press('Enviar para o relógio');
    expect(send).toHaveBeenCalledTimes(1);
    await passInSteps(3 * SECOND);
    expect(shows('Não conseguimos enviar o mostrador para o relógio')).toBe(true);
  });

  it('marks and unmarks favourites, ten at most', async () => {
    const ids = ['1', '2', '3', '4', '101', '102', '103', '104', '105', '201'];
    const app = await startWithFavorites(ids);
    await choose(1);
    await press('Favorito');
    expect(await app.saved()).toEqual(ids.slice(1));
    await press('Favoritar');
    expect(await app.saved()).toEqual([...ids.slice(1), '1']);

    await press('Favorito');
    await act(async () => app.addFavoriteDisplay({ watchFace: { id: '202' } as never, isFixed: false }));
    const before = await app.saved();
    await press('Favoritar');
    expect(shows('Limite de mostradores atingido')).toBe(true);
    expect([shows('Pré-visualização'), await app.saved()]).toEqual([false, before]);
    await press('Entendi');
    expect(shows('Limite de mostradores atingido')).toBe(false);
  });

  it('takes back a favourite that the backend refuses, and says so', async () => {
    const app = await startWithFavorites(['102', '101']);
    const before = await app.saved();
    await choose(1);
    backend.disturb({ path: '/user/settings', status: 500 });
    await press('Favorito');
    expect([shows('Favorito'), shows('Serviço indisponível no momento.')]).toEqual([true, true]);
    expect(await app.saved()).toEqual(before);
  });
});
