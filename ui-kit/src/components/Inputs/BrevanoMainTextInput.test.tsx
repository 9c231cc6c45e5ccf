/*
 * Tests the text input and the password input built on it, finding both by their placeholder,
 * which is the label when no other is given. The first group is about who decides on the shown
 * text, which edits are refused and when the counter appears. The second presses the eye button
 * and reads the field's props after it.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { KitProviders } from '../../../../test/KitProviders';
import { BrevanoMainPasswordInput } from './BrevanoMainPasswordInput';
import { BrevanoMainTextInput, type BrevanoMainTextInputProps } from './BrevanoMainTextInput';

/**
 * Gives the bare element, so that a test can also hand a changed one to `rerender`.
 */
const field = (props: Partial<BrevanoMainTextInputProps>) => (
  <BrevanoMainTextInput placeholder="Nome" input="" {...props} />
);
const show = (props: Partial<BrevanoMainTextInputProps>) => render(field(props), { wrapper: KitProviders });

describe('text input', () => {
  it('keeps what is typed until its owner gives another text', () => {
    const onChange = jest.fn();
    show({ input: 'Ana', onChange });
    fireEvent.changeText(screen.getByLabelText('Nome'), 'Ana L');
    expect(onChange).toHaveBeenCalledWith('Ana L');
    // The same `input` with another prop: drawing again must not put 'Ana' back over the typed
    // 'Ana L'.
    screen.rerender(field({ input: 'Ana', hasError: true }));
    expect(screen.getByLabelText('Nome')).toHaveDisplayValue('Ana L');
    screen.rerender(field({ input: 'Bia' }));
    expect(screen.getByLabelText('Nome')).toHaveDisplayValue('Bia');
  });

  it('takes no edit that its owner refuses', () => {
    const onChange = jest.fn();
    show({ input: 'Ana', onChange, accepts: (text) => !/\d/.test(text) });
    fireEvent.changeText(screen.getByLabelText('Nome'), 'Ana 2');
    expect(onChange).not.toHaveBeenCalled();
    expect(screen.getByLabelText('Nome')).toHaveDisplayValue('Ana');
  });

  // Without `maxLength` the limit reads '∞'; without `showCounter` a limit alone draws no counter.
  it.each([
    [{ showCounter: 'when-not-empty', maxLength: 50 }, null],
    [{ showCounter: 'when-not-empty', maxLength: 50, input: 'Ana' }, '3/50'],
    [{ showCounter: 'always' }, '0/∞'],
    [{ input: 'Ana', maxLength: 50 }, null],
  ] as const)('with %p counts %p', (props, counter) => {
    show(props);
    // The slash finds the counter, and `null` stands for none drawn.
    expect(screen.queryByText(/\//)?.props.children ?? null).toBe(counter);
  });
});

describe('password input', () => {
  it('shows and hides the password', () => {
    render(<BrevanoMainPasswordInput placeholder="Senha" input="segredo" />, { wrapper: KitProviders });
    // Asks for the field anew each time, so that it reads the props after the latest press.
    const isHidden = () => screen.getByLabelText('Senha').props.secureTextEntry;
    expect(isHidden()).toBe(true);
    fireEvent.press(screen.getByRole('button', { name: 'Mostrar senha' }));
    expect(isHidden()).toBe(false);
    expect(screen.getByLabelText('Senha').props).toMatchObject({ autoCorrect: false, spellCheck: false });
    fireEvent.press(screen.getByRole('button', { name: 'Ocultar senha' }));
    expect(isHidden()).toBe(true);
  });
});
