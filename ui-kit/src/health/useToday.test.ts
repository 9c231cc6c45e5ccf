/*
 * Puts the clock at 23:10 in a given time zone, lets the hook's next timer run, and expects the
 * new day to have just begun, also where clocks change at midnight.
 */
import { act, renderHook } from '@testing-library/react-native';
import { travelHome, travelTo } from '../../../test/travelTo';
import { useToday } from './useToday';

afterEach(travelHome);

it.each([
  ['in the evening', 'America/Sao_Paulo', '2026-12-17T23:10-03:00', '2026-12-18T00:00-03:00'],
  ['in an hour that comes again', 'America/Santiago', '2027-04-03T23:10-03:00', '2027-04-04T00:00-04:00'],
  ['in an hour that has come again', 'America/Santiago', '2027-04-03T23:10-04:00', '2027-04-04T00:00-04:00'],
  ['before a day without a midnight', 'America/Santiago', '2026-09-05T23:10-04:00', '2026-09-06T01:00-03:00'],
])('rests until the next day begins %s', (_, timeZone, now, tomorrow) => {
  travelTo(timeZone);
  jest.useFakeTimers({ now: new Date(now) });
  const { result } = renderHook(useToday);
  // Runs one timer only, so waking too early fails: where 23:10 comes again, the next day is 110
  // minutes away, not 50.
  act(() => jest.advanceTimersToNextTimer());
  expect([Date.now(), result.current]).toEqual(Array(2).fill(Date.parse(tomorrow)));
});
