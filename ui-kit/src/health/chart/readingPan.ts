import { Gesture } from 'react-native-gesture-handler';

/** A drag that reads a chart: its first `slop` points go sideways. Any other is left to the page. */
export const readingPan = (slop: number) =>
  Gesture.Pan().activeOffsetX([-slop, slop]).failOffsetY([-slop, slop]);
