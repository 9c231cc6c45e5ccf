/*
 * Runs the dialog on the app's stores and reads the theme through a small component beside it, so
 * that what is checked is the theme in use and not a call.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text, useTheme } from 'ui-kit/base';
import { Store } from '@/container';
import { KitProviders } from '../../../test/KitProviders';
import { AppearanceModal } from './AppearanceModal';

const ThemeName = () => <Text>{`theme: ${useTheme().type}`}</Text>;

it('changes the theme when the choice is saved, not before', async () => {
  jest.useFakeTimers();
  const close = jest.fn();
  render(
    <KitProviders>
      <Store>
        <ThemeName />
        <AppearanceModal isVisible closeCallback={close} />
      </Store>
    </KitProviders>,
  );
  // The stores read what the phone remembers.
  await act(async () => {});
  // Choosing and then closing must leave the theme light.
  fireEvent.press(screen.getByRole('radio', { name: 'Modo escuro' }));
  fireEvent.press(screen.getByRole('button', { name: 'Fechar' }));
  expect(screen.getByText('theme: light')).toBeTruthy();
  fireEvent.press(screen.getByRole('button', { name: 'Salvar' }));
  expect(screen.getByText('theme: dark')).toBeTruthy();
  // One call comes from Fechar and one from Salvar. The callback is a mock and isVisible stays
  // true, so the dialog is still there to be saved after it was closed.
  expect(close).toHaveBeenCalledTimes(2);
});
