import { watchSleepRecord } from '@/bridge/records';
import { readAs } from '@/bridge/shape';
import { heardRecords } from './heardRecords';

it.each([
  ['its end', '2026-12-17T06:40:00-03:00', '2026-12-17T08:10:00-03:00'],
  ['its day', '2026-12-17T00:00:00-03:00', '2026-12-17T00:00:00-03:00'],
])('keeps a night once that went on after it was told, where the watch dates it by %s', (_, first, last) => {
  jest.useFakeTimers({ now: new Date('2026-12-17T12:00:00-03:00') });
  const night = (date: string, endItem: string) =>
    readAs(watchSleepRecord, {
      date,
      sleep: { items: [{ startItem: '2026-12-17T00:40:00-03:00', endItem, typeItem: 2 }] },
    });
  const whole = night(last, '2026-12-17T08:10:00-03:00');
  for (const told of [night(first, '2026-12-17T06:40:00-03:00'), whole, whole])
    heardRecords.complete('nina', 'watch', { historysleep: [told] });
  expect(heardRecords.nightsOf('nina')).toEqual([whole]);
});
