/*
 * Runs the gallery screen inside a real navigation stack, against a simulated watch and backend.
 * `open` signs in, stores photos and goes to the screen; `openLoaded` also lets the loads finish.
 * The dialogs are replaced by mocks that keep their latest props in `mockDialogs`, so a test reads
 * from there whether one is visible and calls its callbacks in the dialog's stead. Tiles are real
 * but counted, and the remaining checks read headings, labels and messages from the screen.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { controls as backend } from 'simulator/backend/faults';
import { BrevanoToast, hideToast } from 'ui-kit';
import { BrevanoWatchFaceTransferEventStatus as Status } from '@/bridge/codes';
import type { CustomWatchFacePreviewModalProps } from '@/components/updates/CustomWatchFacePreviewModal';
import type { WatchFacePreviewErrorModalProps } from '@/components/updates/WatchFacePreviewErrorModal';
import type { WatchFacePreviewModalProps } from '@/components/updates/WatchFacePreviewModal';
import { useDisplayGalleryContext } from '@/container';
import { WatchFaces } from '@/core/backend/WatchFaces';
import { DEVICE_MODEL, type DeviceModel, SMART_WATCH_SLUG } from '@/core/constants/deviceModels';
import { ErrorModalType } from '@/core/constants/watchFaces';
import { freshPhone } from '../../../../test/freshPhone';
import { navigation, showSignedIn } from '../../../../test/showSignedIn';
import { pass, passInSteps, SECOND } from '../../../../test/time';
import { DisplayGallery } from './DisplayGallery';

const { KOVA, KOVA_GPS, KOVA_VESK, KOVA_VESK_PIRO, TARN } = DEVICE_MODEL;
const { watch } = simulator;
const Stack = createNativeStackNavigator();

/** What each dialog was last told: they are tested on their own. */
const mockDialogs = {} as {
  face: WatchFacePreviewModalProps;
  photo: CustomWatchFacePreviewModalProps;
  error: WatchFacePreviewErrorModalProps;
};
// The mock draws nothing. Jest hoists these factories above the imports and lets them use an outer
// variable only if its name begins with `mock`.
jest.mock('@/components/updates/WatchFacePreviewModal', () => ({
  WatchFacePreviewModal(props: WatchFacePreviewModalProps) {
    mockDialogs.face = props;
  },
}));
jest.mock('@/components/updates/CustomWatchFacePreviewModal', () => ({
  CustomWatchFacePreviewModal(props: CustomWatchFacePreviewModalProps) {
    mockDialogs.photo = props;
  },
}));
jest.mock('@/components/updates/WatchFacePreviewErrorModal', () => ({
  WatchFacePreviewErrorModal(props: WatchFacePreviewErrorModalProps) {
    mockDialogs.error = props;
  },
}));

/**
 * Goes up with each render of a tile, so renders that React skips leave it as it is. A test sets
 * it to 0 before the part it measures.
 */
let mockDrawnTiles = 0;
jest.mock('@/components/updates/WatchFaceTile', () => {
  const { WatchFaceTile } = jest.requireActual('@/components/updates/WatchFaceTile');
  return {
    WatchFaceTile(props: object) {
      mockDrawnTiles += 1;
      // Called as a plain function, so the tile's hooks run inside the counting component. A tile
      // wrapped in `memo` couldn't be called like this.
      return WatchFaceTile(props);
    },
  };
});

// A picture comes at once, without the system's picker.
jest.mock('@/platform/files/pickPicture', () => ({
  pickPicture: async () => 'file:///photo.jpg',
  returnedPicture: async () => undefined,
}));

/**
 * Saves through the backend client, since the mocked editor sends nothing.
 */
const storePhoto = (model: DeviceModel, slotPosition: number) =>
  WatchFaces.saveCustomWatchFace({
    slotPosition,
    slug: String(SMART_WATCH_SLUG[model]),
    timePosition: 'top-left',
    timeColor: '#FFFFFF',
    userImageUrl: 'https://files.orvalen.example/photo.jpg',
    previewImageUrl: 'https://files.orvalen.example/preview.jpg',
  });

/**
 * Returns with the screen just entered, when its loads may still be under way. `Device` lies
 * beneath it in the stack as the screen to go back to.
 */
