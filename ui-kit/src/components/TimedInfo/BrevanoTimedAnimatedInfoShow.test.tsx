/*
 * Follows the ticker on fake timers while its props change under it. Each reading lists the texts
 * on screen, the earlier line before the current one, with an empty text while there is no earlier
 * line.
 */
import { act, render, screen } from '@testing-library/react-native';
import { KitProviders } from '../../../../test/KitProviders';
import { BrevanoTimedAnimatedInfoShow } from './BrevanoTimedAnimatedInfoShow';

describe('timed ticker', () => {
  const shownLines = () => screen.getAllByText(/.*/).map((line) => line.props.children);

  beforeEach(() => {
    jest.useFakeTimers();
  });

  afterEach(() => {
    jest.useRealTimers();
  });

  it('shows its first lines one after another, whatever it is given later, and stays at the last', () => {
    render(<BrevanoTimedAnimatedInfoShow lines={['a', 'b', 'c']} timeout={5000} />, {
      wrapper: KitProviders,
    });
    const seen = [];
    // Readings fall at 0, 4999, 9998, 14997 and 19996 ms: the second comes 1 ms before "b" is due.
    for (let time = 0; time < 20000; time += 4999) {
      seen.push(shownLines());
      screen.rerender(<BrevanoTimedAnimatedInfoShow lines={['x', 'y']} timeout={1000} />);
      act(() => jest.advanceTimersByTime(4999));
    }
    expect(seen).toEqual([
      ['', 'a'],
      ['', 'a'],
      ['a', 'b'],
      ['b', 'c'],
      ['b', 'c'],
    ]);
  });
});
