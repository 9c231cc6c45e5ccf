/*
 * Walks through the first-time settings as a user would, and checks which steps come for each
 * model and permission state. It also checks what is kept of them in storage and after signing
 * out. `walkThrough` follows the store from its first screen until it names `MainTab`, and joins
 * the shortened screen names into one line to compare.
 */
import { act } from '@testing-library/react-native';
import { system } from 'ui-kit/base';
import { useFirstTimeSettingsContext } from '@/container';
import { DEVICE_MODEL } from '@/core/constants/deviceModels';
import { FIRST_SETTINGS_FLAGS, Storage } from '@/core/storage';
import { PermissionResult } from '@/platform/permissions/permissionResult';
import { phonePermissions } from '@/platform/permissions/phonePermissions';
import { freshPhone } from '../../test/freshPhone';
import { startSignedIn } from '../../test/startSignedIn';
import { answered, pass } from '../../test/time';

const { KOVA, KOVA_VESK, SELA_GPS, TARN } = DEVICE_MODEL;
const { BLOCKED, DENIED, GRANTED } = PermissionResult;

type Store = ReturnType<typeof useFirstTimeSettingsContext>;

beforeEach(freshPhone);
// Also puts back the properties that a test replaced, such as `system.isIos`.
afterEach(() => jest.restoreAllMocks());

/** Answers the steps that came. */
async function walkThrough({ actions }: Store) {
  const steps: string[] = [];
  await act(async () => {
    let step: string = actions.getFirstScreenFirstSettings();
    // The store is asked with the full screen name; only the recorded one is shortened.
    for (; step !== 'MainTab'; step = actions.getNextScreenFirstSettings(step))
      steps.push(step.replace(/FirstPairing|Settings|Permission/g, ''));
  });
  await pass();
  return steps.join(' ');
}

it.each([
  [SELA_GPS, 'Goals PersonalInfo Notification SyncingData'],
  [TARN, 'Goals PersonalInfo Notification SyncingData Onboarding'],
  [KOVA, 'Goals PersonalInfo Exercise Notification SyncingData Onboarding'],
  [KOVA_VESK, 'Goals PersonalInfo Exercise Notification SyncingData'],
])('leads a %s through its steps', async (model, steps) => {
  const { now } = await startSignedIn(model, () => useFirstTimeSettingsContext());
  expect(await walkThrough(now())).toBe(steps);
});

// `asked` ends with a space because it is put straight before `Notification`. A blocked permission
// can't be asked for again, so it adds no step, and neither case applies on iOS.
it.each([
  { isIos: false, contacts: DENIED, hasAccess: false, asked: 'ContactsAndCalls NotificationAccess ' },
  { isIos: false, contacts: BLOCKED, hasAccess: true, asked: '' },
  { isIos: true, contacts: DENIED, hasAccess: false, asked: '' },
])('asks for what the phone may still grant: %j', async ({ isIos, contacts, hasAccess, asked }) => {
  const { now } = await startSignedIn(SELA_GPS, () => useFirstTimeSettingsContext());
  jest.replaceProperty(system, 'isIos', isIos);
  // Everything but the contacts is granted, so no other permission can add a step.
  jest
    .spyOn(phonePermissions, 'check')
    .mockImplementation(async (name) => (name === 'READ_CONTACTS' ? contacts : GRANTED));
  jest.replaceProperty(simulator.watch.permissions, 'readNotifications', hasAccess);
  // The steps depend on this check, so it has to be answered before the walk.
  await answered(now().actions.loadPermissionsCheck);
  expect(await walkThrough(now())).toBe(`Goals PersonalInfo ${asked}Notification SyncingData`);
});

it("keeps the other models' marks when it sets one before they were read", async () => {
  const { now } = await startSignedIn(TARN, () => useFirstTimeSettingsContext());
  // Written straight to storage after the start, so the store doesn't hold this mark when the walk
  // sets its own. Saving only what it holds would lose `KOVA`.
  await Storage.storeJsonData(FIRST_SETTINGS_FLAGS, { [KOVA]: true });
  await walkThrough(now());
  expect(await Storage.getJsonData(FIRST_SETTINGS_FLAGS)).toEqual({ [KOVA]: true, [TARN]: true });
});

it('forgets what a user entered when he signs out, but not which watches were set up', async () => {
  const { now, signOut } = await startSignedIn(TARN, () => useFirstTimeSettingsContext());
  // Gives the store something to forget; otherwise the empty object expected below would prove
  // nothing.
  act(() => now().actions.setFirstTimePersonalInfoSettingsData({ weight: 72.5 }));
  // Going through all the steps is what marks `TARN` as set up.
  await walkThrough(now());
  await signOut();
  expect(now().data).toEqual({
    firstTimeSettingsData: {},
    hasBeenThroughFirstSettingsFlags: { [TARN]: true },
  });
  // The mark has to outlast the sign-out in storage too, not just in the store's state.
  expect(await Storage.getJsonData(FIRST_SETTINGS_FLAGS)).toEqual({ [TARN]: true });
});
