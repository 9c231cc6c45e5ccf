import { ACTIVITY_TYPE_BY_PROVIDER } from '@/core/constants/activities';
import { DEFAULT_PLATES } from '@/core/constants/defaultPlates';
import { DEVICE_MODEL, type DeviceModel } from '@/core/constants/deviceModels';
import { ACTIVITY_NUMBER_ON_WATCH, ACTIVITY_ON_WATCH_BY_PROVIDER } from '@/exercise/activityLists';

const { SELA_GPS } = DEVICE_MODEL;

/** How many exercises the model's own menu holds. */
export const exerciseLimitOf = (model: DeviceModel | null) =>
  ACTIVITY_NUMBER_ON_WATCH[model ?? 'none'] ?? ACTIVITY_NUMBER_ON_WATCH.none;

const offeredBy = (model: DeviceModel | null) => ACTIVITY_ON_WATCH_BY_PROVIDER[model ?? SELA_GPS];

const alphabet = new Intl.Collator('pt-BR');

/** The exercises that a watch can hold, by name. */
export const exercisesOf = (model: DeviceModel | null) =>
  [...offeredBy(model)].sort((a, b) => alphabet.compare(a.NAME, b.NAME));

/**
 * What the editor starts from: the stored list, without the codes that only an earlier watch had. Exercises without a
 * card stay in it, and so on the watch.
 */
export function startingList(model: DeviceModel | null, stored: readonly number[]) {
  const limit = exerciseLimitOf(model);
  const codes = Object.values(ACTIVITY_TYPE_BY_PROVIDER[model ?? SELA_GPS]);
  const own = stored.filter((code) => codes.includes(code));
  // A full list of exercises that aren't shown could not be changed at all.
  const isEditable =
    own.length < limit || own.some((code) => offeredBy(model).some(({ TYPE }) => TYPE === code));
  if (own.length > 0 && own.length <= limit && isEditable) return own;
  return model ? DEFAULT_PLATES[model] : [];
}

/** The watch shows them in the order in which they were switched on. The last one stays. */
export function toggled(list: readonly number[], code: number, limit: number) {
  if (list.includes(code)) return list.length > 1 ? list.filter((other) => other !== code) : list;
  return list.length < limit ? [...list, code] : list;
}

/** Another order alone is no change. */
export const areSameExercises = (some: readonly number[], others: readonly number[]) =>
  some.every((code) => others.includes(code)) && others.every((code) => some.includes(code));

/** What stands above the editor. */
export const explanationOf = (model: DeviceModel | null) =>
  `Escolha até ${exerciseLimitOf(model)} exercícios para iniciar pelo relógio. Essas atividades poderão ser alteradas quando precisar pela tela de exercício.`;
