/*
 * Draws the time, the date and a step count in the face's chosen colour, to fill the space it is
 * given. The three pieces are built first and then arranged by timePosition: the hour at one end
 * with the other two stacked at the opposite one, or the hour in the middle between them.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { dayjs, pixelToDP, Text, type Theme, useStyles } from 'ui-kit/base';
import { general } from '@/assetsV2/general';
import type { PhotoFace } from '@/stores/displayGallery/faces';

/** The clock that a round watch lays over a photo, at the time of its opening. */
export function DateHourContentVeskPiro({
  customWatchFaceData: { timePosition, timeColor },
}: {
  customWatchFaceData: PhotoFace;
}) {
  const styles = useStyles(clockStyles);
  // Stays as it was on the first render, so the hour and the date don't change while the user
  // tries colours and positions.
  const [now] = useState(() => dayjs());
  const color = { color: timeColor };

  const hour = <Text style={[styles.hour, color]}>{now.format('HH:mm')}</Text>;
  const date = (
    <View style={styles.date}>
      <Text style={[styles.small, color]}>{now.format('MM-DD')}</Text>
      <Text style={[styles.small, color]}>{now.format('ddd').toUpperCase()}</Text>
    </View>
  );
  // The count is a fixed sample, not the user's steps.
  const steps = (
    <View style={styles.steps}>
      <general.StepsVector width={pixelToDP(9)} color={timeColor} style={styles.stepsDrawing} />
      <Text style={[styles.small, color]}>12345</Text>
    </View>
  );

  // For 'bottom' only the outer column is reversed: the hour goes down and the pair goes up, but
  // the date still stands above the steps.
  if (timePosition === 'top' || timePosition === 'bottom')
    return (
      <View style={[styles.dial, timePosition === 'bottom' && styles.upsideDown]}>
        {hour}
        <View>
          {date}
          {steps}
        </View>
      </View>
    );
  // Takes each remaining position. The hour lies on a layer of its own, so it stays centred even
  // if the date and the steps differ in height.
  return (
    <View style={styles.dial}>
      {date}
      <View style={styles.middle}>{hour}</View>
      {steps}
    </View>
  );
}

/**
 * The top padding of 2 in the middle layer lowers the centred hour by 1.
 */
const clockStyles = ({ typography }: Theme) =>
  StyleSheet.create({
    dial: { flex: 1, alignItems: 'center', justifyContent: 'space-between', padding: pixelToDP(10) },
    upsideDown: { flexDirection: 'column-reverse' },
    middle: {
      ...StyleSheet.absoluteFill,
      alignItems: 'center',
      justifyContent: 'center',
      paddingTop: pixelToDP(2),
    },
    date: { alignItems: 'center', gap: pixelToDP(4) },
    small: { fontFamily: typography.fontFamily, fontSize: pixelToDP(12), lineHeight: pixelToDP(12) },
    hour: { fontFamily: typography.h1.fontFamily, fontSize: pixelToDP(32), lineHeight: pixelToDP(44) },
    steps: {
      height: pixelToDP(16),
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: pixelToDP(2),
    },
    stepsDrawing: { marginBottom: pixelToDP(1) },
  });