async function open(model: DeviceModel, photoSlots: number[] = []) {
  const app = await showSignedIn(model, useDisplayGalleryContext);
  await app.show(
    <>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Device">{() => null}</Stack.Screen>
        <Stack.Screen name="DisplayGallery" component={DisplayGallery} />
      </Stack.Navigator>
      <BrevanoToast />
    </>,
  );
  // Comes before the navigation: the gallery loads as it mounts, and a photo stored later would
  // miss that load.
  for (const slot of photoSlots) await storePhoto(model, slot);
  await act(async () => navigation.navigate('DisplayGallery' as never));
  return app;
}

async function openLoaded(model: DeviceModel, photoSlots?: number[]) {
  const app = await open(model, photoSlots);
  await passInSteps(2 * SECOND);
  return app;
}

const isWaiting = () => screen.queryAllByTestId('watch-face-row-skeleton').length > 0;
const headings = () => screen.getAllByRole('heading').map(({ props }) => props.children);
/**
 * The pattern fits both "Foto 2" and "Adicionar foto 1", so the labels tell filled places from
 * empty ones, in the order of the row.
 */
const slots = () =>
  screen.getAllByRole('button', { name: /foto/i }).map(({ props }) => props.accessibilityLabel);
/**
 * Presses the first match when several buttons bear the name.
 */
const press = (name: string | RegExp) =>
  act(async () => void fireEvent.press(screen.getAllByRole('button', { name })[0] as never));

beforeEach(freshPhone);
afterEach(() => act(hideToast));

it.each<[DeviceModel, string[]]>([
  [TARN, ['Personalizados', 'Favoritos', 'Galeria Orvalen', 'Fixos', 'Litoral']],
  [KOVA_VESK_PIRO, ['Personalizados', 'Favoritos', 'Álbum de fotos', 'Galeria Orvalen', 'Fixos', 'Litoral']],
  [KOVA_VESK, ['Personalizados', 'Mostradores do relógio', 'Álbum de fotos', 'Galeria Orvalen', 'Litoral']],
  [KOVA, ['Galeria Orvalen', 'Fixos', 'Litoral']],
])('shows what a %s offers, once it is loaded', async (model, titles) => {
  // Holds the faces back for a second, so that the skeletons can be seen before they give way.
  backend.disturb({ path: '/watch_faces', delay: SECOND });
  await open(model);
  expect(isWaiting()).toBe(true);
  await passInSteps(2 * SECOND);
  expect(isWaiting()).toBe(false);
  // The screen's own title comes first, hence the 1 added to the count. Headings further down are
  // cut off and can't fail the test.
  expect(headings().slice(0, titles.length + 1)).toEqual(['Mostradores', ...titles]);
});

it('says that only the album is missing', async () => {
  // Only the photos are lost: the faces arrive, and the message names the album alone.
  backend.disturb({ path: '/watch_photo', lost: true });
  await openLoaded(KOVA_VESK);
  expect(headings()).toContain('Galeria Orvalen');
  screen.getByText('Não foi possível carregar o álbum de fotos.');
});

it('says when the loads fail, and shows what the store holds', async () => {
  // Both loads have this in their paths, so both fail. One message then tells of the faces, and
  // the album stays hidden because its places aren't known.
  backend.disturb({ path: '/watch_', lost: true, times: 9 });
  await openLoaded(KOVA_VESK);
  expect(isWaiting()).toBe(false);
  expect(screen.getByText('Selecione seus mostradores')).toBeOnTheScreen();
  expect(headings()).not.toContain('Galeria Orvalen');
  expect(headings()).not.toContain('Álbum de fotos');
  screen.getByText('Não foi possível carregar os mostradores.');
});

it('draws no tile again while a face is chosen and sent, and only those of a large gallery that are seen', async () => {
  const faces = Array.from({ length: 50 }, (_, place) => ({
    id: `${place}`,
    orderWatchFace: place,
    preview: 'https://files.orvalen.example/preview.png',
    showApp: true,
  }));
  const section = Array.from({ length: 30 }, (_, place) => ({
    id: `${place}`,
    orderSection: place,
    name: `Seção ${place}`,
    watchFaces: faces,
  }));
  // 30 sections of 50 faces make 1500 tiles, far more than a screen shows.
  jest.spyOn(WatchFaces, 'getGalleryWatchFaces').mockResolvedValue({ section });
  mockDrawnTiles = 0;
  const app = await openLoaded(KOVA_VESK);
  expect(mockDrawnTiles).toBeGreaterThan(10);
  // The list starts with four sections, which alone would mean 200 tiles: staying below 60 takes
  // rows that leave out unseen tiles as well.
  expect(mockDrawnTiles).toBeLessThan(60);

  // From here on the chosen face and the progress change state above the tiles, which must not
  // render again for it.
  mockDrawnTiles = 0;
  await press('Mostrador 1');
  for (const progress of [10, 20, 30])
    await act(async () =>
      DeviceEventEmitter.emit('face-info', { status: Status.STATUS_UPLOAD_SENDING, progress }),
    );
  // Shows that the events did reach the store; without this, a count of zero would prove nothing.
  expect(app.now().data.loadingPercent).toBe(30);
  expect(mockDrawnTiles).toBe(0);
});

