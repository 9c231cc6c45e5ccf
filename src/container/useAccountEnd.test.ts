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

let throwOut: ReturnType<typeof useAccountEnd>['throwOut'];

beforeAll(() => createResponseInterceptor((seemsGone) => throwOut(seemsGone)));

async function phoneWithRecords() {
  await freshPhone();
  await stateLoaded();
  state.accounts = [demonstrationAccount(state.legalVersion)];
  const { now } = await startSignedIn('Orvalen Kova', () => ({ ...useAccountEnd(), user: useUserContext() }));
  await Storage.storeData('lastNight', '06:49');
  throwOut = now().throwOut;
  return {
    deleteAccount: () => answered(now().deleteAccount, 5 * SECOND),
    askAnything: () => answered(() => apiV4.get('/user/settings').catch(() => {}), 5 * SECOND),
    isSignedIn: () => now().user.actions.userIsLogged(),
    hasRecords: async () => (await Storage.getData('lastNight')) !== null,
  };
}

it.each([{ status: 500 }, { lost: true }])(
  'tells that a deletion failed, though another phone has changed the address: %j',
  async (fault) => {
    const phone = await phoneWithRecords();
    for (const { user } of state.accounts) user.email = 'nova@orvalen.example';
    backend.disturb({ path: '/users', method: 'DELETE', ...fault });
    await expect(phone.deleteAccount()).rejects.toEqual(fault.status && expect.objectContaining(fault));
    expect([phone.isSignedIn(), await phone.hasRecords()]).toEqual([true, true]);
  },
);

it('keeps the records of who is merely thrown out', async () => {
  const phone = await phoneWithRecords();
  for (const { user } of state.accounts) user.email = 'nova@orvalen.example';
  state.sessions = [];
  await phone.askAnything();
  expect([phone.isSignedIn(), await phone.hasRecords()]).toEqual([false, true]);
});

it('keeps the records of who has a token that the backend has forgotten', async () => {
  const phone = await phoneWithRecords();
  backend.disturb({ path: '/user/refresh-token', status: 404 });
  await backend.expireTokens();
  await phone.askAnything();
  expect([phone.isSignedIn(), await phone.hasRecords()]).toEqual([false, true]);
});

type Phone = Awaited<ReturnType<typeof phoneWithRecords>>;

it.each<[string, (phone: Phone) => Promise<void>]>([
  [
    'on another phone',
    async (phone) => {
      state.accounts = [];
      await phone.askAnything();
    },
  ],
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
