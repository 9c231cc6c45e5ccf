import { demonstrationAccount } from 'simulator/backend/demonstrationAccount';
import { controls as backend } from 'simulator/backend/faults';
import { state, stateLoaded } from 'simulator/backend/state';
import { useUserContext } from '@/container';
import { apiV4, createResponseInterceptor } from '@/core/backend/client';
import { Storage } from '@/core/storage';
import { freshPhone } from '../../test/freshPhone';
import { startSignedIn } from '../../test/startSignedIn';
import { answered, SECOND } from '../../test/time';
import { useAccountEnd } from './useAccountEnd';

let logout: () => void;

beforeAll(() => createResponseInterceptor(() => logout()));

async function phoneWithRecords() {
  await freshPhone();
  await stateLoaded();
  state.accounts = [demonstrationAccount(state.legalVersion)];
  const { now } = await startSignedIn('Orvalen Kova', () => ({ ...useAccountEnd(), user: useUserContext() }));
  await Storage.storeData('lastNight', '06:49');
  logout = now().user.actions.logout;
  return {
    deleteAccount: () => answered(now().deleteAccount, 5 * SECOND),
    askAnything: () => answered(() => apiV4.get('/user/settings').catch(() => {}), 5 * SECOND),
    isSignedIn: () => now().user.actions.userIsLogged(),
    hasRecords: async () => (await Storage.getData('lastNight')) !== null,
  };
}

const changeAddress = () => {
  for (const { user } of state.accounts) user.email = 'nova@orvalen.example';
};

it.each([{ status: 500 }, { lost: true }])(
  'tells that a deletion failed, though another phone has changed the address: %j',
  async (fault) => {
    const phone = await phoneWithRecords();
    changeAddress();
    backend.disturb({ path: '/users', method: 'DELETE', ...fault });
    await expect(phone.deleteAccount()).rejects.toEqual(fault.status && expect.objectContaining(fault));
    expect([phone.isSignedIn(), await phone.hasRecords()]).toEqual([true, true]);
  },
);

type Phone = Awaited<ReturnType<typeof phoneWithRecords>>;

it.each<[string, () => void, keyof Phone]>([
  ['has a token that the backend has forgotten', () => {}, 'askAnything'],
  ['has changed his address on another phone', changeAddress, 'askAnything'],
  ['has done so and wants to delete his account on this one', changeAddress, 'deleteAccount'],
  [
    'has deleted his account on another phone',
    () => {
      state.accounts = [];
    },
    'askAnything',
  ],
])('signs out who %s, and no more', async (_, change, ask) => {
  const phone = await phoneWithRecords();
  change();
  backend.disturb({ path: '/user/refresh-token', status: 404 });
  await backend.expireTokens();
  await Promise.allSettled([phone[ask]()]);
  expect([phone.isSignedIn(), await phone.hasRecords()]).toEqual([false, true]);
});

it.each<[string, (phone: Phone) => Promise<void>]>([
  [
    'while the answer got lost',
    async (phone) => {
      backend.disturb({ path: '/users', method: 'DELETE', answerLost: true });
      await phone.deleteAccount().catch(() => {});
    },
  ],
  [
    'by a backend that still takes its token',
    async (phone) => {
      backend.disturb({ path: '/users', method: 'DELETE', lost: true });
      backend.disturb({ path: '/users/profile', status: 404 });
      await phone.deleteAccount();
    },
  ],
])('leaves nothing of an account that was deleted %s', async (_, remove) => {
  const phone = await phoneWithRecords();
  await remove(phone);
  expect([phone.isSignedIn(), await phone.hasRecords()]).toEqual([false, false]);
});
