import { activityTypes, PlanType } from '@/bridge/codes';
import type { LiveActivitySnapshot } from '@/bridge/records';
import { readAs } from '@/bridge/shape';
import { apiActivity } from '@/core/backend/ApiActivity';
import { DEVICE_MODEL, type DeviceModel } from '@/core/constants/deviceModels';
import { Smartwatch } from '@/watch/Smartwatch';
import type { AppActivity } from '../AppActivity';
import {
  mapApiActivityToAppActivity,
  mapCoreActivityExtendedToApiActivity,
  mapCoreActivityExtendedToAppActivity,
  mapCoreActivityToAppActivity,
  mapCoreSportPlanToAppSportPlan,
} from './mappers';

const { KOVA, KOVA_VESK, SELA_GPS, TARN } = DEVICE_MODEL;
const { run, yoga, treadmill, fitness, poolSwimming } = activityTypes;

const paired = (model: DeviceModel | null) =>
  jest.spyOn(Smartwatch, 'getLastPairedDeviceModel').mockReturnValue(model);

beforeEach(() => void paired(KOVA_VESK));

describe("the backend's exercise in the app", () => {
  const shown = (answer: object) =>
    mapApiActivityToAppActivity(readAs(apiActivity, { ...answer, records: answer }));

  it.each<[object, keyof AppActivity, unknown]>([
    [{ distance: { meters: 2.5 } }, 'distanceMeters', 2500],
    [{ distance: { meters: 1.001 } }, 'distanceMeters', 1001],
    [{ distance: { meters: 0 } }, 'distanceMeters', 0],
    [{ distance: { meters: null } }, 'distanceMeters', undefined],
    [{ speed: { gpsAvgSpeed: 9.1, watchAvgSpeed: 8.2 } }, 'speedKmH', 9.1],
    [{ speed: { gpsAvgSpeed: 0, watchAvgSpeed: 8.2 } }, 'speedKmH', 8.2],
    [{ speed: { gpsAvgSpeed: -1, watchAvgSpeed: 8.2 } }, 'speedKmH', 8.2],
    [{ speed: null }, 'speedKmH', undefined],
    [{ exercise_origin: 'PHONE' }, 'exerciseOrigin', 'Phone'],
    [{ exercise_origin: 'tablet' }, 'exerciseOrigin', undefined],
    [{ registered_at: '' }, 'startDate', undefined],
    [{ custom_name: null }, 'customName', undefined],
    [{ effort: null }, 'effort', null],
    [{ exercise_type: '2' }, 'exerciseType', 2],
    [{ exercise_type: null }, 'exerciseType', undefined],
    [{ exercise_type: poolSwimming, swimming: { avgSwolf: 48 } }, 'averageSwolf', 48],
    [{ exercise_type: run, swimming: { avgSwolf: 48 } }, 'averageSwolf', undefined],
    [
      { pace: { paceByKm: [{ minutes: 5, seconds: 48, averageBpm: null }] } },
      'paceByKm',
      [{ minutesPace: 5, secondsPace: 48 }],
    ],
    [
      { geolocation: [{ latitude: -23.5, longitude: -46.6, speed: null }] },
      'locations',
      [{ latitude: -23.5, longitude: -46.6, accuracy: 0, speed: 0, altitude: 0 }],
    ],
    [{ geolocation: [{ latitude: -23.5, longitude: null }] }, 'locations', []],
    [{ steps: null, heart_rate: null, registered_at: null }, 'steps', undefined],
  ])('%j gives the %s %j', (answer, member, value) => {
    expect(shown(answer)[member]).toEqual(value);
  });

  it.each([
    ['okova', fitness, TARN, KOVA, 'Treino'],
    ['q7', '0', TARN, SELA_GPS, 'Corrida'],
    ['q7', 999, TARN, SELA_GPS, 'Atividade'],
    ['q7', null, TARN, SELA_GPS, 'Atividade'],
    ['unknown', fitness, TARN, TARN, 'Academia'],
    ['unknown', run, null, null, 'Atividade'],
    [null, run, TARN, null, 'Atividade'],
  ])('takes slug %j and code %j, with %s paired, for a %s and %j', (slug, code, model, provider, name) => {
    paired(model);
    expect(shown({ smart_watch_slug: slug, exercise_type: code })).toMatchObject({ provider, name });
  });
});

describe("the watch's exercise", () => {
  const startDate = '2024-05-05T07:30:00-03:00';
  const uploaded = (snapshot: LiveActivitySnapshot) =>
    mapCoreActivityExtendedToApiActivity({ startDate, ...snapshot });

  it.each([
    [true, 5200, 5000, 5200, 5.2],
    [true, 0, 5000, 5000, 5],
    [false, 5200, 5000, 5200, 5],
    [true, undefined, 5000, 5000, 5],
    [true, undefined, undefined, undefined, null],
  ])(
    'with location %s, %s m by GPS and %s m by the watch shows %s m and uploads %s km',
    (locationEnabled, gpsDistanceInMeters, watchDistanceInMeters, meters, kilometers) => {
      const snapshot = { locationEnabled, gpsDistanceInMeters, watchDistanceInMeters };
      expect(mapCoreActivityToAppActivity(snapshot).distanceMeters).toBe(meters);
      expect(uploaded(snapshot).records.distance.meters).toBe(kilometers);
    },
  );

  it.each([
    [KOVA_VESK, run, 1],
    [KOVA_VESK, yoga, undefined],
    [KOVA_VESK, treadmill, undefined],
    [KOVA, treadmill, 1],
    [null, run, undefined],
  ])('keeps its kilometres only where a distance is shown: %s, code %s', (model, type, kept) => {
    paired(model);
    const paceByKm = [
      { averageBpm: 150, distanceInKm: 1, minutesPace: 5, secondsPace: 48, secondsDuration: 348 },
    ];
    expect(mapCoreActivityToAppActivity({ type, paceByKm }).paceByKm?.length).toBe(kept);
    expect(uploaded({ type, paceByKm }).records.pace.paceByKm?.length).toBe(kept);
  });

  it('is uploaded with next to nothing measured, and without a paired model', () => {
    paired(null);
    expect(uploaded({ recoveryTimeDate: '', poolSize: 25 })).toEqual({
      smart_watch_slug: '',
      registered_at: '2024-05-05T10:30:00.000Z',
      exercise_origin: '',
      records: {
        general: {},
        heart_rate: {},
        steps: {},
        duration: {},
        distance: { meters: null },
        altitude: { meters: 0, elevationGainInMeters: 0 },
        speed: {},
        calories: {},
        pace: {},
        spo2: {},
      },
    });
  });

  it('shows id and range of the heart rate only in the extended form', () => {
    const added = { id: '7', minBpm: 80, maxBpm: 170 };
    const plain = mapCoreActivityToAppActivity(added);
    expect([plain.id, plain.minBpm, plain.maxBpm, plain.startDate].filter(Boolean)).toEqual([]);
    expect(mapCoreActivityExtendedToAppActivity(added)).toEqual({ ...plain, ...added });
  });

  it('has title and distance of a plan only if it ran one', () => {
    const plan = { planType: PlanType.Run5Km, activityBpmControl: 80, sportPlanActionsResume: [] };
    expect(mapCoreSportPlanToAppSportPlan(plan, 3000, 'Dia 1')).toEqual({
      ...plan,
      distanceInMeters: 3000,
      activityTitle: 'Dia 1',
    });
    expect(mapCoreSportPlanToAppSportPlan(undefined, 3000, 'Dia 1')).toBeUndefined();
  });
});
