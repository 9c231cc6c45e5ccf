/*
 * Runs the display store against the simulated watch, with a paired model that each test can
 * choose. It covers which exercise plates apply to a model, how the metrics of an exercise are
 * sent and read back, also when the watch is silent or reads overlap, and how the brightness
 * outlasts a restart.
 */
import { act } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { WatchSettings } from '@/core/backend/WatchSettings';
import { DEVICE_MODEL, type DeviceModel } from '@/core/constants/deviceModels';
import { freshPhone } from '../../../test/freshPhone';
import { startSignedIn } from '../../../test/startSignedIn';
import { answered, pass } from '../../../test/time';
import { useWatchDisplayContext } from './watchDisplay';

const { KOVA, KOVA_VESK, KOVA_VESK_GPS, SELA_SPORT } = DEVICE_MODEL;
const { watch } = globalThis.simulator;

async function start(model: DeviceModel = KOVA_VESK) {
  const app = await startSignedIn(model, useWatchDisplayContext);
  // A function, since the data of the first render would never change; the actions are taken once.
  return { ...app, ...app.now().actions, data: () => app.now().data };
}

beforeEach(freshPhone);

describe('the plates', () => {
  // The defaults of this model, used where the document has no plates or an empty list.
  const OF_VESK = [2, 1, 12, 3, 10, 54, 31, 4, 187, 170, 188, 8, 18, 207];

  // A list loses its null entries, and an object is read in the order of its number keys: { 10: 4,
  // 2: 9, 0: 2 } gives [2, 9, 4]. For a model without defaults nothing is sent.
  it.each([
    { model: KOVA_VESK, saved: undefined, plates: OF_VESK },
    { model: KOVA_VESK, saved: [], plates: OF_VESK },
    { model: KOVA_VESK_GPS, saved: undefined, plates: [2, 1, 200, 3, 10, 54, 31, 4, 187, 170, 188, 18] },
    { model: KOVA, saved: undefined, plates: undefined },
    { model: KOVA_VESK, saved: [3, null, 1], plates: [3, 1] },
    { model: KOVA, saved: { 10: 4, 2: 9, 0: 2 }, plates: [2, 9, 4] },
  ])('of a $model are $plates where the document has $saved', async ({ model, saved, plates }) => {
    const app = await start(model);
    const exercise_change = saved && { plates: saved, paired_model: model };
    await answered(() => app.setWatchSportFromUserSettings({ exercise_change }, true));
    expect(app.data().watchExerciceList).toEqual(plates ?? []);
    expect(watch.settings.setSportPlate?.[0]).toEqual(plates && { plates, paired_model: model });
    // Applying goes one way: even defaults that were filled in aren't written to the document.
    expect((await WatchSettings.getWatchSettings()).exercise_change).toBeUndefined();
  });
});

describe('the metrics of an exercise', () => {
  const [WALK, RUN, BIKE] = [1, 2, 3];
  const watchTells = (sportType: number, parameters: number[]) =>
    act(async () => DeviceEventEmitter.emit('sport-parameters', { sportType, parameters }));

  it('reach the watch for its plates only, as far as they are switched on, and are read from it', async () => {
    const app = await start();
    const props = [7, 5, 2].map((prop_type) => ({ prop_type, is_enabled: prop_type !== 5 }));
    const platesParameters = [
      { activity_type: RUN, props },
      { activity_type: BIKE, props },
      { activity_type: WALK },
    ];
    // The plates are set and needed in the same turn, so the second call has to find them before a
    // render.
    await answered(() => {
      app.setWatchSport({ plates: [WALK, RUN], paired_model: KOVA_VESK }, false, false);
      return app.setWatchSportProperties({ platesParameters });
    });
    // BIKE is missing because it is no plate, metric 5 because it is off. WALK came without props
    // and gets an empty list.
    expect(watch.settings.setSportParameter?.[0].platesParameters).toEqual([
      { type: RUN, props: [7, 2] },
      { type: WALK, props: [] },
    ]);
    await answered(() => app.getWatchSportPropertiesFromTheWatch(RUN));
    expect(app.data().sportParametersFromWatch).toEqual({ sportType: RUN, parameters: [7, 2] });
  });

  it.each([
    ['its own answer', RUN],
    ["the watch's word that it failed", -1],
  ])("are waited for past another exercise's, until %s", async (_, sportType) => {
    const app = await start();
    watch.staySilent();
    const read = app.getWatchSportPropertiesFromTheWatch(RUN);
    await watchTells(BIKE, [9]);
    // Just short of the seven seconds after which a read gives up.
    await pass(6900);
    expect(app.data().sportParametersFromWatch).toBeUndefined();
    await watchTells(sportType, []);
    await read;
    expect(app.data().sportParametersFromWatch).toEqual({ sportType, parameters: [] });
  });

  it('are marked as failed after seven silent seconds', async () => {
    const app = await start();
    watch.staySilent();
    // The caller gets the rejection, and the state gets the failed answer as well.
    await expect(answered(() => app.getWatchSportPropertiesFromTheWatch(RUN), 7000)).rejects.toThrow(
      'Timeout Error: getDataFromWatch - SportsParameterData',
    );
    expect(app.data().sportParametersFromWatch).toEqual({ sportType: -1, parameters: [] });
  });

  it("stay when an earlier exercise's read fails after them", async () => {
    const app = await start();
    watch.staySilent();
    app.getWatchSportPropertiesFromTheWatch(BIKE).catch(() => {});
    // The read for BIKE gives up one second before the wait for RUN below is over, so its failure
    // comes after RUN's answer.
    await pass(1000);
    watch.staySilent(false);
    await answered(() => app.getWatchSportPropertiesFromTheWatch(RUN), 7000);
    expect(app.data().sportParametersFromWatch?.sportType).toBe(RUN);
  });
});

it('sends dial and brightness, and knows the brightness again after a restart', async () => {
  let app = await start(SELA_SPORT);
  await answered(app.getCacheBrightness);
  expect(app.data().brightness).toBe(100);
  // The dial index 0 is sent as 1.
  await answered(() => [app.setWatchDial(0), app.setScreenBrightness(25)]);
  expect(watch.settings).toMatchObject({ setWatchDial: [1], screenBrightness: [25] });
  expect(app.data().brightness).toBe(25);
  app.close();

  app = await start(SELA_SPORT);
  await answered(app.getCacheBrightness);
  expect(app.data().brightness).toBe(25);
});
