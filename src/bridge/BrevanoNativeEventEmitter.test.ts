/*
 * Checks what listeners of `coreEmitter` hear when the native side emits. Raw events go in through
 * `DeviceEventEmitter`; the table pairs each with the form a listener should get. The last test
 * covers failures, which must be reported and not reach other listeners.
 */
import { DeviceEventEmitter } from 'react-native';
import { crashReporting } from '@/platform/services/crashReporting';
import { coreEmitter } from './BrevanoNativeEventEmitter';

const date = '2026-12-17T00:00:00-03:00';
const at = '2026-12-17T03:10:00-03:00';

// Missing lists become empty and missing numbers 0, while a record without a usable date or
// without its sleep is dropped. A heart rate without max and min takes both from its value, here
// 60, and an entry without a value goes.
it.each([
  [
    'history-sleep',
    {
      historysleep: [
        { date, sleep: { sleepScore: 80, items: null } },
        { date: null, sleep: { sleepScore: 70 } },
        { date, sleep: null },
      ],
    },
    {
      historysleep: [
        { date, sleep: { sleepScore: 80, totalSleepMinutes: 0, items: [], respiratoryRateItems: [] } },
      ],
    },
  ],
  [
    'history-heart-rate',
    {
      historyheartrate: [
        { date, items: { avgValues: [{ timestamp: at, value: 60, max: null }, { timestamp: at }] } },
        { date: 'ontem', items: { avgValues: [] } },
      ],
    },
    {
      historyheartrate: [
        { date, items: { avgValues: [{ timestamp: at, value: 60, max: 60, min: 60 }], otherValues: [] } },
      ],
    },
  ],
  ['activity-update-v2', { secondsDuration: 5, calories: null }, { secondsDuration: 5 }],
  ['activity-completed-v2', null, null],
  [
    'running-plan-activity-completed',
    { sportPlan: { planType: 1, sportPlanActionsResume: null }, heartRateZones: { warmUpTime: null } },
    { sportPlan: { planType: 1, sportPlanActionsResume: [] }, heartRateZones: { warmUpTime: 0 } },
  ],
] as const)('reads %s without what no record can be made of', (name, told, heard) => {
  const listener = jest.fn();
  const subscription = coreEmitter.addListener(name, listener);
  DeviceEventEmitter.emit(name, told);
  subscription.remove();
  // Extra fields in an object are tolerated, but array lengths must agree, so a record that should
  // have been dropped fails the test.
  expect(listener.mock.calls).toMatchObject([[heard]]);
});

it('ends an event that fails in its own listener, and reports it', async () => {
  const report = jest.spyOn(crashReporting, 'recordError');
  const failure = new Error('no such screen');
  const other = jest.fn();
  // The failing listener is added first, so the second one hearing the event shows that the
  // failure didn't stop it.
  const subscriptions = [
    coreEmitter.addListener('battery-status', () => {
      throw failure;
    }),
    coreEmitter.addListener('battery-status', other),
  ];
  DeviceEventEmitter.emit('battery-status', { battery: '80%' });
  // Null can't be read as a battery status. Each subscription fails on it separately, which gives
  // the two TypeErrors below, and neither listener is called.
  DeviceEventEmitter.emit('battery-status', null);
  // Lets pending callbacks run before the reports are counted.
  await new Promise(setImmediate);
  for (const subscription of subscriptions) subscription.remove();
  expect(other.mock.calls).toEqual([[{ battery: '80%' }]]);
  expect(report.mock.calls).toEqual([
    [failure, 'battery-status'],
    [expect.any(TypeError), 'battery-status'],
    [expect.any(TypeError), 'battery-status'],
  ]);
});
