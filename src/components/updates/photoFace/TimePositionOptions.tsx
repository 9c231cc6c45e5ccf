/*
 * Draws one radio tile for each clock position in the photo layout of the last paired model. The
 * layout comes from `screenOf`, the label and alignment of a tile from `clockPlaceOf`. The choice
 * itself stays with the parent: a press only reports the position, and the mark moves once the
 * prop comes back changed.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { dayjs, pixelToDP, Text, type Theme, Touchable, useStyles } from 'ui-kit/base';
import { usePairingContext } from '@/container';
import { screenOf } from '../watchScreens';
import { clockPlaceOf } from './clockPlaces';

type TimePositionOptionsProps = {
  currentWatchFaceTimePosition: string;
  onChangeCurrentWatchFaceTimePosition: (position: string) => void;
};

/** Where the paired watch can put its clock on a photo. */
export function TimePositionOptions({
  currentWatchFaceTimePosition: current,
  onChangeCurrentWatchFaceTimePosition: onChange,
}: TimePositionOptionsProps) {
  const styles = useStyles(optionStyles);
  // Taken once at mount, so the tiles agree on the minute and keep it through later renders.
  const [now] = useState(() => dayjs());
  const { photo } = screenOf(usePairingContext(({ data }) => data.lastPairedDeviceModel));
  // Also the way out when no watch is paired, since `screenOf` then answers with a Kova GPS, whose
  // `photo` is null.
  if (!photo) return null;
  const { positions, clockBox } = photo;
  // A Kova Vesk has a `clockBox`, so it gets four squarish tiles with date and time; a Kova Vesk
  // Piro has none and gets three round ones with the time alone.
  return positions.map((position) => {
    const { name, style } = clockPlaceOf(position);
    return (
      <Touchable
        key={position}
        role="radio"
        aria-label={name}
        aria-checked={position === current}
        onPress={() => onChange(position)}
        style={[styles.option, !clockBox && styles.round, style, position === current && styles.chosen]}
      >
        {clockBox && <Text style={styles.date}>{now.format('ddd DD')}</Text>}
        <Text style={[styles.time, !clockBox && styles.timeAlone]}>{now.format('HH:mm')}</Text>
      </Touchable>
    );
  });
}

const optionStyles = ({ palette, typography: { text2 } }: Theme) =>
  StyleSheet.create({
    option: {
      width: pixelToDP(63),
      height: pixelToDP(63),
      padding: pixelToDP(6),
      borderRadius: pixelToDP(8),
      backgroundColor: palette.surface3,
    },
    round: { borderRadius: pixelToDP(1000) },
    chosen: { borderWidth: 1, borderColor: palette.primaryColor },
    date: { ...text2, fontSize: pixelToDP(6), lineHeight: pixelToDP(12) },
    time: { ...text2, fontSize: pixelToDP(12), lineHeight: pixelToDP(14) },
    timeAlone: { lineHeight: pixelToDP(20) },
  });
