import { act } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { controls as backend } from 'simulator/backend/faults';
import { BrevanoCore } from '@/bridge/BrevanoCore';
import { BrevanoWatchFaceTransferEventStatus as Status } from '@/bridge/codes';
import { useDisplayGalleryContext, usePairingContext } from '@/container';
import { AWS } from '@/core/backend/AWS';
import { WatchFaces } from '@/core/backend/WatchFaces';
import { DEVICE_MODEL, type DeviceModel, SMART_WATCH_SLUG } from '@/core/constants/deviceModels';
import { Storage } from '@/core/storage';
import { freshPhone } from '../../test/freshPhone';
import { startSignedIn } from '../../test/startSignedIn';
import { answered, pass, passUntil, SECOND } from '../../test/time';
import { facesOf, type WatchFace } from './displayGallery/faces';
import { useUserSettingsContext } from './userSettings';

const { KOVA_GPS, KOVA_VESK, KOVA_VESK_GPS, KOVA_VESK_PIRO, TARN } = DEVICE_MODEL;
const { watch } = globalThis.simulator;
const MINUTE = 60 * SECOND;

async function start(model: DeviceModel) {
  const app = await startSignedIn(model, () => ({
    gallery: useDisplayGalleryContext(),
    pairing: usePairingContext().data,
    settings: useUserSettingsContext(),
  }));
  const { gallery, settings } = app.now();
  const data = () => app.now().gallery.data;
  return {
    ...app,
    ...gallery.actions,
    data,
    settings: settings.actions,
    face: (id: string) => facesOf(data().apiWatchFaces).find((face) => face.id === id) as WatchFace,
    favorites: () => data().favoriteDisplaysData.map(({ watchFace }) => watchFace.id),
    /** As the dialog of a face does it. */
    async saveFavorites(ids: string[]) {
      await answered(() =>
        settings.actions.setFavoriteWfListInUserSettings(ids, SMART_WATCH_SLUG[model] ?? undefined),
      );
    },
    async sync() {
      const document = await answered(settings.actions.getUserSettings);
      await answered(() => gallery.actions.setFavoriteDisplayFromUserSettings(document));
    },
  };
}

type App = Awaited<ReturnType<typeof start>>;

const favor = (app: App, id: string) =>
  act(async () => app.addFavoriteDisplay({ watchFace: app.face(id), isFixed: app.face(id).isFixed }));

beforeEach(freshPhone);

