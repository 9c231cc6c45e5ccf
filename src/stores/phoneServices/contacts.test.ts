import { system } from 'ui-kit/base';
import { DEVICE_MODEL, type DeviceModel } from '@/core/constants/deviceModels';
import { Logger } from '@/core/logger';
import { Storage } from '@/core/storage';
import { countContacts } from '@/platform/countContacts';
import { PermissionResult } from '@/platform/permissions/permissionResult';
import { Permission } from '@/watch/PermissionChecks';
import { Smartwatch } from '@/watch/Smartwatch';
import { freshPhone } from '../../../test/freshPhone';
import { startSignedIn } from '../../../test/startSignedIn';
import { answered } from '../../../test/time';
import { useContactsContext } from './contacts';

jest.mock('@/platform/countContacts');

const { KOVA_VESK, KOVA_VESK_GPS } = DEVICE_MODEL;
const HOUR = 60 * 60 * 1000;

const phoneCounts = jest.mocked(countContacts);
const record = () => Storage.getJsonData('useContactsContext-numberOfContactsWithDevice');

let copies: jest.SpyInstance;
let permission: jest.SpyInstance;
let errors: jest.SpyInstance;

async function start(model: DeviceModel = KOVA_VESK_GPS) {
  const app = await startSignedIn(model, useContactsContext);
  const { loadCachedData, sendAllContacts2Device } = app.now().actions;
  await answered(loadCachedData, 0);
  return { ...app, sync: () => answered(sendAllContacts2Device, 0), sendAllContacts2Device };
}

beforeEach(async () => {
  await freshPhone();
  phoneCounts.mockResolvedValue(120);
  copies = jest.spyOn(Smartwatch, 'syncContactsOnWatch');
  permission = jest
    .spyOn(Permission, 'checkReadContactsPermissions')
    .mockResolvedValue(PermissionResult.GRANTED);
  errors = jest.spyOn(Logger, 'error').mockImplementation(() => {});
});

it('copies them once for two syncs that overlap, and notes when in English', async () => {
  jest.setSystemTime(new Date(2026, 11, 5, 9, 3, 7));
  const app = await start();
  await answered(() => Promise.all([app.sendAllContacts2Device(), app.sendAllContacts2Device()]));
  expect(copies).toHaveBeenCalledTimes(1);
  expect(globalThis.simulator.watch.settings.syncContactsOnWatch).toBeDefined();
  expect(await record()).toEqual({
    deviceName: KOVA_VESK_GPS,
    contactCount: 120,
    lastSyncDate: expect.stringMatching(/^Sat Dec 05 2026 09:03:07 GMT[+-]\d{4}$/),
  });
});

it.each([
  { hours: 47.99, count: 120, model: KOVA_VESK_GPS, again: false },
  { hours: 48, count: 120, model: KOVA_VESK_GPS, again: true },
  { hours: -1, count: 120, model: KOVA_VESK_GPS, again: true },
  { hours: 1, count: 121, model: KOVA_VESK_GPS, again: true },
  { hours: 1, count: 120, model: KOVA_VESK, again: true },
])('copies $count again for a $model, $hours hours and a restart later: $again', async (later) => {
  const app = await start();
  await app.sync();
  app.close();
  jest.setSystemTime(Date.now() + later.hours * HOUR);
  phoneCounts.mockResolvedValue(later.count);
  await (await start(later.model)).sync();
  expect(copies).toHaveBeenCalledTimes(later.again ? 2 : 1);
});

it.each([
  ['on iOS', () => jest.replaceProperty(system, 'isIos', true), undefined],
  [
    'without the permission',
    () => permission.mockResolvedValue(PermissionResult.DENIED),
    'Permission to read contacts was not granted.',
  ],
  [
    "that can't be counted",
    () => phoneCounts.mockRejectedValue(new Error('busy')),
    'Error syncing contacts:',
  ],
])('neither copies nor notes contacts %s', async (_, hinder, logged) => {
  const app = await start();
  hinder();
  await app.sync();
  expect(copies).not.toHaveBeenCalled();
  expect(await record()).toBeNull();
  expect(errors.mock.calls[0]?.[0]).toBe(logged);
});

it('copies them anew for whoever comes after a sign-out', async () => {
  const app = await start();
  await app.sync();
  await app.signOut();
  await answered(() => globalThis.simulator.watch.pair(KOVA_VESK_GPS));
  await app.sync();
  expect(copies).toHaveBeenCalledTimes(2);
});
