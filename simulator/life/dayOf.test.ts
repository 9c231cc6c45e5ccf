/*
 * Checks that a day asked about halfway through agrees with the same day asked about later.
 */
import { dayOf } from './dayOf';

it('never changes what has been measured, however late one asks', () => {
  const afternoon = new Date('2026-12-22T15:20').getTime();
  const soFar = dayOf('2026-12-22', afternoon);
  const whole = dayOf('2026-12-22', new Date('2026-12-24T09:00').getTime());

  const before = <Entry extends { at: number }>(entries: Entry[]) =>
    entries.filter(({ at }) => at < afternoon);
  expect(soFar.heartRate).toEqual(before(whole.heartRate));
  expect(soFar.stress).toEqual(before(whole.stress));
  expect(soFar.oxygen).toEqual(before(whole.oxygen));
  // The hour that has begun still grows.
  expect(soFar.hours.slice(0, -1)).toEqual(whole.hours.slice(0, 15));
  expect([soFar.night, soFar.exercises]).toEqual([whole.night, whole.exercises]);
});
