/*
 * Checks the texts made from a bar's start, and the rounding of a range's inner ticks.
 */
import { dayOfBar, fourTicks, hourOfBar, hourSpanOfBar, monthOfBar } from './axes';

// A string loses its offset before it is read, so the machine's time zone can't shift it.
it('names day and hour as the backend wrote them, whatever the clock of today says', () => {
  expect(dayOfBar('2026-12-05T00:00:00+05:00')).toBe('05/12');
  expect(monthOfBar('2026-03-01T00:00:00+05:00')).toBe('Março');
  expect(hourOfBar('2026-12-05T01:00:00+05:00')).toBe('01:00 hora');
  expect(hourOfBar(new Date(2026, 11, 5, 14))).toBe('14:00 horas');
  expect(hourSpanOfBar('2026-12-05T23:00:00+05:00')).toBe('23h - 0h');
});

it.each([
  [
    [80, 100],
    [80, 87, 93, 100],
  ],
  [
    [42, 158],
    [42, 81, 119, 158],
  ],
] as const)('marks %j at %j', (range, ticks) => {
  // From 42 to 158 a third is 38.67, so 80.67 becomes 81 and 119.33 becomes 119.
  expect(fourTicks(range)).toEqual(ticks);
});
