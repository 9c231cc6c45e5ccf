/*
 * Checks the starting list as a plain function, then drives the mounted editor through its
 * switches, its ref and the store. Opening it returns a function that saves a list to the store,
 * as if the change came from elsewhere, while final reads through the ref the list the user has
 * arrived at. The ref belongs to the module, and each mount fills it anew.
 */
import { act, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { useWatchDisplayContext } from '@/container';
import { ACTIVITY_NAME, IDO_ACTIVITY_TYPE } from '@/core/constants/activities';
import { VESK_DEFAULT_ACTIVITY_TYPES } from '@/core/constants/defaultPlates';
import { DEVICE_MODEL, type DeviceModel } from '@/core/constants/deviceModels';
import { freshPhone } from '../../../test/freshPhone';
import { flip, showSignedIn, switchNames } from '../../../test/showSignedIn';
import { answered } from '../../../test/time';
import { ActivitiesOnTheWatch, type ActivitiesOnTheWatchHandle } from './ActivitiesOnTheWatch';
import { exercisesOf, startingList } from './exercisesOnWatch';

const { SELA_SPORT, KOVA, KOVA_VESK, KOVA_VESK_PIRO } = DEVICE_MODEL;

/**
 * Codes are looked up by the name on the card, so the tests repeat no numbers. A missing name
 * gives NaN, which keeps the type a number.
 */
const codeOf = (name: string) =>
  exercisesOf(SELA_SPORT).find(({ NAME }) => NAME === name)?.TYPE ?? Number.NaN;
const [WALK, RUN, BIKE, YOGA] = [codeOf('Caminhada'), codeOf('Corrida'), codeOf('Bike'), codeOf('Yoga')];
/**
 * With RUN these make nine stored codes, but startingList drops unknown ones before it compares
 * the count with the limit.
 */
const UNKNOWN = [901, 902, 903, 904, 905, 906, 907, 908];
/** As many as a Sela Sport holds. */
const WITHOUT_CARD = [ACTIVITY_NAME.VOLEI, ACTIVITY_NAME.SUP, ACTIVITY_NAME.ZIDA].map(
  (name) => IDO_ACTIVITY_TYPE[name] ?? Number.NaN,
);

const editor = createRef<ActivitiesOnTheWatchHandle>();
const final = () => editor.current?.getWatchExerciseListData().finalWatchExerciceList;

/**
 * The saver is bound to the model that was opened and goes through the store's own action, so the
 * editor hears of the list in the usual way.
 */
async function open(model: DeviceModel) {
  const app = await showSignedIn(model, useWatchDisplayContext);
  await app.show(<ActivitiesOnTheWatch ref={editor} />);
  return (plates: number[]) =>
    answered(() => app.now().actions.setWatchSport({ plates, paired_model: model }));
}

beforeEach(freshPhone);

// Each row holds the model, the stored list and the expected start. A Sela Sport holds three, so
// four stored codes give way to the default. So do three without a card: they fill the list and no
// switch could free a place. A Kova merely loses the unknown 901.
it.each<[DeviceModel, number[], number[]]>([
  [KOVA, [YOGA, 901, RUN], [YOGA, RUN]],
  [KOVA_VESK, [...VESK_DEFAULT_ACTIVITY_TYPES], [...VESK_DEFAULT_ACTIVITY_TYPES]],
  [KOVA_VESK_PIRO, [RUN, ...UNKNOWN], [RUN]],
  [SELA_SPORT, [], [WALK, RUN, BIKE]],
  [SELA_SPORT, [YOGA, WALK, RUN, BIKE], [WALK, RUN, BIKE]],
  [SELA_SPORT, WITHOUT_CARD, [WALK, RUN, BIKE]],
])('starts on %s with the stored %j from %j', (model, stored, initial) => {
  expect(startingList(model, stored)).toEqual(initial);
});

// Three are on at first, so Yoga is refused and its card is dimmed. Switching off Caminhada and
// Corrida leaves Bike, which stays on as the last one. Yoga and Caminhada are then appended in
// that order.
it('keeps between one exercise and the limit, in the order of choosing', async () => {
  await open(SELA_SPORT);
  expect(switchNames().slice(-4)).toEqual(['Tênis', 'Treino', 'Trilha', 'Yoga']);
  const lastCard = () => screen.getAllByTestId('brevano-simple-card').at(-1);
  await flip('Yoga');
  expect(switchNames(true)).toEqual(['Bike', 'Caminhada', 'Corrida']);
  expect(lastCard()).toHaveStyle({ opacity: 0.5 });

  for (const name of ['Caminhada', 'Corrida', 'Bike']) await flip(name);
  expect(lastCard()).not.toHaveStyle({ opacity: 0.5 });
  await flip('Yoga');
  await flip('Caminhada');
  expect(final()).toEqual([BIKE, YOGA, WALK]);

  // Resetting drops the edit, so the list is again the one derived from the store.
  act(() => editor.current?.resetWatchExerciseList());
  expect(final()).toEqual([WALK, RUN, BIKE]);
});

// Yoga arrives from the store and Bike is added by hand, which makes the list an edit. The later
// save of RUN therefore leaves it alone.
it('follows the store until the user has changed something', async () => {
  const save = await open(SELA_SPORT);
  await save([YOGA]);
  expect(switchNames(true)).toEqual(['Yoga']);
  await flip('Bike');
  await save([RUN]);
  expect(final()).toEqual([YOGA, BIKE]);
});

it('draws only the row that is switched, of a hundred', async () => {
  await open(KOVA_VESK);
  // Props are compared by identity: a row that is rendered again gets a new props object, and one
  // that memo skips keeps the old one.
  const drawings = () => screen.getAllByTestId('brevano-simple-card').map(({ props }) => props);
  const before = drawings();
  // The flip must not fill the list or free a place in a full one, since either would change the
  // dimming of other rows and redraw them too.
  await flip('Abdominal');
  // All hundred and not just the first ten: the deferred rows have been drawn by now.
  expect(before).toHaveLength(100);
  expect(drawings().filter((props, row) => props !== before[row])).toHaveLength(1);
});
