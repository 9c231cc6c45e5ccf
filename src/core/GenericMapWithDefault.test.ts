import { GenericMapWithDefault } from './GenericMapWithDefault';

const values = [
  { models: ['Kova', 'Tarn'], alarms: 5 },
  { models: ['Vesk'], alarms: 10 },
];

it('finds an entry under each of its keys, and its default under any other', () => {
  const options = { values, extractKey: ({ models }: (typeof values)[0]) => models };
  const alarmsOf = (map: GenericMapWithDefault<string, (typeof values)[0]>) =>
    ['Kova', 'Tarn', 'Vesk', 'Sela', null].map((model) => map.get(model)?.alarms);
  expect(alarmsOf(new GenericMapWithDefault(options))).toEqual([5, 5, 10, undefined, undefined]);
  expect(
    alarmsOf(new GenericMapWithDefault({ ...options, defaultValue: { models: [], alarms: 3 } })),
  ).toEqual([5, 5, 10, 3, 3]);
});
