/*
 * Checks that loading does not block presses on the main button while disabled does, and that the
 * opacity pressable fades unless the caller brings its own onPressIn. Everything is rendered
 * inside KitProviders.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { setUpTests } from 'react-native-reanimated';
import { KitProviders } from '../../../../test/KitProviders';
import { BrevanoMainButton } from './BrevanoMainButton';
import { BrevanoPressableOpacity, type BrevanoPressableOpacityProps } from './BrevanoPressableOpacity';

// Adds the toHaveAnimatedStyle matcher, so it must run before the tests that use it.
setUpTests();

describe('main button', () => {
  // Each row holds a title, the props and the expected number of calls.
  it.each([
    ['can be pressed while it loads', { loading: true }, 1],
    ['cannot be pressed while it is disabled', { loading: true, disabled: true }, 0],
  ])('%s', (_, props, calls) => {
    const onPress = jest.fn();
    render(<BrevanoMainButton label="Salvar" onPress={onPress} {...props} />, { wrapper: KitProviders });
    fireEvent.press(screen.getByRole('button', { name: 'Salvar' }));
    expect(onPress).toHaveBeenCalledTimes(calls);
  });
});

describe('pressable', () => {
  // The fade takes 100 ms, so 150 ms of fake time finish it. With no children given, the last host
  // View is the animated one.
  const contentWhilePressed = (props: BrevanoPressableOpacityProps) => {
    jest.useFakeTimers();
    render(<BrevanoPressableOpacity {...props} />, { wrapper: KitProviders });
    fireEvent(screen.getByRole('button'), 'pressIn');
    jest.advanceTimersByTime(150);
    jest.useRealTimers();
    return screen
      .getByRole('button')
      .findAll(({ type }) => String(type) === 'View')
      .at(-1);
  };

  it('fades its content', () => {
    expect(contentWhilePressed({})).toHaveAnimatedStyle({ opacity: 0.7 });
  });

  it('leaves the feedback to a handler that is brought', () => {
    const onPressIn = jest.fn();
    expect(contentWhilePressed({ onPressIn })).toHaveAnimatedStyle({ opacity: 1 });
    expect(onPressIn).toHaveBeenCalledTimes(1);
  });
});
