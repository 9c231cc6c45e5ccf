import type { ViewStyle } from 'react-native';
import { pixelToDP } from '../../base';

/** How far the bubble reaches beyond its arrow's centre, at least. */
const REACH = 16;

/** Where on the window's width the bubble lies: in the middle, or only as far from it as its arrow needs. */
export function placeBubble(windowWidth: number, bubbleWidth: number, arrowCenter: number): ViewStyle {
  const [left, right] = [arrowCenter - pixelToDP(REACH), arrowCenter + pixelToDP(REACH)];
  if (left < (windowWidth - bubbleWidth) / 2) return { alignSelf: 'flex-start', marginLeft: left };
  if (right > (windowWidth + bubbleWidth) / 2)
    return { alignSelf: 'flex-end', marginRight: windowWidth - right };
  return {};
}
