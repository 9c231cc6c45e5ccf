/*
 * Checks the three outcomes of `placeBubble` for a bubble 200 wide.
 */
import { Dimensions } from 'react-native';
import { placeBubble } from './placeBubble';

describe('tooltip bubble', () => {
  it.each([
    ['stays in the middle of the window above a control near it', 200, {}],
    ['follows a control at the left edge', 30, { alignSelf: 'flex-start', marginLeft: 14 }],
    ['follows a control at the right edge', 370, { alignSelf: 'flex-end', marginRight: 4 }],
  ])('%s', (_, arrowCenter, place) => {
    // With a reach of 16, the edges give 30 − 16 = 14 and 390 − (370 + 16) = 4.
    jest.spyOn(Dimensions, 'get').mockReturnValue({ width: 390, height: 844, scale: 2, fontScale: 1 });
    expect(placeBubble(390, 200, arrowCenter)).toEqual(place);
  });
});
