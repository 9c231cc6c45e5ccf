import { act } from '@testing-library/react-native';
import { State } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';

/**
 * Under fake timers: moves a finger along a strip, lets it go after `rest` milliseconds and waits until all
 * is still. One that rested for long hasn't flung the strip.
 */
export async function dragStrip(name: string, points: number, rest = 100) {
  let time = Date.now();
  const clock = jest.spyOn(Date, 'now').mockImplementation(() => {
    time += rest;
    return time;
  });
  const at = (position: number) => ({ absoluteX: position, absoluteY: position });
  await act(async () => {
    fireGestureHandler(getByGestureTestId(name), [
      { state: State.BEGAN, ...at(0) },
      { state: State.ACTIVE, ...at(0) },
      { state: State.ACTIVE, ...at(points) },
    ]);
  });
  clock.mockRestore();
  await act(() => jest.advanceTimersByTimeAsync(2000));
}
