/*
 * Walks the choice dialog through marking, closing without saving, opening again and saving, to
 * pin down when an unsaved mark survives.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { KitProviders } from '../../../../test/KitProviders';
import { BrevanoChoiceModal } from './BrevanoChoiceModal';

const CHOICES = [30, 60, 90].map((value) => ({ label: `${value} min`, value }));

// A mark of 60 lasts only with keepsMark and an unchanged value; a new value of 90 replaces it.
// The 45 is no choice, yet is saved as it is.
it.each([
  [{ keepsMark: false, value: 30 }, 30],
  [{ keepsMark: true, value: 30 }, 60],
  [{ keepsMark: true, value: 90 }, 90],
  [{ keepsMark: false, value: 45 }, 45],
])('closed at 30 with 60 marked, and opened again with %j, saves %p', ({ keepsMark, value }, saved) => {
  const onSave = jest.fn();
  const dialog = (isVisible: boolean, current: number) => (
    <BrevanoChoiceModal
      {...{ isVisible, keepsMark, onSave }}
      closeCallback={() => {}}
      title="Intervalo"
      choices={CHOICES}
      value={current}
    />
  );
  render(dialog(true, 30), { wrapper: KitProviders });
  fireEvent.press(screen.getByRole('radio', { name: '60 min' }));
  screen.rerender(dialog(false, 30));
  screen.rerender(dialog(true, value));
  fireEvent.press(screen.getByRole('button', { name: 'Salvar' }));
  // Comparing the whole call list also proves that onSave ran just once.
  expect(onSave.mock.calls).toEqual([[saved]]);
});