describe('a face of the gallery', () => {
  const FACE = { id: '104', name: 'cw104', image: 'https://files.orvalen.example/104.bin' } as WatchFace;

  it('comes to the watch, is found there, and leaves it', async () => {
    const app = await start(KOVA_VESK_GPS);
    await answered(app.loadGalleryDisplays);
    expect(app.data().apiWatchFacesOnWatch.map(({ name }) => name)).toEqual(['cw1', 'cw2', 'cw3', 'cw4']);
    expect(app.face('104')).toMatchObject({ isOnWatch: false });

    await act(async () => void app.setGalleryWatchFace(app.face('104')));
    expect(app.data()).toMatchObject({ loadingStatus: Status.STATUS_UPLOAD_START, loadingPercent: 0 });
    await pass(SECOND);
    expect(app.data().loadingStatus).toBe(Status.STATUS_UPLOAD_DOWNLOADING_FILE);
    await pass(3 * SECOND);
    expect(app.data().loadingStatus).toBe(Status.STATUS_UPLOAD_SENDING);
    await pass(3 * SECOND);
    expect(app.data()).toMatchObject({ loadingStatus: Status.STATUS_UPLOAD_SUCCESS, loadingComplete: true });
    await pass(1500);
    expect(app.data()).toMatchObject({ loadingStatus: null, loadingComplete: false });

    await answered(app.reloadGalleryDisplays);
    expect(app.face('104')).toMatchObject({ isOnWatch: true, canBeDeleted: true });
    expect(app.data().apiWatchFacesOnWatch.at(-1)).toMatchObject({ id: '104', orderWatchFace: '4' });
    await answered(() => app.deleteWatchFaceByName('cw104'));
    await answered(app.reloadGalleryDisplays);
    expect(app.face('104')).toMatchObject({ isOnWatch: false, canBeDeleted: false });
  });

  it.each<[string, DeviceModel, () => unknown, number]>([
    ['without a connected watch', TARN, () => watch.dropConnection(), 0],
    ['when the watch fails to make room', KOVA_GPS, () => watch.staySilent(), 5 * SECOND],
    [
      'when nothing is heard for two minutes',
      TARN,
      () => jest.spyOn(BrevanoCore, 'changeWatchFace').mockImplementation(),
      2 * MINUTE,
    ],
  ])('fails %s', async (_, model, goWrong, after) => {
    const app = await start(model);
    await act(async () => void goWrong());
    await act(async () => void app.setGalleryWatchFace(FACE));
    if (after) {
      await pass(after - 1);
      expect(app.data().loadingComplete).toBe(false);
      await pass(SECOND / 4);
    }
    expect(app.data()).toMatchObject({
      loadingStatus: Status.STATUS_UPLOAD_GENERIC_ERROR,
      loadingComplete: true,
    });
    await pass(SECOND / 2);
    expect(app.data().loadingStatus).toBeNull();
  });

  it('leaves no status behind when the connection is lost', async () => {
    const app = await start(TARN);
    await act(async () => void app.setGalleryWatchFace(FACE));
    await pass(SECOND);
    await act(async () => watch.dropConnection());
    expect(app.data()).toMatchObject({ loadingStatus: null, loadingComplete: false });
  });

  it('is told as sent only when it has arrived, though the last one goes on after a short loss', async () => {
    const app = await start(KOVA_VESK_GPS);
    const files = async () => (await answered(BrevanoCore.getListWatchFace))?.fileNameList;
    await act(async () => void app.setGalleryWatchFace(FACE));
    await act(async () => watch.dropConnection());
    await act(async () => watch.restoreConnection());
    await passUntil(() => app.now().pairing.pairState === 'CONNECTED');
    await act(async () => void app.setGalleryWatchFace({ ...FACE, id: '105', name: 'cw105' }));
    await passUntil(() => app.data().loadingComplete);
    expect(app.data().loadingStatus).toBe(Status.STATUS_UPLOAD_SUCCESS);
    expect(await files()).toEqual(expect.arrayContaining(['cw104', 'cw105']));
  });

  it('reaches the watch whether its download is counted or not, and stops the timers of the last one', async () => {
    const app = await start(TARN);
    const report = (status: Status, progress?: number) =>
      act(async () => DeviceEventEmitter.emit('face-info', { status, progress }));
    jest.spyOn(BrevanoCore, 'changeWatchFace').mockImplementation();
    await report(Status.STATUS_UPLOAD_SUCCESS);
    backend.disturb({ path: '/watch_faces/download_count', status: 500 });
    await act(async () => void app.setGalleryWatchFace(FACE));
    await pass(2 * SECOND);
    expect(app.data()).toMatchObject({ loadingStatus: Status.STATUS_UPLOAD_START, loadingComplete: false });
    await report(Status.STATUS_UPLOAD_SENDING, 150);
    expect(app.data().loadingPercent).toBe(100);
    await report(Status.STATUS_UPLOAD_SENDING);
    expect(app.data().loadingPercent).toBe(0);
  });

  it.each<[DeviceModel, string[], Partial<WatchFace>, 'selects' | 'sends', string]>([
    [KOVA_VESK, ['cw4', '104', 'custom_4'], { id: '4', name: 'Onda' }, 'sends', '4'],
    [KOVA_VESK, ['104', '4'], { id: '4', name: 'Onda' }, 'selects', '4'],
    [KOVA_VESK, ['cw1', 'cw104'], { id: '104', name: 'cw104' }, 'selects', 'cw104'],
    [KOVA_VESK, ['104'], { id: '4', name: 'cw4' }, 'sends', 'cw4'],
    [KOVA_GPS, ['local_1'], { id: '4', name: 'cw4' }, 'sends', 'watch'],
    [KOVA_VESK_PIRO, [], { id: '4', name: '' }, 'sends', 'watch'],
  ])('given a %s with %j: %j', async (model, fileNameList, face, outcome, fileName) => {
    const app = await start(model);
    jest.spyOn(BrevanoCore, 'getListWatchFace').mockResolvedValue({ fileNameList });
    const calls = {
      selects: jest.spyOn(BrevanoCore, 'setWatchFaceByName'),
      sends: jest.spyOn(BrevanoCore, 'changeWatchFace'),
    };
    await answered(() => app.setGalleryWatchFace({ ...FACE, ...face }));
    expect(calls.selects.mock.calls).toEqual(outcome === 'selects' ? [[fileName]] : []);
    expect(calls.sends.mock.calls).toEqual(outcome === 'sends' ? [[{ imageUrl: FACE.image, fileName }]] : []);
  });

  it('takes the place of the last one on a watch that keeps one', async () => {
    const app = await start(KOVA_GPS);
    const files = async () => (await answered(BrevanoCore.getListWatchFace))?.fileNameList;
    for (const id of ['104', '105']) {
      await act(async () => void app.setGalleryWatchFace({ ...FACE, id }));
      await pass(10 * SECOND);
      expect(await files()).toEqual(['local_1', 'local_2', 'local_3', 'watch']);
    }
    await answered(app.loadGalleryDisplays);
    expect(app.data().apiWatchFacesOnWatch.map(({ id }) => id)).toEqual(['1', '2', '3']);
  });
});

