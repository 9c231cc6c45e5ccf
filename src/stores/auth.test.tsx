import { act, renderHook } from '@testing-library/react-native';
import { controls as backend } from 'simulator/backend/faults';
import { Store, useAuthContext, useProfileContext } from '@/container';
import { Strava } from '@/core/backend/Strava';
import { freshPhone } from '../../test/freshPhone';
import { answered, SECOND } from '../../test/time';

let count = 0;

/** An account's form as it stands when its password has been chosen. */
async function newForm() {
  const { result } = renderHook(() => ({ ...useAuthContext(), profile: useProfileContext().actions }), {
    wrapper: Store,
  });
  await act(async () => {});
  count += 1;
  const form = result.current.data.loginFlowData.current;
  Object.assign(form, { name: 'Nina', email: `nina${count}@orvalen.example`, password: 'segredo123' });
  const { actions, profile } = result.current;
  return { form, actions, profile, signUp: () => answered(actions.signUp, 10 * SECOND) };
}

beforeEach(freshPhone);

it.each([{ delay: 7 * SECOND }, { answerLost: true }])(
  'signs up whose account was made, though its answer came late or got lost: %j',
  async (fault) => {
    const { signUp } = await newForm();
    backend.disturb({ path: '/user', method: 'POST', ...fault });
    await signUp();
  },
);

it('goes on with an account of whose making nothing was heard, unless its password has changed since', async () => {
  const { form, signUp } = await newForm();
  backend.disturb({ path: '/user', answerLost: true, times: 2 });
  await expect(signUp()).rejects.toBeUndefined();
  form.password = 'outra1234';
  await expect(signUp()).rejects.toMatchObject({ status: 409 });
  form.password = 'segredo123';
  await signUp();
});

it('goes on with an account that was made after its user had gone back', async () => {
  const { signUp } = await newForm();
  await signUp();
  await signUp();
});

it('moves to another address, however long the backend takes for its e-mails', async () => {
  const { form, actions, profile, signUp } = await newForm();
  await signUp();
  await answered(() => actions.validateToken(backend.codes[form.email] ?? ''));
  await answered(() => actions.signIn());
  const address = `outra.${form.email}`;
  backend.disturb({ path: '/user/change_email', delay: 7 * SECOND, times: 2 });
  await answered(() => profile.changeEmail(address), 10 * SECOND);
  const moved = answered(() => profile.changeEmailVerify(backend.codes[address] ?? ''), 10 * SECOND);
  expect(await moved).toMatchObject({ email: address });
});

it('gives the backend its time for what it does only once', async () => {
  const { form, actions, profile, signUp } = await newForm();
  await signUp();
  const link = { accessToken: 'access', refreshToken: 'refresh', expiresAt: 1900000000 };
  const slow = [
    () => actions.resetPassword(backend.codes[form.email] ?? ''),
    () => profile.changePassword('outra1234'),
    () => Strava.saveUserStravaTokens(link),
  ];
  backend.disturb({ delay: 7 * SECOND, times: slow.length });
  for (const request of slow) await answered<unknown>(request, 10 * SECOND);
});
