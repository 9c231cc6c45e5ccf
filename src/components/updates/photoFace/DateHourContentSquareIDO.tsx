/*
 * Writes the date above the time in the face's chosen colour, in a box whose size comes from the
 * caller and whose place comes from clockPlaceOf.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { dayjs, pixelToDP, Text, type Theme, useStyles } from 'ui-kit/base';
import type { PhotoFace } from '@/stores/displayGallery/faces';
import { clockPlaceOf } from './clockPlaces';

type DateHourContentSquareIDOProps = {
  customWatchFaceData: PhotoFace;
  /**
   * In design points, with the padding included: a width of 100 leaves 80 for the text.
   */
  box: { width: number; height: number };
};

/** The clock that a square watch lays over a photo, at the time of its opening. */
export function DateHourContentSquareIDO({
  customWatchFaceData: { timePosition, timeColor },
  box,
}: DateHourContentSquareIDOProps) {
  const styles = useStyles(clockStyles);
  // Read once, on the first render. Later changes of colour or position draw the same moment
  // again, and both lines agree on it.
  const [now] = useState(() => dayjs());
  const size = { width: pixelToDP(box.width), height: pixelToDP(box.height) };
  const color = { color: timeColor };
  return (
    <View style={[styles.box, size, clockPlaceOf(timePosition).style]}>
      <Text style={[styles.date, color]}>{now.format('ddd DD')}</Text>
      <Text style={[styles.time, color]}>{now.format('HH:mm')}</Text>
    </View>
  );
}

const clockStyles = ({ typography }: Theme) =>
  StyleSheet.create({
    box: { padding: pixelToDP(10) },
    date: { fontFamily: typography.fontFamily, fontSize: pixelToDP(12), lineHeight: pixelToDP(12) },
    time: { fontFamily: typography.h1.fontFamily, fontSize: pixelToDP(20), lineHeight: pixelToDP(24) },
  });