describe('a photo face', () => {
  const PHOTO = {
    slotPosition: 1,
    slug: 'kovaveskgps',
    timePosition: 'top-left',
    timeColor: '#FFFFFF',
    userImageUrl: 'file:///photo.jpg',
    previewImageUrl: 'https://files.orvalen.example/preview.png',
  };
  const ADDRESS = 'https://files.orvalen.example/42-1';

  it('is uploaded, kept and sent, and goes from backend and watch', async () => {
    const app = await start(KOVA_VESK_GPS);
    const upload = jest.spyOn(AWS, 'sendOrUpdateFileToS3').mockResolvedValue(ADDRESS);
    await answered(() => app.handleSyncCustomWatchFace(PHOTO, '42'), 10 * SECOND);
    const file = { uri: PHOTO.userImageUrl, name: '42-1-kovaveskgps', type: 'image/jpeg' };
    expect(upload.mock.calls).toEqual([[file, 'custom_watch_faces', undefined, false]]);
    await answered(app.loadCustomWatchFacesFromApi);
    const kept = { ...PHOTO, userImageUrl: expect.stringMatching(`^${ADDRESS}\\?v=\\d+$`) };
    expect(app.data().customWatchFaceList).toEqual([kept]);
    const files = async () => (await answered(BrevanoCore.getListWatchFace))?.fileNameList;
    expect(await files()).toContain('custom_1');

    const save = jest.spyOn(WatchFaces, 'saveCustomWatchFace');
    const send = jest.spyOn(BrevanoCore, 'changeWatchPhotoV2');
    const [stored] = app.data().customWatchFaceList;
    await answered(() => app.handleSyncCustomWatchFace(stored ?? PHOTO, '42'), 10 * SECOND);
    expect(send).toHaveBeenCalledWith(stored);
    expect([upload, save].map(({ mock }) => mock.calls.length)).toEqual([1, 0]);

    await answered(() => app.handleDeleteCustomWatchFace(1));
    expect(app.data().customWatchFaceList).toEqual([]);
    expect(await files()).not.toContain('custom_1');
    await answered(app.loadCustomWatchFacesFromApi);
    expect(app.data().customWatchFaceList).toEqual([]);
  });

  it.each([
    ['the backend fails', { status: 500 }, false],
    ['the answer gets lost', { answerLost: true }, false],
    ['the backend fails, also after a restart', { status: 500 }, true],
  ])('goes alone with a second try where %s', async (_, fault, restarts) => {
    let app = await start(KOVA_VESK_GPS);
    const photos = [0, 1, 2].map((slotPosition) => ({ ...PHOTO, slotPosition, userImageUrl: ADDRESS }));
    for (const photo of photos) {
      await answered(() => WatchFaces.saveCustomWatchFace(photo));
      await answered(() => app.handleSyncCustomWatchFace(photo, '42'), 10 * SECOND);
    }
    await answered(app.loadCustomWatchFacesFromApi);
    const photosOnWatch = async () =>
      (await answered(BrevanoCore.getListWatchFace))?.fileNameList.filter((name) => name.includes('custom'));
    expect(await photosOnWatch()).toHaveLength(3);

    for (const slot of [0, 1]) {
      backend.disturb({ path: '/watch_photo', method: 'DELETE', ...fault });
      await expect(answered(() => app.handleDeleteCustomWatchFace(slot))).rejects.toBeDefined();
    }
    if (restarts) {
      app.close();
      app = await start(KOVA_VESK_GPS);
      await answered(app.loadCustomWatchFacesFromApi);
    }
    for (const slot of [0, 1]) await answered(() => app.handleDeleteCustomWatchFace(slot));
    expect(await photosOnWatch()).toHaveLength(1);
    expect(app.data().customWatchFaceList).toEqual([photos[2]]);

    // One that was sent to the watch again goes from there again.
    await answered(() => app.handleSyncCustomWatchFace(photos[0] ?? PHOTO, '42'), 10 * SECOND);
    for (const slot of [0, 2]) await answered(() => app.handleDeleteCustomWatchFace(slot));
    expect(await photosOnWatch()).toEqual([]);
  });

  it('that is not uploaded fails its caller, and the next one begins anew', async () => {
    const app = await start(KOVA_VESK_GPS);
    jest.spyOn(console, 'warn').mockImplementation();
    jest.spyOn(AWS, 'sendOrUpdateFileToS3').mockRejectedValueOnce('Sem espaço').mockResolvedValue(ADDRESS);
    await expect(answered(() => app.handleSyncCustomWatchFace(PHOTO, '42'))).rejects.toBe('Sem espaço');
    expect(app.data()).toMatchObject({ loadingStatus: null, loadingComplete: false });
    await act(async () => void app.handleSyncCustomWatchFace(PHOTO, '42'));
    expect(app.data().loadingStatus).toBe(Status.STATUS_UPLOAD_START);
  });

  it('is kept but not sent when the watch was lost meanwhile', async () => {
    const app = await start(KOVA_VESK_GPS);
    jest.spyOn(AWS, 'sendOrUpdateFileToS3').mockResolvedValue(ADDRESS);
    const send = jest.spyOn(BrevanoCore, 'changeWatchPhotoV2');
    backend.disturb({ path: '/watch_photo', delay: 2 * SECOND });
    await act(async () => void app.handleSyncCustomWatchFace(PHOTO, '42'));
    await act(async () => watch.dropConnection());
    await act(async () => watch.restoreConnection());
    await pass(20 * SECOND);
    expect(app.data().customWatchFaceList).toHaveLength(1);
    await answered(app.loadCustomWatchFacesFromApi);
    expect(app.data().customWatchFaceList).toHaveLength(1);
    expect(send).not.toHaveBeenCalled();
  });
});

