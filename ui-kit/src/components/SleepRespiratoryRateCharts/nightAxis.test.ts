/*
 * Checks which places `nightAxis` gives to the ends of a night and how it labels them, by laying
 * different registered dates over one run of hourly slots. Places count from 20:00 as 1, so 23:00
 * is 4, 02:00 is 7 and 06:00 is 11.
 */
import { nightAxis } from './nightAxis';

const slot = (hour: string, value: number) => ({
  startDate: `2026-05-12T${hour}:00:00-03:00`,
  value,
  min: value,
  max: value,
});
const chartData = [slot('00', 0), slot('02', 14), slot('05', 15), slot('06', 0)];
const dates = (first: string, last: string) => ({
  firstRegisteredDate: `2026-05-${first}:00-03:00`,
  lastRegisteredDate: `2026-05-${last}:00-03:00`,
});

// In the last case 19:40 has place 24, behind the 7 of the first measured hour, so 02:00 takes its
// place.
it.each([
  ['the first to the last reading', dates('11T23:40', '12T06:05'), [4, 11], ['23:40', '06:05']],
  [
    'an hour to the next, when all readings are of one',
    { ...dates('11T20:05', '11T20:50'), chartData: [slot('20', 14)] },
    [1, 2],
    ['20:05', '20:50'],
  ],
  ['the first to the last hour with a value, without dates', {}, [7, 10], ['02:00', '05:00']],
  [
    'its first hour, when it was begun before that',
    dates('11T19:40', '12T05:10'),
    [7, 10],
    ['02:00', '05:10'],
  ],
])('a night goes from %s', (_, night, at, labels) => {
  // `night` is spread last so that a case can bring slots of its own.
  expect(nightAxis({ chartData, ...night })).toMatchObject({ at, labels });
});

// The one slot left has the value 0, so the dates beside it do not count. The room at each side is
// 0.1 * 7 = 0.7, hence 0.3 to 7.7.
it('a night without readings has an axis all the same', () => {
  const empty = { ...dates('12T00:00', '12T06:00'), chartData: chartData.slice(0, 1) };
  for (const night of [undefined, null, empty])
    expect(nightAxis(night)).toEqual({
      range: [expect.closeTo(0.3), expect.closeTo(7.7)],
      at: [1, 7],
      labels: ['00:00', '06:00'],
    });
});
