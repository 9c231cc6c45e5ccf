/*
 * Runs `readAs` over two tables: payloads that are read, with the gaps filled in, and payloads
 * that are refused with a TypeError.
 */
import { figure, flag, measure, moment, optional, readAs, required, type Shape, text, whole } from './shape';

const day = {
  date: required(moment),
  steps: figure,
  pulse: measure,
  notes: [text],
  goal: { met: flag },
} as const;
/**
 * What a day with nothing but its date gains. `pulse` isn't listed, because a missing measure
 * stays undefined instead of becoming 0, and `toEqual` ignores undefined members.
 */
const EMPTY = { steps: 0, notes: [], goal: { met: false } };
const date = '2026-12-17';

it.each<[string, Shape, unknown, unknown]>([
  ['missing members', day, { date }, { date, ...EMPTY }],
  ['null members', day, { date, steps: null, pulse: null, notes: null, goal: null }, { date, ...EMPTY }],
  ['digits', day, { date, steps: '12', pulse: '0' }, { date, ...EMPTY, steps: 12, pulse: 0 }],
  ['no others than those named', day, { date, token: 'secret' }, { date, ...EMPTY }],
  [
    'a list with entries that are none',
    [day],
    [null, 7, {}, { date: 'soon' }, { steps: 5 }, { date }],
    [{ date, ...EMPTY }],
  ],
  ['a measure in its place', [figure], [60, null, 62], [60, 0, 62]],
  ['null in place of a list', [day], null, []],
  ['an empty answer', optional(day), '', undefined],
  ['all that was measured, though it was nothing', { mean: figure }, { mean: null }, { mean: 0 }],
])('reads %s', (_, shape, value, expected) => {
  expect(readAs(shape, value)).toEqual(expected);
});

// `{ title }` holds none of the shape's members and is refused, whereas `{ mean: null }` above
// names one and reads as 0. `whole` refuses a list for the null entry that a plain list drops.
it.each<[string, Shape, unknown]>([
  ['null', { mean: figure }, null],
  ['another record', { mean: figure }, { title: 'Em manutenção' }],
  ['a record without what it needs', day, { steps: 5 }],
  ['a record in place of a list', [day], { date }],
  ['a list that has to be whole, for one entry', whole(day), [{ date }, null]],
])('refuses %s', (_, shape, value) => {
  expect(() => readAs(shape, value)).toThrow(TypeError);
});
