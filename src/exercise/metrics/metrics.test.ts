/*
 * Holds the metric tables of app and watch against the exercises that each model has. The first
 * two tests walk whole tables and gather what is wrong as "name on model" texts, so that a failure
 * lists every offender at once. The last one reads single entries through `getActivityInfoTypes`.
 */
import { ACTIVITY_TYPE_BY_PROVIDER } from '@/core/constants/activities';
import { DEVICE_MODEL } from '@/core/constants/deviceModels';
import { ACTIVITY_BY_PROVIDER } from '../activityLists';
import { getActivityInfoTypes, INFO_TYPES_PER_ACTIVITY_AND_PROVIDER } from './appMetrics';
import { ACTIVITY_INFO_TYPE } from './infoTypes';
import { WATCH_INFO_TYPES_PER_ACTIVITY_AND_PROVIDER } from './watchMetrics';

const { TIME, DISTANCE, CALORIES, AVERAGE_BPM } = ACTIVITY_INFO_TYPE;

it('shows time and calories of every exercise that a model offers', () => {
  const lacking = Object.values(DEVICE_MODEL).flatMap((model) =>
    (ACTIVITY_BY_PROVIDER[String(model)] ?? [])
      .filter(({ NAME }) => {
        const metrics = getActivityInfoTypes(model, NAME);
        // Time has to come first, calories may stand anywhere. An empty list is reported too,
        // since its first entry is undefined.
        return metrics[0] !== TIME || !metrics.includes(CALORIES);
      })
      .map(({ NAME }) => `${NAME} on ${model}`),
  );
  expect(lacking).toEqual([]);
});

// Several names are easily mistaken for each other, as "Natação" and "Natação na piscina".
it.each([
  ['app', INFO_TYPES_PER_ACTIVITY_AND_PROVIDER],
  ['watch', WATCH_INFO_TYPES_PER_ACTIVITY_AND_PROVIDER],
])("names in the %s's table no exercise that the model lacks, and no metric twice", (_, table) => {
  // A Set drops repeats: [0, 2, 2] has three entries but a Set of size 2, so it is reported.
  const wrong = Object.entries(table).flatMap(([model, lists]) =>
    Object.entries<readonly number[]>(lists)
      .filter(
        ([name, metrics]) =>
          ACTIVITY_TYPE_BY_PROVIDER[model]?.[name] === undefined || new Set(metrics).size < metrics.length,
      )
      .map(([name]) => `${name} on ${model}`),
  );
  expect(wrong).toEqual([]);
});

// The last row asks for names that plain objects inherit: a bare lookup of `constructor` and then
// `name` would yield the text "Object" instead of no metrics.
it.each([
  [DEVICE_MODEL.KOVA_VESK, 'Outros', [TIME, DISTANCE, CALORIES, AVERAGE_BPM]],
  [DEVICE_MODEL.KOVA_VESK_GPS, 'Outros', []],
  [DEVICE_MODEL.KOVA_VESK, 'Esteira', []],
  [DEVICE_MODEL.TARN, 'Atividade', []],
  [DEVICE_MODEL.NONE, 'Corrida', []],
  ['constructor', 'name', []],
])('reads what %s does not offer: %s', (model, name, metrics) => {
  expect(getActivityInfoTypes(model, name)).toEqual(metrics);
});
