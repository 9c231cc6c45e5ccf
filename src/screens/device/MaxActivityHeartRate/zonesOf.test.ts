/*
 * Checks the ranges for two maxima, where 195 gives halves: 175.5 must become 176.
 */
import { zonesOf } from './zonesOf';

it.each([
  [190, ['171-190', '152-171', '133-152', '114-133', '95-114']],
  [195, ['176-195', '156-176', '137-156', '117-137', '98-117']],
])('divides the heart rates up to %d, halves going up', (max, ranges) => {
  expect(zonesOf(max).map(({ range }) => range)).toEqual(ranges);
});
