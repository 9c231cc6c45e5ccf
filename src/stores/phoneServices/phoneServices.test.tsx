/*
 * Runs the weather, GPS assistance and camera stores in a signed-in app against a simulated watch
 * and backend, on a clock that the tests move themselves. `start` signs in and puts the stores'
 * actions into one object, with their data behind a reader. The weather and GPS parts share a
 * table of the ways in which a stay ends, because work begun for one user and watch must not come
 * out in the next stay. What went to the watch is read from the simulator or from spies, and what
 * was kept is read from `Storage`.
 */
import { act } from '@testing-library/react-native';
import { Accuracy, getCurrentPositionAsync } from 'expo-location';
import { DeviceEventEmitter } from 'react-native';
import { controls as backend } from 'simulator/backend/faults';
import { dayjs, system } from 'ui-kit/base';
import { BrevanoCore } from '@/bridge/BrevanoCore';
import { useDisconnectHelper } from '@/components/pairing/useDisconnectHelper';
import { useCameraContext, useGpsUpdateContext, useWeatherContext } from '@/container';
import { sleep } from '@/core/async';
import { ApiKeys } from '@/core/backend/ApiKeys';
import { apiV4, createResponseInterceptor } from '@/core/backend/client';
import { Weather } from '@/core/backend/Weather';
import { DEVICE_MODEL, type DeviceModel } from '@/core/constants/deviceModels';
import { Storage } from '@/core/storage';
import { crashReporting } from '@/platform/services/crashReporting';
import { Smartwatch } from '@/watch/Smartwatch';
import { freshPhone } from '../../../test/freshPhone';
import { startSignedIn } from '../../../test/startSignedIn';
import { pass } from '../../../test/time';
import { GPS_UPDATE_KEY } from './gpsUpdateTimes';

// Only the position is replaced. The rest of the module stays real, so that `Accuracy` below has
// its true values.
jest.mock('expo-location', () => ({
  ...jest.requireActual('expo-location'),
  getCurrentPositionAsync: jest.fn(),
}));

const { KOVA_GPS, KOVA_VESK_GPS, TARN } = DEVICE_MODEL;
const { watch } = globalThis.simulator;
/**
 * Without an offset this is read as local time, so the local times expected below don't depend on
 * the zone of the test machine.
 */
const NOW = '2026-12-20T10:00:00';

async function start(model: DeviceModel) {
  const { now, signOut } = await startSignedIn(model, () => ({
    weather: useWeatherContext(),
    gps: useGpsUpdateContext(),
    camera: useCameraContext(),
    ...useDisconnectHelper(),
  }));
  const { weather, gps, camera } = now();
  return {
    ...weather.actions,
    ...gps.actions,
    ...camera.actions,
    // Goes through `now()` at each call: a copy made at the start would go on showing the state of
    // the first render.
    data: () => ({ ...now().gps.data, ...now().camera.data }),
    signOut,
    // Two separate acts let the stores render the disconnection before the new pairing.
    // `useWatchStay` goes by model and user, so the same model paired again in a single step would
    // look like no change to it.
    async changeWatch(next: DeviceModel) {
      await act(async () => now().clearStateAndDisconnect());
      await act(() => watch.pair(next));
    },
  };
}

type RunningApp = Awaited<ReturnType<typeof start>>;

/**
 * Each row ends a test title and does what the title says. The last is the hardest to notice,
 * since the model is the same before and after.
 */
const ENDS_OF_A_STAY: [string, (app: RunningApp) => Promise<unknown>][] = [
  ['its user has left', (app) => app.signOut()],
  ['another watch was paired', (app) => app.changeWatch(TARN)],
  ['a watch of the same model was paired', (app) => app.changeWatch(KOVA_GPS)],
];

beforeEach(async () => {
  await freshPhone();
  jest.setSystemTime(new Date(NOW));
});