describe('the favourites', () => {
  it('survive a restart, and a sync before the gallery was loaded', async () => {
    let app = await start(TARN);
    await answered(app.loadGalleryDisplays);
    await favor(app, '201');
    await favor(app, '101');
    await app.saveFavorites(app.data().favoriteDisplayIds);
    await app.sync();
    expect(app.favorites()).toEqual(['101', '201']);
    app.close();

    app = await start(TARN);
    await pass(SECOND);
    expect([app.favorites(), app.data().favoriteDisplayIds]).toEqual([
      ['101', '201'],
      ['201', '101'],
    ]);
    act(() => app.setFavoriteDisplayFromUserSettings({ favorite_wf_list: { otarn: ['201', '104'] } }));
    expect(app.favorites()).toEqual(['201']);
    await answered(app.loadGalleryDisplays);
    expect(app.favorites()).toEqual(['104', '201']);
  });

  it('that the backend holds are known before the first heart can be pressed', async () => {
    const app = await start(TARN);
    await answered(app.loadGalleryDisplays);
    await app.saveFavorites(['101', '102']);
    app.close();
    await Storage.clearStorage();
    const next = await start(TARN);
    await answered(next.loadGalleryDisplays);
    expect(next.favorites()).toEqual(['101', '102']);
    await favor(next, '103');
    expect(next.data().favoriteDisplayIds).toEqual(['101', '102', '103']);
  });

  it('are those of the paired model alone, like everything else, also when an answer comes late', async () => {
    const app = await start(TARN);
    await answered(app.loadGalleryDisplays);
    await favor(app, '101');
    await app.saveFavorites(['101']);
    await app.sync();
    backend.disturb({ path: '/watch_faces', delay: 2 * SECOND });
    backend.disturb({ path: '/watch_photo', delay: 2 * SECOND });
    await act(async () => {
      app.loadGalleryDisplays();
      app.loadCustomWatchFacesFromApi();
    });
    await act(() => watch.pair(KOVA_GPS));
    await pass(5 * SECOND);
    expect(app.data()).toMatchObject({ apiWatchFaces: [], favoriteDisplaysData: [], favoriteDisplayIds: [] });
    await act(() => watch.pair(TARN));
    await pass(SECOND);
    expect([app.favorites(), app.data().favoriteDisplayIds]).toEqual([['101'], ['101']]);
  });

  it('are ten at most, without those that the gallery no longer has', async () => {
    const app = await start(TARN);
    const gone = Array.from({ length: 10 }, (_, place) => String(900 + place));
    act(() => app.setFavoriteDisplayFromUserSettings({ favorite_wf_list: { otarn: gone } }));
    expect(app.hasRoomForFavorite()).toBe(false);
    await answered(app.loadGalleryDisplays);
    const ids = facesOf(app.data().apiWatchFaces).map(({ id }) => id);
    for (const id of ids.slice(0, 10)) await favor(app, id);
    expect(app.data().favoriteDisplayIds).toEqual([...gone, ...ids.slice(0, 10)]);
    await expect(favor(app, '301')).rejects.toThrow('Cannot have more than 10 favorite displays.');
    act(() => void app.removeFavoriteDisplay(ids[0] ?? ''));
    expect(app.hasRoomForFavorite()).toBe(true);
  });
});
