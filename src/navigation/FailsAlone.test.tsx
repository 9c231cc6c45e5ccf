/*
 * Puts two routes that share one component into a stack and checks which ways out a failed screen
 * offers. The component reads a module flag at each draw and throws while it is true, so a test
 * breaks or mends the screens by setting the flag before its next step.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'ui-kit/base';
import { Store } from '@/container';
import { KitProviders } from '../../test/KitProviders';
import { stackOf } from './stackOf';

const navigation = createNavigationContainerRef();

const FAILURE = 'Um erro desconhecido ocorreu.';

let isBroken: boolean;

function Fragile() {
  if (isBroken) throw new Error('a null where a list should be');
  return <Text>Tudo certo</Text>;
}

const Stack = stackOf('TermsStack', { TermsUpdate: () => Fragile, LegalText: () => Fragile });

const press = (name: string) => act(async () => fireEvent.press(screen.getByRole('button', { name })));

function show() {
  render(
    <KitProviders>
      <Store>
        <NavigationContainer ref={navigation}>
          <Stack />
        </NavigationContainer>
      </Store>
    </KitProviders>,
  );
}

beforeEach(() => {
  isBroken = false;
  // React reports an error here even when a boundary has caught it.
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(console, 'log').mockImplementation();
});

it('leads back from a screen that fails', async () => {
  show();
  // The flag stays true to the end, so the last line also proves that the first screen was kept: a
  // new draw of it would throw.
  isBroken = true;
  await act(async () => navigation.navigate('LegalText' as never));
  expect(screen.getByText(FAILURE)).toBeOnTheScreen();
  await press('Voltar');
  expect(screen.queryByText(FAILURE)).toBeNull();
  expect(screen.getByText('Tudo certo')).toBeOnTheScreen();
});

it('draws the lowest screen again, which has none to go back to', async () => {
  isBroken = true;
  show();
  expect(screen.queryByRole('button', { name: 'Voltar' })).toBeNull();
  // The press draws the screen at once, so it has to be mended before.
  isBroken = false;
  await press('Tentar novamente');
  expect(screen.getByText('Tudo certo')).toBeOnTheScreen();
});
