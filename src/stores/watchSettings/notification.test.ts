/*
 * Checks which notification switches reach the simulated watch, and which apps are offered as rows
 * for a model. The first test drives the store through a signed-in app and compares the watch's
 * last settings with the store's value. The others call `getInstalledAppsFromModel` directly and
 * vary the phone's platform and installed apps.
 */
import { system } from 'ui-kit/base';
import { WatchSettings } from '@/core/backend/WatchSettings';
import { DEVICE_MODEL } from '@/core/constants/deviceModels';
import { freshPhone } from '../../../test/freshPhone';
import { startSignedIn } from '../../../test/startSignedIn';
import { answered } from '../../../test/time';
import { getInstalledAppsFromModel } from './getInstalledAppsFromModel';
import { useNotificationContext } from './notification';

// `requireActual` loads the web variant itself, which then stands in for the platform's module in
// all tests of this file.
jest.mock('@/platform/isAppInstalled', () => jest.requireActual('@/platform/isAppInstalled.web'));

const { KOVA_VESK, SELA_GPS } = DEVICE_MODEL;
const { watch } = globalThis.simulator;

beforeEach(freshPhone);

it("keeps the first pairing's switches out of the document, and lets a document without any empty them", async () => {
  const { now } = await startSignedIn(KOVA_VESK, useNotificationContext);
  const { actions } = now();
  await answered(() => actions.setNotifications({ CALLS: true }));
  await answered(() => actions.setNotifications(null));
  // SMS was never chosen, so it follows ALL_APPS, which is missing too and counts as off. The
  // store still holds just the one chosen switch.
  expect(watch.settings.manageNotifications?.[0]).toMatchObject({ CALLS: true, SMS: false });
  expect(now().data.notification).toEqual({ CALLS: true });

  const document = await WatchSettings.getWatchSettings();
  await answered(() => actions.setNotificationsFromUserSettings(document, true));
  // The document has no switches although CALLS was set above, as `setNotifications` saves nothing
  // there. An empty choice is sent as it is, without being filled up with false.
  expect(watch.settings.manageNotifications?.[0]).toEqual({});
  expect(now().data.notification).toEqual({});
});

describe('the apps that a watch can show', () => {
  const titles = async (model: string | null) =>
    (await getInstalledAppsFromModel(model)).map(({ title }) => title);

  // Both WhatsApp packages lead to the same row, Discord gets none, and the rows do not follow the
  // order of the installed packages.
  it.each([
    [['com.whatsapp'], ['WhatsApp / WBusiness']],
    [['com.whatsapp.w4b'], ['WhatsApp / WBusiness']],
    [
      ['com.itau', 'com.taxis99', 'com.twitter.android', 'com.discord'],
      ['X', '99 Taxi', 'Itaú'],
    ],
    [[], []],
  ])('on an Android phone with %j are %j', async (installedApps, expected) => {
    globalThis.simulator.phone = { installedApps };
    expect(await getInstalledAppsFromModel(KOVA_VESK)).toEqual(
      expected.map((title) => ({ title, service: title, iconName: title.toLowerCase() })),
    );
  });

  it.each(Object.values(DEVICE_MODEL))(
    'on iOS are all that an Android phone can have, for %s',
    async (model) => {
      // Taken before the platform is switched, so that it holds the Android list to compare with.
      const all = await titles(model);
      expect(all.length > 0).toBe(model !== null && model !== SELA_GPS);
      jest.replaceProperty(system, 'isIos', true);
      // With no app installed the list must still be full, which shows that iOS does not depend on
      // this list.
      globalThis.simulator.phone = { installedApps: [] };
      expect(await titles(model)).toEqual(all);
    },
  );
});