describe('the weather', () => {
  const RECIFE = { coords: { latitude: -8.05, longitude: -34.9 } };
  const locate = getCurrentPositionAsync as jest.Mock;
  // Undefined until a list was sent, which tells "nothing sent" from the empty list of a failed
  // fetch.
  const onWatch = () => watch.settings.syncWeather?.[0];
  // Replaces just the next GET, whatever its path, so it has to be called after `start` and right
  // before the sync that is to use it.
  const backendAnswers = (data: object) => jest.spyOn(apiV4, 'get').mockResolvedValueOnce({ data });

  async function sync(app: RunningApp) {
    await act(app.syncWeather);
    // `syncWeather` doesn't wait for the fetch it starts. Six seconds take the clock past the five
    // that finding the place may last.
    await pass(6000);
  }

  beforeEach(() => {
    locate.mockResolvedValue(RECIFE);
  });

  // The list is dated 10:00. At 10:29:59 it is less than 30 minutes old and goes out again as it
  // is; at 10:30:00 the 30 minutes are full and a new one is fetched.
  it("is that of the phone's place, and is fetched anew after half an hour", async () => {
    const app = await start(TARN);
    // The access token doesn't last that long.
    createResponseInterceptor(() => {});
    const request = jest.spyOn(Weather, 'getWeather');
    const send = jest.spyOn(BrevanoCore, 'syncWeather');
    await sync(app);
    const first = onWatch();
    // One entry for the present weather and one for each of six forecasts.
    expect(first).toHaveLength(7);
    expect(first?.[0]).toMatchObject({ datetime: '2026-12-20 10:00', locationName: 'Recife' });

    jest.setSystemTime(new Date('2026-12-20T10:29:59'));
    await sync(app);
    // Two equal sends with a single request show that the second list came from storage.
    expect(send.mock.calls).toEqual([[first], [first]]);
    expect(request).toHaveBeenCalledTimes(1);

    jest.setSystemTime(new Date('2026-12-20T10:30:00'));
    await sync(app);
    expect(onWatch()?.[0]?.datetime).toBe('2026-12-20 10:30');
  });

  it.each([
    [true, Accuracy.High],
    [false, Accuracy.Balanced],
  ])('finds the place without a question to the user (iOS: %p)', async (isIos, accuracy) => {
    const app = await start(TARN);
    // Swapped only after the start, so that the sign-in runs the same way in both cases.
    jest.replaceProperty(system, 'isIos', isIos);
    await sync(app);
    expect(locate).toHaveBeenCalledWith({ accuracy, mayShowUserSettingsDialog: false });
  });

  // Rounding up moves negative values toward zero: -2.5 becomes -2, while 27.2 becomes 28 and 60.1
  // becomes 61. The -0.5 would give -0, which `toEqual` doesn't take for 0, so this also checks
  // that the sign is dropped.
  it('is rounded up, with 0 for what is missing', async () => {
    const app = await start(TARN);
    backendAnswers({
      ...{
        temperature: -2.5,
        max: 27.2,
        min: -0.5,
        humidity: 60.1,
        rain: null,
        condition_id: 800,
        city: 'Urupema',
      },
      forecasts: [
        { dt_txt: 'one', temp_max: 20.1, temp_min: 9, condition_id: 500, wind: 7 },
        { dt_txt: 'two' },
      ],
    });
    await sync(app);
    // Forecasts pass on only their time, highest, lowest and icon, which is why the `wind: 7` of
    // the first one comes out as 0.
    const zeros = {
      temperature: 0,
      max: 0,
      min: 0,
      wind: 0,
      humidity: 0,
      visibility: 0,
      uvi: 0,
      rain: 0,
      icon: 0,
    };
    const blank = { ...zeros, locationName: 'Urupema' };
    expect(onWatch()).toEqual([
      { ...blank, datetime: '2026-12-20 10:00', temperature: -2, max: 28, humidity: 61, icon: 800 },
      { ...blank, datetime: 'one', max: 21, min: 9, icon: 500 },
      { ...blank, datetime: 'two' },
    ]);
  });

  // Broken JSON, wrong shapes, a date that can't be parsed, and a time one minute ahead of the
  // clock: none of them may pass for a fresh list.
  it.each([
    '{"cut',
    '[]',
    '{}',
    '[null]',
    '[{}]',
    '[{"datetime":"soon"}]',
    '[{"datetime":"2026-12-20 10:01"}]',
  ])('is fetched anew in place of a kept %s', async (text) => {
    const app = await start(TARN);
    await Storage.storeData('weather', text);
    await sync(app);
    expect(onWatch()?.[0]?.locationName).toBe('Recife');
    expect(await Storage.getJsonData('weather')).toEqual(onWatch());
  });

  // The last column counts the error reports. There is none while the place is unknown, and one
  // when the place was found and the request or its answer failed. The 5001 ms are one more than
  // the limit for the place.
  it.each([
    ['location is off', () => locate.mockRejectedValue(new Error('off')), 0],
    ['the place comes too late', () => locate.mockImplementation(() => sleep(5001).then(() => RECIFE)), 0],
    ['the backend fails', () => backend.disturb({ path: '/weather', status: 500 }), 1],
    ['the answer has no forecast', () => backendAnswers({ city: 'Recife' }), 1],
  ])('is empty on the watch, and the kept one stays, when %s', async (_, goWrong, reports) => {
    const app = await start(TARN);
    // Two hours old, so a fetch is tried. A fresh list would be sent without any request.
    const old = [{ datetime: '2026-12-20 08:00' }];
    await Storage.storeJsonData('weather', old);
    const report = jest.spyOn(crashReporting, 'recordError');
    goWrong();
    await sync(app);
    expect(onWatch()).toEqual([]);
    expect(await Storage.getJsonData('weather')).toEqual(old);
    expect(report.mock.calls).toEqual(Array(reports).fill([expect.any(Error)]));
  });

  // Each row holds up another wait of the fetch by two seconds: the place, the answer, or the
  // error.
  describe.each([
    ['place', () => locate.mockImplementation(() => sleep(2000).then(() => RECIFE))],
    ['answer', () => backend.disturb({ path: '/weather', delay: 2000 })],
    ['failure', () => backend.disturb({ path: '/weather', delay: 2000, status: 500 })],
  ])('with a late %s', (_, delay) => {
    it.each(ENDS_OF_A_STAY)('is neither sent nor kept once %s', async (_, end) => {
      const app = await start(KOVA_GPS);
      const send = jest.spyOn(BrevanoCore, 'syncWeather');
      delay();
      await act(app.syncWeather);
      // The stay ends after one second, halfway through the delay. The six seconds after it give
      // the late result time to arrive.
      await pass(1000);
      await end(app);
      await pass(6000);
      // Not even the empty list of a failure may go out, as it would wipe the weather of the next
      // stay.
      expect(send).not.toHaveBeenCalled();
      expect(await Storage.getData('weather')).toBeNull();
    });
  });
});

