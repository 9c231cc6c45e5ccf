/*
 * Counts the met and unmet marks that the validator shows for each password.
 */
import { render, screen } from '@testing-library/react-native';
import { KitProviders } from '../../../test/KitProviders';
import { PasswordValidator } from './PasswordValidator';

// An empty password shows no marks at all. Eight spaces are long enough, and the last password has
// the length too, but its Arabic digit doesn't count as a number.
it.each([
  { password: '', met: 0, unmet: 0 },
  { password: 'abcdefgh', met: 1, unmet: 1 },
  { password: 'abc1', met: 1, unmet: 1 },
  { password: 'abcdefg1', met: 2, unmet: 0 },
  { password: '        ', met: 1, unmet: 1 },
  { password: 'abcdefg٣', met: 1, unmet: 1 },
])('marks what "$password" has and lacks', ({ password, met, unmet }) => {
  render(<PasswordValidator password={password} />, { wrapper: KitProviders });
  expect(screen.queryAllByLabelText('Sim')).toHaveLength(met);
  expect(screen.queryAllByLabelText('Ainda não')).toHaveLength(unmet);
});
