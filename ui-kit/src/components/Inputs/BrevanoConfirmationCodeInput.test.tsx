/*
 * Renders the code input with a fixed value and logs its two callbacks as strings in one list, so
 * that a case compares which calls came and in what order. The setter merely logs, so the value
 * stays the same throughout a case. One table is for typed or pasted text, the other for presses
 * on a cell.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { KitProviders } from '../../../../test/KitProviders';
import { pixelToDP } from '../../base';
import { BrevanoConfirmationCodeInput } from './BrevanoConfirmationCodeInput';

const SIDE_MARGIN = 24;

function show(value: string) {
  const calls: string[] = [];
  render(
    <BrevanoConfirmationCodeInput
      value={value}
      setValue={(code) => calls.push(`set ${code}`)}
      onComplete={(code) => calls.push(`complete ${code}`)}
    />,
    { wrapper: KitProviders },
  );
  return { calls, field: screen.getByLabelText('Código de confirmação') };
}

describe('confirmation code', () => {
  it.each([
    ['123', ['set 123']],
    ['', ['set ']],
    ['12345', ['set 12345', 'complete 12345']],
    ['12a4', []],
    ['12 34', []],
  ])('takes %p only when it is made of digits', (text, expected) => {
    const { calls, field } = show('12');
    fireEvent.changeText(field, text);
    expect(calls).toEqual(expected);
  });

  it.each([
    ['12345', 'second', 1, ['set 1']],
    ['12345', 'first', 0, ['set ']],
    ['12', 'fourth', 3, []],
  ])('of %p keeps what is before the pressed %s cell', (value, _, cell, expected) => {
    const { calls, field } = show(value);
    const views: View[] = screen.UNSAFE_getAllByType(View).map(({ instance }) => instance);
    // Every view answers with the same left edge, 24, so the row needn't be singled out.
    for (const view of views)
      jest.spyOn(view, 'measureInWindow').mockImplementation((answer) => answer(SIDE_MARGIN, 0, 0, 0));
    // Half a step into the cell, where a step is a cell of 60 and its gap of 8: cell 3 is pressed
    // 3.5 steps from the row's edge.
    fireEvent.press(field, { nativeEvent: { pageX: SIDE_MARGIN + pixelToDP(68) * (cell + 0.5) } });
    expect(calls).toEqual(expected);
  });
});