describe('the GPS assistance data', () => {
  const KEY = GPS_UPDATE_KEY + KOVA_GPS;
  const [OFFLINE, ONLINE] = ['offline', 'online'].map(
    (name) => `https://files.orvalen.example/gps/okovagps/${name}.ubx`,
  );
  // `data()` also holds the camera's `photoTaken`, which `toEqual` passes over as long as it is
  // undefined.
  const IDLE = {
    agpsUpdateStart: false,
    agpsUpdateProgress: '0',
    agpsUpdateUserSuccess: false,
    agpsUpdateUserFail: false,
  };
  // Milliseconds, enough for both files to arrive on the simulated watch.
  const TRANSFERS = 20000;

  let send: jest.SpiedFunction<typeof Smartwatch.updateAGPS>;
  // The second argument is the number of the file: 0 for offline, 1 for online.
  const kindsSent = () => send.mock.calls.map(([, kind]) => kind);
  const keep = (offline: string, online: string) =>
    Storage.storeJsonData(KEY, { offline: dayjs(offline).format(), online: dayjs(online).format() });

  async function update(action: (model: string) => void, model: string = KOVA_GPS, milliseconds = TRANSFERS) {
    await act(async () => action(model));
    await pass(milliseconds);
  }

  beforeEach(() => {
    // Only watched, not replaced: the simulated transfers still run unless a test puts something
    // else in its place.
    send = jest.spyOn(Smartwatch, 'updateAGPS');
  });

  it('reach a new watch two seconds apart, and only once', async () => {
    const app = await start(KOVA_GPS);
    // With nothing stored, both times read as a month ago, so both files are due.
    expect(app.getLastUpdate()).toBe('20/11/2026 10:00');
    await update(app.updateGPS, KOVA_GPS, 1999);
    expect(send.mock.calls).toEqual([[OFFLINE, 0, false]]);
    await pass(1);
    expect(send).toHaveBeenLastCalledWith(ONLINE, 1, false);
    // Both files are on their way but none has arrived. The kept times tell of arrival, not of
    // sending.
    expect(await Storage.getData(KEY)).toBeNull();

    await pass(TRANSFERS);
    // The seconds are left open because the transfers take some of them, and the offset because it
    // is that of the test machine.
    const justNow = expect.stringMatching(/^2026-12-20T10:00:\d\d[+-]\d\d:\d\d$/);
    expect(await Storage.getJsonData(KEY)).toEqual({ offline: justNow, online: justNow });
    expect(app.getLastUpdate()).toBe('20/12/2026 10:00');
    expect(app.data().agpsUpdateUserSuccess).toBe(false);

    const request = jest.spyOn(ApiKeys, 'getAgps');
    await update(app.updateGPS);
    expect(request).not.toHaveBeenCalled();
  });

  // The clock stands at 10:00. The offline file is due once the day has changed, so 23:59:59 of
  // the day before is enough. The online file is due after four hours: 06:00:01 is one second
  // short of that, 06:00:00 is not. Times in the future make both due. 'never' is stored as
  // dayjs's text for an invalid date, which reads as a month ago.
  it.each([
    ['2026-12-20T00:00:00', '2026-12-20T06:00:01', []],
    ['2026-12-20T00:00:00', '2026-12-20T06:00:00', [1]],
    ['2026-12-19T23:59:59', '2026-12-20T09:00:00', [0]],
    ['2026-12-21T09:00:00', '2026-12-21T09:00:00', [0, 1]],
    ['never', 'never', [0, 1]],
  ])('last sent at %s and %s are due as %j', async (offline, online, kinds) => {
    await keep(offline, online);
    await update((await start(KOVA_GPS)).updateGPS);
    expect(kindsSent()).toEqual(kinds);
  });

  it.each(['', '{"cut', '{}'])('are due when %p is stored', async (text) => {
    await Storage.storeData(KEY, text);
    await update((await start(KOVA_GPS)).updateGPS);
    expect(kindsSent()).toEqual([0, 1]);
  });

  it('stay due when the backend or the transfer failed', async () => {
    const app = await start(KOVA_GPS);
    // A disturbance is used up by one request, so the updates after it get their addresses.
    backend.disturb({ path: '/gps', status: 500 });
    await update(app.updateGPS);
    // An update that no user asked for fails without setting the flag for a failure.
    expect(app.data()).toEqual(IDLE);
    watch.failNextTransfer('sending');
    await update(app.updateGPS);
    await update(app.updateGPS);
    // The first update sent nothing. The second sent both files and lost the offline one, so the
    // third has only that one left to send.
    expect(kindsSent()).toEqual([0, 1, 0]);
  });

  // A user's update wants both addresses and sends nothing if one is missing, while the automatic
  // one sends what it can.
  it.each([
    [{ offlineUrl: OFFLINE }, [0]],
    [{ offlineUrl: '', onlineUrl: ONLINE }, [1]],
  ])("of %j go out as far as they have an address, but a user's update fails", async (files, kinds) => {
    const app = await start(KOVA_GPS);
    jest.spyOn(ApiKeys, 'getAgps').mockResolvedValue(files);
    await update(app.userUpdateGPS);
    expect(send).not.toHaveBeenCalled();
    expect(app.data()).toEqual({ ...IDLE, agpsUpdateUserFail: true });
    await update(app.updateGPS);
    expect(kindsSent()).toEqual(kinds);
  });

  // The second model expects no call of `updateAGPS`, and yet the same progress and success.
  it.each([
    [
      KOVA_GPS,
      [
        [OFFLINE, 0, true],
        [ONLINE, 1, true],
      ],
    ],
    [KOVA_VESK_GPS, []],
  ])('reach a %s whenever its user asks, and tell how far they are', async (model, files) => {
    // An hour old on the same day, so neither file is due: a user's request goes ahead regardless.
    await keep('2026-12-20T09:00:00', '2026-12-20T09:00:00');
    const app = await start(model);
    // Stops just short of the 2000 ms at which the second file goes out, so the progress stands at
    // half.
    await update(app.userUpdateGPS, model, 1900);
    expect(app.data()).toMatchObject({ agpsUpdateStart: true, agpsUpdateUserSuccess: false });
    expect(Number(app.data().agpsUpdateProgress)).toBe(50);
    await pass(TRANSFERS);
    expect(send.mock.calls).toEqual(files);
    expect(app.data()).toMatchObject({ agpsUpdateUserSuccess: true, agpsUpdateUserFail: false });
    expect(app.getLastUpdate()).toBe('20/12/2026 10:00');

    act(app.resetGpsStates);
    // The reset clears the flags but leaves the progress at 100. `Number` makes the comparison
    // independent of whether it is held as text or as a number.
    expect({ ...app.data(), agpsUpdateProgress: Number(app.data().agpsUpdateProgress) }).toEqual({
      ...IDLE,
      agpsUpdateProgress: 100,
    });
  });

  it.each([
    ['backend', () => backend.disturb({ path: '/gps', lost: true })],
    ['transfer', () => watch.failNextTransfer('download')],
  ])('tell their user of a failed %s, until he tries again', async (_, goWrong) => {
    const app = await start(KOVA_GPS);
    goWrong();
    await update(app.userUpdateGPS);
    expect(app.data().agpsUpdateUserFail).toBe(true);
    await update(app.userUpdateGPS);
    expect(app.data()).toMatchObject({ agpsUpdateUserSuccess: true, agpsUpdateUserFail: false });
  });

  // The key is built from the model alone, so times left behind by the last watch would make the
  // files look up to date on the next one.
  it('are due again for the next watch of the model, which finds nothing of the last', async () => {
    const app = await start(KOVA_GPS);
    await update(app.userUpdateGPS);
    await app.changeWatch(KOVA_GPS);
    expect(app.data()).toEqual(IDLE);
    await update(app.updateGPS);
    expect(kindsSent()).toEqual([0, 1, 0, 1]);
  });

  // Without a fault, the first file is out after one second and the second still waits for its
  // turn. With a delay of two seconds the stay is over before the addresses come, so nothing is
  // sent.
  describe.each([
    ['the second file', {}, [0]],
    ['a late answer', { delay: 2000 }, []],
    ['a late failure', { delay: 2000, status: 500 }, []],
  ])('with %s to come', (_, fault, kinds) => {
    it.each(ENDS_OF_A_STAY)('go no further once %s', async (_, end) => {
      const app = await start(KOVA_GPS);
      // No transfer runs behind this empty function, so no event of one can change the data later.
      send.mockImplementation(() => {});
      backend.disturb({ path: '/gps', ...fault });
      await update(app.userUpdateGPS, KOVA_GPS, 1000);
      await end(app);
      await pass(TRANSFERS);
      expect(kindsSent()).toEqual(kinds);
      expect(app.data()).toEqual(IDLE);
    });
  });

  it('leave no trace when they arrive after their user has left', async () => {
    const app = await start(KOVA_GPS);
    await app.signOut();
    // Sent by hand, as if by a transfer that outlived the sign-out.
    await act(async () => DeviceEventEmitter.emit('agps-update-user-success', { type: 0 }));
    expect(app.data()).toEqual(IDLE);
    expect(app.getLastUpdate()).toBe('');
    expect(await Storage.getData(KEY)).toBeNull();
  });
});

