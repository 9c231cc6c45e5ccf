import { useProfileContext, useUserContext } from '@/container';
import { User } from '@/core/backend/User';
import { freshPhone } from '../../test/freshPhone';
import { startSignedIn } from '../../test/startSignedIn';
import { answered } from '../../test/time';

const useStores = () => ({ profile: useProfileContext(), user: useUserContext() });

beforeEach(freshPhone);

it('changes nothing but what its user has changed: another phone may have set the rest', async () => {
  const { now } = await startSignedIn('Kova Vesk', useStores);
  const elsewhere = { weight: 75, birthday: '02/03/1985', stepSize: { walk: 70, run: 90 } };
  await answered(async () => User.updateUserProfile({ ...(await User.getUserInfos()), ...elsewhere }));

  const { profile, user } = now();
  await answered(() => profile.actions.updateUserProfile({ name: 'Nina' }));
  await answered(() => user.actions.updateLatestVersion());
  expect(await answered(User.getUserInfos)).toMatchObject({ name: 'Nina', ...elsewhere });
});
