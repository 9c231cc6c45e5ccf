/*
 * Plays the same story through mounted screens, up to the deletion of the account with its two
 * confirmations. After that the phone must hold no place at all.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { BrevanoCore } from '@/bridge/BrevanoCore';
import { TOKEN_KEYS } from '@/core/constants/account';
import { DEVICE_MODEL } from '@/core/constants/deviceModels';
import { Storage } from '@/core/storage';
import { DeleteAccount } from '@/screens/account/DeleteAccount/DeleteAccount';
import { freshPhone } from '../../../../test/freshPhone';
import { showSignedIn } from '../../../../test/showSignedIn';
import { pass, passInSteps, SECOND } from '../../../../test/time';
import { readLocations } from './deviceLocations';

const { KOVA, TARN } = DEVICE_MODEL;

/**
 * Left unsorted, so the expectations below also check the order.
 */
const seen = async () => (await readLocations()).map(({ name }) => name);

it('shows a user where his own watches were, also when he comes back, until his account is deleted', async () => {
  await freshPhone();
  let app = await showSignedIn(KOVA, () => undefined);
  await app.signOut();
  await pass(SECOND);
  app.close();
  await Storage.storeData(TOKEN_KEYS.LAST_USER_ID, 'another');
  expect(await seen()).toEqual([]);

  app = await showSignedIn(TARN, () => undefined);
  // TARN was paired last and comes first. KOVA is back too, since its owner has signed in again.
  expect(await seen()).toEqual([TARN, KOVA]);

  await app.show(<DeleteAccount />);
  // The second button is looked for only after the first was pressed and three seconds have
  // passed.
  for (const name of ['Sim, excluir minha conta', 'Tenho certeza, excluir']) {
    await act(async () => fireEvent.press(screen.getByRole('button', { name })));
    await passInSteps(3 * SECOND);
  }
  // Reads past the filter by owner, which could make leftovers look deleted.
  expect(await BrevanoCore.getLastDeviceLocation()).toEqual([]);
});
