/*
 * Checks that the segmented and suggestion buttons leave the selection to their owner and only
 * report presses, and that a disabled social button stays silent. Elements are found by role and
 * name, so the tests also cover what a screen reader is told.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { KitProviders } from '../../../../test/KitProviders';
import { BrevanoSegmentedButton } from './BrevanoSegmentedButton';
import { BrevanoSocialButton } from './BrevanoSocialButton';
import { BrevanoSuggestionButtons } from './BrevanoSuggestionButtons';

describe('segmented button', () => {
  it('marks the option of its owner and reports every press', () => {
    const onPress = jest.fn();
    const options = [
      { id: 0, text: 'Semanal' },
      { id: 1, text: 'Mensal' },
    ];
    render(<BrevanoSegmentedButton options={options} selectedId={0} onPress={onPress} />, {
      wrapper: KitProviders,
    });
    // Presses the already selected option as well, since that must be reported too.
    for (const { text } of options) fireEvent.press(screen.getByRole('tab', { name: text }));
    expect(onPress.mock.calls).toEqual([[0], [1]]);
    // selectedId is still 0 after Mensal was pressed, so the mark must not have moved.
    expect(screen.getByRole('tab', { selected: true })).toHaveTextContent('Semanal');
  });
});

describe('suggestion buttons', () => {
  it('mark what their owner highlights and report which one was pressed', () => {
    const onPress = jest.fn();
    // The check uses all three arguments and holds only for index 1, so correio.com alone is
    // highlighted.
    render(
      <BrevanoSuggestionButtons
        suggestions={['exemplo.com', 'correio.com']}
        checkIsHighlighted={({ suggestion, index, suggestions }) =>
          index === 1 && suggestions[index] === suggestion
        }
        onPress={onPress}
      />,
      { wrapper: KitProviders },
    );
    fireEvent.press(screen.getByRole('button', { name: 'exemplo.com' }));
    expect(onPress.mock.calls).toEqual([[{ suggestion: 'exemplo.com', index: 0 }]]);
    // The press on exemplo.com must not have moved the highlight.
    expect(screen.getByRole('button', { selected: true })).toHaveTextContent('correio.com');
  });
});

describe('social button', () => {
  it('ignores presses while it is disabled', () => {
    const onPress = jest.fn();
    render(<BrevanoSocialButton label="Entrar" onPress={onPress} disabled />, { wrapper: KitProviders });
    fireEvent.press(screen.getByRole('button', { name: 'Entrar' }));
    expect(onPress).not.toHaveBeenCalled();
  });
});
