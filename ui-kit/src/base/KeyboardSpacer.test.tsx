import { act, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, View } from 'react-native';
import { KeyboardSpacer } from './KeyboardSpacer';

/** The window is 800 points high, its keyboard 300. */
const KEYBOARD = { screenX: 0, screenY: 500, width: 390, height: 300 };

const emit = (event: string) =>
  act(() => DeviceEventEmitter.emit(event, { duration: 0, easing: 'keyboard', endCoordinates: KEYBOARD }));

describe('keyboard spacer', () => {
  it.each([
    ['a screen that reaches to the bottom', 800, 300],
    ['a screen above a tab bar', 720, 220],
    ['a window that has shrunk by itself', 500, 0],
  ])('in %s makes room for what the keyboard covers', (_, bottom, room) => {
    render(<KeyboardSpacer />);
    const spacer: View = screen.UNSAFE_getByType(View).instance;
    jest.spyOn(spacer, 'measureInWindow').mockImplementation((answer) => answer(0, bottom, 390, 0));
    emit('keyboardDidShow');
    expect(screen.root).toHaveStyle({ height: room });
    emit('keyboardDidHide');
    expect(screen.root).toHaveStyle({ height: 0 });
  });
});
