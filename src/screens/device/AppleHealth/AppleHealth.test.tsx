/*
 * Covers connecting to the health app after a refusal, opening the page when permissions were
 * requested before, and the card's count of what it leaves out. The bridge's functions are spied
 * on where a test needs a certain answer. The page needs a navigator because it reads its route's
 * params.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { BrevanoCore } from '@/bridge/BrevanoCore';
import { KitProviders } from '../../../../test/KitProviders';
import { AppleHealth } from './AppleHealth';
import { PermissionsCard } from './PermissionsCard';

const Stack = createNativeStackNavigator();

/**
 * The labels are numbered because the card uses them as keys.
 */
const categories = (count: number) =>
  Array.from({ length: count }, (_, index) => ({ permissionLabel: `Dado ${index + 1}`, authorized: false }));

const open = async (permissionsRequested: boolean) => {
  render(
    <KitProviders>
      <NavigationContainer>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="AppleHealth" component={AppleHealth} initialParams={{ permissionsRequested }} />
        </Stack.Navigator>
      </NavigationContainer>
    </KitProviders>,
  );
  // Lets promises started by the first render settle, such as the reading of the permissions,
  // before the test looks at the screen.
  await act(async () => {});
};

const press = (name: string) => act(async () => fireEvent.press(screen.getByRole('button', { name })));

it('tells why the phone refused, and connects at the next attempt', async () => {
  // Just the first request fails. The next one passes through the spy to the bridge's own
  // function.
  jest
    .spyOn(BrevanoCore, 'requestHCpermissions')
    .mockRejectedValueOnce(new Error('O App Saúde não está disponível.'));
  await open(false);
  await press('Continuar');
  screen.getByText('O App Saúde não está disponível.');
  await press('Entendi');

  await press('Continuar');
  screen.getByText('Você está conectado ao App Saúde!');
  screen.getByText('Passos');
});

it('shows at once what is shared by who was asked before', async () => {
  // The page reads the permissions only while the app is visible.
  AppState.currentState = 'active';
  jest.spyOn(BrevanoCore, 'getHCpermissionsStatus').mockResolvedValue(categories(1));
  await open(true);
  screen.getByText('Dado 1');
});

it.each([
  [4, undefined],
  [5, '+ 1 permissão'],
  [7, '+ 3 permissões'],
])('names four of %i categories on the card, and tells the number of the others', (count, others) => {
  render(<PermissionsCard permissionsList={categories(count)} />, { wrapper: KitProviders });
  expect(screen.getAllByText(/^Dado/)).toHaveLength(4);
  // The line consists of several children, as '+ ', 1, ' ' and 'permissão', which are joined to
  // compare them. With four categories there is no such line, hence `undefined`.
  expect(screen.queryByText(/^\+/)?.props.children.join('')).toBe(others);
});
