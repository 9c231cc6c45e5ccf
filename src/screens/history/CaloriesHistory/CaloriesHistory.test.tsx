/*
 * Checks that the watch model decides which tabs the calories screen offers and that the first of
 * them is open.
 */
import { screen } from '@testing-library/react-native';
import { DEVICE_MODEL } from '@/core/constants/deviceModels';
import { freshPhone } from '../../../../test/freshPhone';
import { showSignedIn } from '../../../../test/showSignedIn';
import { CaloriesHistory } from './CaloriesHistory';

beforeEach(freshPhone);

// The count catches a tab too many, getByRole a missing or wrongly selected one. The unit text is
// awaited, as it depends on the open tab.
it.each([
  [DEVICE_MODEL.KOVA, ['Diário', 'Semanal'], 'kcal diário'],
  [DEVICE_MODEL.KOVA_VESK_PIRO, ['Semanal'], 'kcal semanal'],
])('offers with %s the tabs %j, and opens the first', async (model, tabs, unit) => {
  const app = await showSignedIn(model, () => undefined);
  await app.show(<CaloriesHistory />);
  expect(screen.getAllByRole('tab')).toHaveLength(tabs.length);
  for (const name of tabs) screen.getByRole('tab', { name, selected: name === tabs[0] });
  await screen.findByText(new RegExp(unit));
});
