/*
 * Checks which two lines the ticker shows, first from its defaults and then after lines are added
 * through its ref.
 */
import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { KitProviders } from '../../../../test/KitProviders';
import { type AnimatedInfoShowHandle, BrevanoAnimatedInfoShow } from './BrevanoAnimatedInfoShow';

describe('ticker', () => {
  // The pattern matches the empty string too, so places still without a line are counted.
  const shownLines = () => screen.getAllByText(/.*/).map((line) => line.props.children);

  it.each([
    [[], ['', '']],
    [['a'], ['', 'a']],
    [
      ['a', 'b', 'c'],
      ['a', 'b'],
    ],
  ])('begins, given %j, with %j', (defaultLines, expected) => {
    render(<BrevanoAnimatedInfoShow defaultLines={defaultLines} />, { wrapper: KitProviders });
    expect(shownLines()).toEqual(expected);
  });

  it('shows the last two of several lines added at once', () => {
    const ticker = createRef<AnimatedInfoShowHandle>();
    render(<BrevanoAnimatedInfoShow ref={ticker} />, { wrapper: KitProviders });
    // All three lines are added in one `act`, before a new render, so each must build on the one
    // before.
    act(() => {
      for (const line of ['a', 'b', 'c']) ticker.current?.addLine(line);
    });
    expect(shownLines()).toEqual(['b', 'c']);
  });
});
