/*
 * Follows the stored places of watches through two pairings by one user, with a stranger's id put
 * in between. What is visible must depend on the last user's id, while the entries themselves stay
 * on the phone until they are forgotten.
 */
import { BrevanoCore } from '@/bridge/BrevanoCore';
import { useUserContext } from '@/container';
import { TOKEN_KEYS } from '@/core/constants/account';
import { DEVICE_MODEL, type DeviceModel } from '@/core/constants/deviceModels';
import { Storage } from '@/core/storage';
import { forgetPlacesOf } from '@/watch/watchOwners';
import { freshPhone } from '../../../../test/freshPhone';
import { startSignedIn } from '../../../../test/startSignedIn';
import { pass, SECOND } from '../../../../test/time';
import { readLocations } from './deviceLocations';

const { KOVA, TARN } = DEVICE_MODEL;

/**
 * Sorted by name, so nothing is said here of the order in time.
 */
const seen = async () => (await readLocations()).map(({ name }) => name).sort();

/** Answers who it was. */
async function pairAndSignOut(model: DeviceModel) {
  const app = await startSignedIn(model, () => useUserContext(({ data }) => data.loggedUser.id));
  // Read before signing out, while the store still has the user.
  const userId = app.now() ?? '';
  await app.signOut();
  await pass(SECOND);
  app.close();
  return userId;
}

it('shows a user where his own watches were, also when he comes back, and leaves nothing of who is no more', async () => {
  await freshPhone();
  const userId = await pairAndSignOut(KOVA);
  await Storage.storeData(TOKEN_KEYS.LAST_USER_ID, 'another');
  expect(await seen()).toEqual([]);
  await pairAndSignOut(TARN);
  await Storage.storeData(TOKEN_KEYS.LAST_USER_ID, userId);
  expect(await seen()).toEqual([KOVA, TARN]);
  await forgetPlacesOf(userId);
  // Asks the bridge directly, as readLocations would also hide entries that are merely someone
  // else's.
  expect(await BrevanoCore.getLastDeviceLocation()).toEqual([]);
});
