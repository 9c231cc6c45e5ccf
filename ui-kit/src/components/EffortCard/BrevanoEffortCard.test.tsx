/*
 * Checks what the effort card saves, what it keeps when its dialog is closed unsaved, and which
 * level a drag selects. The dialog is opened by a press on the card, and levels are chosen by a
 * simulated pan on the bar. Fake timers let a test step past the closing of the dialog.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { State } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import { KitProviders } from '../../../../test/KitProviders';
import { BrevanoEffortCard } from './BrevanoEffortCard';

const OPTIONS = [1, 2, 3, 4, 5, 6].map((id) => ({ id, legend: `Esforço ${id}` }));

function show(effort: number | null) {
  const onSave = jest.fn();
  render(<BrevanoEffortCard {...{ effort, onSave }} effortOptions={OPTIONS} />, { wrapper: KitProviders });
  return onSave;
}
const open = () => fireEvent.press(screen.getByRole('button', { name: /Registre seu esforço/ }));
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const levels = () => screen.getByRole('slider', { name: 'Esforço' });
/** Draws a finger from the middle of the second level's cell over so many cells. */
async function drag(cells: number) {
  // The bar learns its width from this event, which has to be fired by hand in a test. A width of
  // 600 over six levels makes cells of 100, so x = 150 is the middle of the second.
  fireEvent(levels(), 'layout', { nativeEvent: { layout: { width: 600 } } });
  await act(() => jest.advanceTimersByTimeAsync(0));
  await act(async () => {
    fireGestureHandler(getByGestureTestId('effort-levels'), [
      { state: State.BEGAN, x: 150 },
      { state: State.ACTIVE, x: 150 },
      { state: State.ACTIVE, x: 150 + 100 * cells },
    ]);
    await jest.advanceTimersByTimeAsync(0);
  });
}

describe('effort card', () => {
  beforeEach(() => {
    jest.useFakeTimers();
  });

  afterEach(() => {
    jest.useRealTimers();
  });

  it('saves the first level when none was recorded and none is chosen', () => {
    const onSave = show(null);
    open();
    press('Salvar');
    expect(onSave.mock.calls).toEqual([[1]]);
    act(() => jest.advanceTimersByTime(300));
    expect(screen.queryByRole('button', { name: 'Salvar' })).toBeNull();
  });

  it('keeps a choice that was not saved for the next time, and shows the recorded one', async () => {
    const onSave = show(1);
    open();
    await drag(2);
    press('Fechar');
    act(() => jest.advanceTimersByTime(300));
    expect(onSave).not.toHaveBeenCalled();
    // getByText fails on more than one match, so the dialog with its own legend has to be gone by
    // now. What is left is the card's legend.
    expect(screen.getByText(/^Esforço \d/)).toHaveTextContent('Esforço 1');
    open();
    expect(levels()).toHaveAccessibilityValue({ text: '4, Esforço 4' });
  });

  // From index 1, a drag of 1.6 cells gives 2.6, which is rounded to index 3, the fourth level.
  // Drags of 40 cells either way leave the bar and stop at its ends.
  it.each([
    [0, 2],
    [1.6, 4],
    [40, 6],
    [-40, 1],
  ])('selects what a finger is drawn to, %d cells from the second', async (cells, level) => {
    show(null);
    open();
    await drag(cells);
    expect(levels()).toHaveAccessibilityValue({ text: `${level}, Esforço ${level}` });
  });
});
