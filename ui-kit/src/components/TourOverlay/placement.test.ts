/*
 * Checks the geometry of a tour against numbers worked out by hand: the hole around a round
 * control, and the side of the hole where the text goes. Each case sets the status bar's height
 * first, since it is read at every call.
 */
import { StatusBar } from 'react-native';
import { pixelToDP } from '../../base';
import { getHole, getTourInfoY, type TourStepInfo } from './placement';

const texts = { title: '', content: '' };
const button = (y: number): TourStepInfo => ({
  ...texts,
  format: 'rectangle',
  x: 10,
  y,
  width: 80,
  height: 40,
  margin: 0,
});

describe('place on the screen', () => {
  it('of a hole leaves room around a round control', () => {
    jest.replaceProperty(StatusBar, 'currentHeight', 30);
    const margin = pixelToDP(8);
    expect(getHole({ ...texts, format: 'circle', x: 100, y: 200, radius: 20 })).toEqual({
      left: 100 - margin,
      top: 30 + 200 - margin,
      width: 2 * (20 + margin),
      height: 2 * (20 + margin),
      corner: 20 + margin,
    });
  });

  it.each([
    ['below a control of the upper half', button(100), 0, { top: 140 + pixelToDP(16) }],
    ['above one of the lower half', button(600), 0, { bottom: 200 + pixelToDP(16) }],
    ['above one in the middle, the status bar counted', button(370), 20, { bottom: 430 + pixelToDP(16) }],
    ['at the top without a control', texts, 0, { top: pixelToDP(16) }],
  ])('of the text is %s', (_, step, statusBarHeight, expected) => {
    // The bar decides the case at 370: with 20 the hole spans 390 to 430, and 390 + 20 exceeds 800
    // - 430, so the text goes above. Without the bar it would go below.
    jest.replaceProperty(StatusBar, 'currentHeight', statusBarHeight);
    expect(getTourInfoY(800, getHole(step))).toEqual(expected);
  });
});
