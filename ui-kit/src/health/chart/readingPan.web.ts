import { Gesture } from 'react-native-gesture-handler';

/** A mouse reads in every direction. A finger that scrolls is taken away by the browser itself. */
export const readingPan = (_slop: number) => Gesture.Pan().minDistance(0);
