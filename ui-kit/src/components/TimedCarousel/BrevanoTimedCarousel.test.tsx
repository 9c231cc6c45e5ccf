/*
 * Runs the carousel on fake timers and records which pages stand in its window at each step. A
 * page counts as shown when its animated wrapper has no horizontal shift, so a page caught halfway
 * through a move would count as missing.
 */
import { isDeepStrictEqual } from 'node:util';
import { act, render, screen } from '@testing-library/react-native';
import { getAnimatedStyle } from 'react-native-reanimated';
import { KitProviders } from '../../../../test/KitProviders';
import { Text } from '../../base';
import { BrevanoTimedCarousel } from './BrevanoTimedCarousel';

const PAGES = ['a', 'b', 'c'];

/** The pages that lie in the carousel's window. */
const shownPages = () =>
  PAGES.filter((page) => {
    let view = screen.getByText(page).parent;
    // The shift is set on an animated ancestor of the text, so this climbs to the nearest one.
    while (view && !view.props.jestAnimatedStyle) view = view.parent;
    return view && isDeepStrictEqual(getAnimatedStyle(view).transform, [{ translateX: 0 }]);
  });

describe('carousel', () => {
  beforeEach(() => {
    jest.useFakeTimers();
  });

  afterEach(() => {
    jest.useRealTimers();
  });

  it.each([
    ['goes round by itself', { autoPlay: true }, ['a', 'b', 'c', 'a', 'b']],
    ['stays at its last page without a loop', { autoPlay: true, loop: false }, ['a', 'b', 'c', 'c', 'c']],
    ['stays where it is without being asked to play', {}, ['a', 'a', 'a']],
  ])('%s', (_, props, expected) => {
    render(
      <BrevanoTimedCarousel
        width={100}
        height={50}
        data={PAGES}
        renderItem={({ item }) => <Text>{item}</Text>}
        {...props}
      />,
      { wrapper: KitProviders },
    );
    const seen = expected.map(() => {
      const pages = shownPages();
      // 5500 ms cover the default rest of 5000, the move of 400 and a little slack, so each
      // reading finds the carousel at rest.
      act(() => jest.advanceTimersByTime(5500));
      return pages;
    });
    expect(seen).toEqual(expected.map((page) => [page]));
  });
});
