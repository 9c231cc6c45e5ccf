/*
 * Checks the time helpers against fixed results, and `inWireForm` against the date library itself
 * in several time zones.
 */
import { dayjs } from 'ui-kit/base';
import { travelHome, travelTo } from '../../test/travelTo';
import * as time from './time';

afterAll(travelHome);

// The helpers run while this table is built, before the first test. 3570 seconds are 59.5 minutes
// and round up to one hour, whereas 3779 seconds are 62.98 minutes and are cut to 62.
it.each([
  [time.formatMinutesToHoursMinutes(605), '10h05'],
  [time.separateMinutesIntoHourMinutes(125.9), { hours: 2, minutes: 5, formattedMinutes: '05' }],
  [time.separateSecondsIntoHourMinutes(3570), { hours: 1, minutes: 0, formattedMinutes: '00' }],
  [time.formatSecondsToHoursMinutes(3779), '1h02'],
  [time.formatSecondsToHourMinuteSecond(3725.9), '01:02:05'],
  [time.formatSecondsToHourMinuteSecond(90000), '01:00:00'],
  [time.formatStringTimeWithZero('8:5'), '08:05'],
  [time.formatHourNumberLabel(-15), '0 hora'],
  [time.formatHourNumberLabel(119), '1 hora'],
  [time.formatHourNumberLabel(120), '2 horas'],
])('writes a time as %j', (written, expected) => {
  expect(written).toEqual(expected);
});

it.each([
  [180, -3],
  [-330, 5.5],
  [0, 0],
])('takes %i minutes behind UTC as the zone %d', (minutes, zone) => {
  // `toBe` tells 0 from -0, so the row for UTC also needs the helper to subtract from 0 instead of
  // negating.
  jest.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(minutes);
  expect(time.getCurrentTimezone()).toBe(zone);
});

it.each(['UTC', 'America/Sao_Paulo', 'America/St_Johns', 'Asia/Kathmandu', 'Europe/Lisbon'])(
  'writes moments in %s as the date library does',
  (zone) => {
    // The two without an offset don't match the helper's pattern. The last one matches but has a
    // thirteenth month, so it reaches the fallback by way of a failed parse.
    const moments = [
      '2026-12-31T23:59:59-03:00',
      '2026-07-01T00:00:00.999Z',
      // The hour that Lisbon has twice.
      '2026-10-25T00:30:00+00:00',
      '2026-10-25T01:30:00+00:00',
      '2026-12-17T15:20:00',
      '2026-12-17',
      '2026-13-45T00:00:00Z',
    ];
    travelTo(zone);
    expect(moments.map(time.inWireForm)).toEqual(moments.map((moment) => dayjs(moment).format()));
  },
);
