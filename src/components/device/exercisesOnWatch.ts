import { ACTIVITY_NAME, IDO_ACTIVITY_TYPE } from '@/core/constants/activities';
import { VESK_DEFAULT_ACTIVITY_TYPES, VESK_GPS_DEFAULT_ACTIVITY_TYPES } from '@/core/constants/defaultPlates';
import { DEVICE_MODEL, type DeviceModel } from '@/core/constants/deviceModels';
import { ACTIVITY_NUMBER_ON_WATCH, ACTIVITY_ON_WATCH_BY_PROVIDER } from '@/exercise/activityLists';

const { SELA_GPS, SELA_SPORT, KOVA, KOVA_GPS, KOVA_VESK, KOVA_VESK_GPS } = DEVICE_MODEL;

const codesOf = (...activities: (keyof typeof ACTIVITY_NAME)[]) =>
  activities.flatMap((activity) => IDO_ACTIVITY_TYPE[ACTIVITY_NAME[activity]] ?? []);

const DEFAULT_LISTS: Partial<Record<DeviceModel, readonly number[]>> = {
  [SELA_SPORT]: codesOf('WALKING', 'RUNNING', 'BIKE'),
  [KOVA]: codesOf('RUNNING', 'WALKING', 'BIKE', 'HIKING', 'CLIMBING', 'TREADMILL', 'SPINNING', 'YOGA'),
  [KOVA_GPS]: codesOf(
    'RUNNING',
    'WALKING',
    'TREADMILL',
    'BIKE',
    'SPINNING',
    'BEACH_TENIS',
    'POOL_SWIMMING',
    'SUP',
  ),
  [KOVA_VESK]: VESK_DEFAULT_ACTIVITY_TYPES,
  [KOVA_VESK_GPS]: VESK_GPS_DEFAULT_ACTIVITY_TYPES,
};

const DROPS_UNKNOWN_CODES: readonly (DeviceModel | null)[] = [KOVA, KOVA_GPS, KOVA_VESK, KOVA_VESK_GPS];

/** How many exercises the model's own menu holds. */
export const exerciseLimitOf = (model: DeviceModel | null) =>
  ACTIVITY_NUMBER_ON_WATCH[model ?? 'none'] ?? ACTIVITY_NUMBER_ON_WATCH.none;

const offeredBy = (model: DeviceModel | null) => ACTIVITY_ON_WATCH_BY_PROVIDER[model ?? SELA_GPS] ?? [];

const alphabet = new Intl.Collator('pt-BR');

/** Those that it can hold, by name. */
export const exercisesOf = (model: DeviceModel | null) =>
  [...offeredBy(model)].sort((a, b) => alphabet.compare(a.NAME, b.NAME));

/** What the editor shows at first, and what a change is measured against. The stored list may be another model's. */
export function startingLists(model: DeviceModel | null, stored: readonly number[]) {
  const limit = exerciseLimitOf(model);
  const known = stored.filter((code) => offeredBy(model).some(({ TYPE }) => TYPE === code));
  const shown = DROPS_UNKNOWN_CODES.includes(model) ? known : stored;
  // Nothing could be switched on, and nothing off.
  const isStuck = shown.length === limit && known.length === 0;
  if (shown.length > 0 && shown.length <= limit && !isStuck) return { initial: stored, shown };

  const defaults = (model && DEFAULT_LISTS[model]) ?? [];
  return { initial: defaults, shown: defaults };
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
