import { watchSleepRecord } from '@/bridge/records';
import { readAs } from '@/bridge/shape';
import { heardRecords } from './heardRecords';

it.each([
  ['its end', '2026-12-17T06:40:00-03:00', '2026-12-17T08:10:00-03:00'],
  ['its day', '2026-12-17T00:00:00-03:00', '2026-12-17T00:00:00-03:00'],
  ['its end, without stages', '2026-12-17T06:40:00-03:00', '2026-12-17T08:10:00-03:00', 0],
])('keeps a night once that went on after it was told, dated by %s', (_, first, last, stages = 1) => {
  jest.useFakeTimers({ now: new Date('2026-12-17T12:00:00-03:00') });
  const night = (date: string, endItem: string, totalSleepMinutes: number) => {
    const items = [{ startItem: '2026-12-17T00:40:00-03:00', endItem, typeItem: 2 }].slice(0, stages);
    return readAs(watchSleepRecord, { date, sleep: { totalSleepMinutes, items } });
  };
  const whole = night(last, '2026-12-17T08:10:00-03:00', 450);
  for (const told of [night(first, '2026-12-17T06:40:00-03:00', 360), whole, whole])
    heardRecords.complete('nina', 'watch', { historysleep: [told] });
  expect(heardRecords.nightsOf('nina')).toEqual([whole]);
});

it.each([
  ['gives up after a week what the account refuses', [1, 8, 9], []],
  ['keeps what the account was never to take, however long its user had no watch', [12, 18], ['2026-12-17']],
])('%s', (_, syncedAfter, left) => {
  const begin = new Date('2026-12-17T12:00:00-03:00').getTime();
  jest.useFakeTimers({ now: begin });
  const date = '2026-12-17T06:40:00-03:00';
  heardRecords.complete('rui', 'watch', {
    historysleep: [readAs(watchSleepRecord, { date, sleep: { totalSleepMinutes: 360 } })],
  });
  heardRecords.complete('rui', 'watch', {
    historypedometer: [{ date, pedometer: 5000, calorie: 0, distance: 0 }],
  });
  heardRecords.leaveWatch('rui');
  let told: object = {};
  for (const days of syncedAfter) {
    jest.setSystemTime(begin + days * 24 * 3600 * 1000);
    told = heardRecords.complete('rui', 'watch', { historysleep: [] });
    told = { ...told, ...heardRecords.complete('rui', 'watch', { historypedometer: [] }) };
  }
  const kept = left.map(() => expect.objectContaining({ date }));
  expect(told).toEqual({ historysleep: kept, historypedometer: kept });
});

it('takes neither hours without a pulse nor nights without sleep for what an emptied watch has kept', () => {
  const date = '2026-12-17T00:00:00-03:00';
  const steps = (pedometer: number) =>
    heardRecords.complete('lia', 'watch', {
      historypedometer: [{ date, pedometer, calorie: 0, distance: 0 }],
    });
  const sleep = (totalSleepMinutes: number) =>
    heardRecords.complete('lia', 'watch', {
      historysleep: [readAs(watchSleepRecord, { date, sleep: { totalSleepMinutes } })],
    });
  jest.useFakeTimers({ now: new Date('2026-12-17T19:20:00-03:00') });
  const lastNight = sleep(420);
  steps(5000);
  heardRecords.emptyWatch('lia', 'watch');
  heardRecords.leaveWatch('lia');

  jest.setSystemTime(new Date('2026-12-17T21:20:00-03:00'));
  const avgValues = [{ timestamp: '2026-12-17T10:00:00-03:00', value: 0 }];
  heardRecords.complete('lia', 'watch', {
    historyheartrate: [{ date, items: { avgValues, otherValues: [] } }],
  });
  expect(sleep(0)).toEqual(lastNight);
  expect(steps(300)).toMatchObject({ historypedometer: [{ pedometer: 5300 }] });
});