describe('the photo album', () => {
  it('puts each photo into its place', async () => {
    await openLoaded(KOVA_VESK, [1]);
    expect(slots()).toEqual(['Adicionar foto 1', 'Foto 2', 'Adicionar foto 3']);
  });

  it.each<[DeviceModel, string]>([
    [KOVA_VESK, 'top-left'],
    [KOVA_VESK_PIRO, 'center'],
  ])('has a picture chosen for an empty place of a %s, and then edited', async (model, timePosition) => {
    await openLoaded(model);
    await press('Adicionar foto 3');
    await passInSteps(SECOND);
    await press('Galeria');
    // 700 and then 100 milliseconds add up to the 800 that pass between picker and editor, so the
    // editor is checked just before and just after.
    await pass(700);
    expect(mockDialogs.photo.isVisible).toBe(false);
    await pass(100);
    expect(mockDialogs.photo).toMatchObject({
      isVisible: true,
      watchFaceData: {
        slotPosition: 2,
        slug: SMART_WATCH_SLUG[model],
        timePosition,
        timeColor: '#FFFFFF',
        userImageUrl: 'file:///photo.jpg',
      },
    });
    // Does what the real editor would have done before closing. `closeCallback(true)` then loads
    // the album again, which finds the photo in slot 2.
    await storePhoto(model, 2);
    await act(async () => mockDialogs.photo.closeCallback(true));
    await passInSteps(SECOND);
    expect(mockDialogs.photo.isVisible).toBe(false);
    expect(slots()[2]).toBe('Foto 3');
  });

  it('says what became of a deletion, and lets no second one begin meanwhile', async () => {
    await openLoaded(KOVA_VESK, [0]);
    const deleteFirst = async () => {
      await press('Foto 1');
      // The deletion isn't awaited, so that the state during it can be checked: the editor is
      // closed already, and a skeleton stands in the album's place.
      await act(async () => void mockDialogs.photo.onDelete());
      expect(mockDialogs.photo.isVisible).toBe(false);
      expect(isWaiting()).toBe(true);
      await passInSteps(3 * SECOND);
    };
    backend.disturb({ path: '/watch_photo', status: 500 });
    await deleteFirst();
    expect(screen.getByText('Falha ao excluir mostrador.')).toBeOnTheScreen();
    // The photo is still there after the failure, so the second round can press the same tile.
    expect(slots()[0]).toBe('Foto 1');
    backend.disturb({ path: '/watch_photo', delay: SECOND });
    await deleteFirst();
    expect(screen.getByText('Mostrador excluído com sucesso.')).toBeOnTheScreen();
    expect(slots()[0]).toBe('Adicionar foto 1');
  });
});

it('leaves after an error only when the watch is gone', async () => {
  await openLoaded(KOVA_VESK);
  const fail = () =>
    act(async () => mockDialogs.face.setErrorModalType(ErrorModalType.FAILED_DISPLAY_UPDATE));
  const close = () => act(async () => mockDialogs.error.closeCallback());
  await fail();
  expect(mockDialogs.error.isVisible).toBe(true);
  await close();
  expect(mockDialogs.error.isVisible).toBe(false);
  expect(navigation.getCurrentRoute()?.name).toBe('DisplayGallery');

  await fail();
  // The link is looked at when the dialog closes, not when the error comes up. The same failure
  // now leads back to `Device`.
  await act(async () => watch.dropConnection());
  await close();
  expect(navigation.getCurrentRoute()?.name).toBe('Device');
});

it('follows another watch, for which no face of the last one stays chosen', async () => {
  await openLoaded(KOVA_VESK);
  await press('Mostrador 1');
  expect(mockDialogs.face.isVisible).toBe(true);
  // The model is the `key` of `FacesOfWatch`, so another one mounts it anew and the chosen face
  // goes with the old state.
  await act(() => watch.pair(KOVA_GPS));
  // The loading flag isn't raised again for a second model, so no skeletons return.
  expect(isWaiting()).toBe(false);
  await passInSteps(2 * SECOND);
  expect(mockDialogs.face.isVisible).toBe(false);
  expect(headings()).toContain('Fixos');
});
