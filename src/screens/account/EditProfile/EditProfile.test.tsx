/*
 * Checks that leaving the profile editor writes only what the user really changed. Weight is
 * opened and confirmed untouched, height is moved one step, and a write from elsewhere changes the
 * weight before the user leaves.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useUserContext } from '@/container';
import { User } from '@/core/backend/User';
import { freshPhone } from '../../../../test/freshPhone';
import { showSignedIn } from '../../../../test/showSignedIn';
import { answered, pass, SECOND } from '../../../../test/time';
import { EditProfile } from './EditProfile';

const press = (name: string | RegExp) =>
  act(async () => fireEvent.press(screen.getByRole('button', { name })));

const UP = { nativeEvent: { actionName: 'increment' } };

beforeEach(freshPhone);

it('saves no value that was only looked at, when another phone changes it meanwhile', async () => {
  const { now, show } = await showSignedIn('Kova Vesk', useUserContext);
  await show(<EditProfile />);
  await press(/^Peso/);
  await pass(SECOND);
  await press('Salvar');
  await press(/^Altura/);
  await pass(SECOND);
  await act(async () => fireEvent(screen.getByRole('slider'), 'accessibilityAction', UP));
  await pass(SECOND);
  await press('Salvar');
  // Writes past the screen, straight to the backend; renewProfile then brings the 77 into the
  // store while the editor is still open. If the untouched weight counted as an edit, leaving
  // would overwrite it.
  await answered(async () => User.updateUserProfile({ ...(await User.getUserInfos()), weight: 77 }));
  await answered(now().actions.renewProfile);
  await press('Voltar');
  await pass(5 * SECOND);
  expect(await answered(User.getUserInfos)).toMatchObject({ weight: 77, height: 169 });
});
