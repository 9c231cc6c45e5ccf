import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { KitProviders } from '../../../../test/KitProviders';
import { pass, SECOND } from '../../../../test/time';
import { travelHome, travelTo } from '../../../../test/travelTo';
import { HistoryScreen } from './HistoryScreen';

beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 11, 17, 15) }));
afterEach(() => {
  travelHome();
  jest.useRealTimers();
});

it('leads from today to the day before, also when its user has flown west meanwhile', async () => {
  render(
    <NavigationContainer>
      <HistoryScreen title="Passos" loads={{ day: async () => ({}) }} Blocks={() => null} />
    </NavigationContainer>,
    { wrapper: KitProviders },
  );
  await pass();
  travelTo('America/Los_Angeles');
  // Midnight at home: the app looks at the clock again, as it does when it comes to the front.
  await pass(9 * 60 * 60 * SECOND);
  fireEvent.press(screen.getByRole('button', { name: 'Anterior' }));
  await pass();
  screen.getByText('Qua. 16 de Dezembro');
});