describe('the camera', () => {
  it('hears every press of the shutter, and forgets it when camera mode is entered or left', async () => {
    const app = await start(TARN);
    act(() => watch.pressShutter());
    expect(app.data().photoTaken).toBe(Date.now());

    // Two calls at once must both be answered, not just the later one.
    const opened = Promise.all([app.openCamera(), app.openCamera()]);
    await pass(1000);
    await expect(opened).resolves.toEqual([undefined, undefined]);
    expect(app.data().photoTaken).toBeUndefined();

    // A press stays on record however long ago it was: no timer clears it within these 16 seconds.
    for (const pause of [1000, 15000]) {
      act(() => watch.pressShutter());
      await pass(pause);
      expect(app.data().photoTaken).toBe(Date.now() - pause);
    }

    const leave = jest.spyOn(BrevanoCore, 'closeCameraMode');
    act(app.closeCamera);
    expect(app.data().photoTaken).toBeUndefined();
    expect(leave).toHaveBeenCalled();
  });

  it('gives a silent watch ten seconds, and takes its shutter all the same', async () => {
    const app = await start(TARN);
    const failed = jest.fn();
    watch.staySilent();
    app.openCamera().catch(failed);
    await pass(9999);
    expect(failed).not.toHaveBeenCalled();
    await pass(1);
    // One call with `undefined`: the promise is rejected without an error object.
    expect(failed.mock.calls).toEqual([[undefined]]);

    watch.staySilent(false);
    act(() => watch.pressShutter());
    // This answer comes after the wait was given up and after the press, and must leave the photo
    // in place.
    await act(async () => DeviceEventEmitter.emit('open-camera-mode'));
    expect(app.data().photoTaken).toBe(Date.now());
  });
});
