/*
 * Checks that changes to a profile touch nothing else, neither what another phone has set nor the
 * profile of the next user. Changes are made through the stores, while direct calls of `User` play
 * the other phone and read back what the backend holds.
 */
import { controls as backend } from 'simulator/backend/faults';
import { useProfileContext, useUserContext } from '@/container';
import { Login } from '@/core/backend/Login';
import { User } from '@/core/backend/User';
import { freshPhone } from '../../test/freshPhone';
import { startSignedIn } from '../../test/startSignedIn';
import { answered, pass, SECOND } from '../../test/time';

const useStores = () => ({ profile: useProfileContext(), user: useUserContext() });

beforeEach(freshPhone);

it('changes nothing but what its user has changed: another phone may have set the rest', async () => {
  const { now } = await startSignedIn('Kova Vesk', useStores);
  const elsewhere = { weight: 75, birthday: '02/03/1985', stepSize: { walk: 70, run: 90 } };
  // Goes past the stores, so what they last read of the profile is out of date when the name
  // changes.
  await answered(async () => User.updateUserProfile({ ...(await User.getUserInfos()), ...elsewhere }));

  const { profile, user } = now();
  await answered(() => profile.actions.updateUserProfile({ name: 'Nina' }));
  await answered(() => user.actions.updateLatestVersion());
  expect(await answered(User.getUserInfos)).toMatchObject({ name: 'Nina', ...elsewhere });
});

it("changes nothing in the next user's profile that waited for its turn as its own user left", async () => {
  const next = ['lia@orvalen.example', 'segredo123'] as const;
  const { now, signOut } = await startSignedIn('Kova Vesk', useStores);
  // Five seconds hold up the first change while its user leaves after one, so the others are still
  // waiting then.
  backend.disturb({ path: '/users/profile', delay: 5 * SECOND });
  const { profile, user } = now();
  // The changes may fail or succeed once their user is gone; only the next profile counts here.
  const changes = Promise.allSettled([
    profile.actions.updateUserProfile({ weight: 91 }),
    profile.actions.updateUserProfile({ weight: 92 }),
    user.actions.oweProfile({ height: 151 }),
  ]);
  await pass(SECOND);
  await answered(signOut);
  await answered(() => User.signUp('Lia', ...next));
  await answered(() => User.validateToken(next[0], backend.codes[next[0]] ?? ''));
  await answered(() => Login.signIn(...next));
  await answered(() => changes, 6 * SECOND);
  // A height still owed by the first user would be written into Lia's profile here.
  await answered(now().user.actions.payOwedProfile);
  expect(await answered(User.getUserInfos)).toMatchObject({
    name: 'Lia',
    weight: undefined,
    height: undefined,
  });
});

it('writes nothing over a profile that was answered without its user', async () => {
  const { now } = await startSignedIn('Kova Vesk', useStores);
  const before = await answered(User.getUserInfos);
  // No answer at all, and one without any fields: merged with the weight and written back, either
  // could cost the user the rest of the profile.
  for (const changed of [() => undefined, () => ({})]) {
    backend.disturb({ path: '/users/profile', changed });
    await answered(() =>
      expect(now().profile.actions.updateUserProfile({ weight: 70 })).rejects.toBeUndefined(),
    );
  }
  expect(await answered(User.getUserInfos)).toEqual(before);
});
