/*
 * Checks which cells the summary shows for an exercise on a given watch model, and some of their
 * values. Each case varies one complete run, so that a missing cell can be put down to the changed
 * field, name, model or route. The real metric tables and generators are used, so a change to
 * either can show up here.
 */
import { PlanType } from '@/bridge/codes';
import { DEVICE_MODEL, type DeviceModel } from '@/core/constants/deviceModels';
import type { AppActivity } from '@/exercise/AppActivity';
import { getActivityInfoList } from './getActivityInfoList';

const { KOVA, KOVA_GPS, KOVA_VESK_GPS, SELA_SPORT, TARN } = DEVICE_MODEL;

/**
 * The elevation gain of 0.6 m lies below the limit of 1 m, so the first test expects no cell for
 * it.
 */
const RUN: AppActivity = {
  name: 'Corrida',
  distanceMeters: 5230,
  secondsDuration: 3730,
  steps: 6000,
  calories: 400,
  averageBpm: 140,
  minutesAveragePace: 11,
  secondsAveragePace: 53,
  speedKmH: 5.05,
  elevationGainInMeters: 0.6,
};
const PLAN = { planType: PlanType.Run5Km, activityBpmControl: 80, sportPlanActionsResume: [] };

/**
 * Turns the list into an object from name to value. The names keep their order as keys, which lets
 * the first test check the order too.
 */
const cells = (activity: AppActivity, model: DeviceModel | null, hasRoute = true) =>
  Object.fromEntries(getActivityInfoList(activity, model, hasRoute).map(({ name, value }) => [name, value]));

// Two values are derived: 5230 m over 6000 steps is 87 cm a step, and 6000 steps in 3730 seconds
// are 96.5 a minute, rounded to 97.
it('shows what the model measures of a run, in its order', () => {
  expect(Object.entries(cells(RUN, KOVA_GPS))).toEqual([
    ['Tempo', '01:02:10'],
    ['Distância', '5,23'],
    ['Calorias ativas', 400],
    ['Batimentos', 140],
    ['Passos', 6000],
    ['Tamanho do passo', 87],
    ['Ritmo médio', '11\'53"'],
    ['Velocidade média', '5,05'],
    ['Frequência média de passos', 97],
  ]);
});

const OF_DISTANCE = ['Distância', 'Ritmo médio', 'Velocidade média', 'Tamanho do passo'];

// The rides on SELA_SPORT differ in the route alone: without it all the cells of a distance go.
// The other models show that this holds for certain pairs of model and exercise.
it.each<[string, DeviceModel, boolean, string[]]>([
  ['Bike', SELA_SPORT, true, ['Distância', 'Ritmo médio']],
  ['Bike', SELA_SPORT, false, []],
  ['Bike', KOVA_VESK_GPS, false, ['Distância', 'Ritmo médio', 'Velocidade média']],
  ['Trilha', TARN, false, []],
  ['Trilha', KOVA, false, ['Distância', 'Ritmo médio', 'Tamanho do passo']],
])('of a distance in "%s" on %s, with a route: %s, shows %j', (name, model, hasRoute, expected) => {
  const shown = cells({ ...RUN, name }, model, hasRoute);
  // The filter gives the names in the order of OF_DISTANCE, not in that of the screen; the
  // expected lists have to follow it.
  expect(OF_DISTANCE.filter((each) => each in shown)).toEqual(expected);
});

it.each<[Partial<AppActivity>, string, boolean]>([
  [{ distanceMeters: 0 }, 'Ritmo médio', false],
  [{ minutesAveragePace: 0, secondsAveragePace: 0 }, 'Ritmo médio', false],
  [{ elevationGainInMeters: 1 }, 'Ganho de elevação', true],
  [{ secondsDuration: 0 }, 'Frequência média de passos', false],
  [{ name: 'Vôlei', minBpm: 0, maxBpm: 150 }, 'Intervalo bpm', false],
  [{ name: 'Yoga' }, 'Frequência média de passos', true],
])('with %j shows "%s": %s', (changes, cell, isShown) => {
  expect(cell in cells({ ...RUN, ...changes }, KOVA_GPS)).toBe(isShown);
});

// A plan's cells aren't filtered by value, so the missing distance shows as "0,00". The 90000
// seconds are 25 hours, of which the time cell shows 01:00:00.
it('shows the same cells for every exercise of a running plan, if the model has plans', () => {
  const planned = { sportPlan: PLAN, secondsDuration: 90000 };
  expect(cells(planned, KOVA_VESK_GPS)).toMatchObject({
    Tempo: '01:00:00',
    Distância: '0,00',
    'Controle de batimentos': 80,
  });
  expect(Object.keys(cells(planned, KOVA_VESK_GPS))).toHaveLength(9);
  expect(cells(planned, KOVA)).toEqual({});
});

it.each([
  ['Atividade', KOVA],
  ['Corrida', null],
])('shows nothing of "%s" on %s', (name, model) => {
  expect(cells({ ...RUN, name }, model)).toEqual({});
});
