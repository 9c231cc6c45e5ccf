/*
 * Shows a horizontal ruler under a large readout of the number at its middle. The readout keeps
 * that number in its own state, fed by the ruler's onChangeScrollX, while setPicker is handed
 * straight to the ruler. Both begin from initialPickerValue, and one text function serves the
 * readout and the ruler's items alike.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { pixelToDP, Text, type Theme, useStyles } from '../../base';
import { BaseRangedHorizontalRulerPicker } from './BaseRangedHorizontalRulerPicker';
import { rulerValues } from './rulerValues';

export type BrevanoRangedHorizontalRulerInfoPickerProps = {
  /** The unit of the numbers. */
  label: string;
  start: number;
  end: number;
  step?: number;
  /** Slots in view on each side of the middle one. */
  itemsBeforeAfter?: number;
  helpText?: string;
  /**
   * Also told the number that the ruler begins at, not just those it is dragged to.
   */
  setPicker?: (value: number) => void;
  initialPickerValue?: number;
  formatLabel?: (value: number) => string | undefined;
};

/** A ruler with the number in its middle above it. */
export function BrevanoRangedHorizontalRulerInfoPicker({
  label,
  start,
  end,
  step = 10,
  itemsBeforeAfter,
  helpText,
  setPicker,
  initialPickerValue = start,
  formatLabel,
}: BrevanoRangedHorizontalRulerInfoPickerProps) {
  const styles = useStyles(infoPickerStyles);
  // Only a number that rulerValues yields exactly is taken over: from 0.66 by 0.01, 1.755 isn't
  // among them, so 0.66 shows. This runs at mounting alone; later props don't reset the number.
  const [value, setValue] = useState(() =>
    rulerValues(start, end, step).includes(initialPickerValue) ? initialPickerValue : start,
  );
  // With || an empty label gives way to the plain number too, not just a missing one.
  const textOf = (number: number) => formatLabel?.(number) || String(number);
  return (
    <View style={styles.picker}>
      <View style={styles.value}>
        <Text style={styles.number}>{textOf(value)}</Text>
        <Text style={styles.unit}>{label}</Text>
      </View>
      <BaseRangedHorizontalRulerPicker
        aria-label={label}
        formatItem={textOf}
        onChangeScrollX={(middle) => {
          // Without a number in the middle the last one stays.
          if (middle !== undefined) setValue(middle);
        }}
        {...{ start, end, step, itemsBeforeAfter, setPicker, initialPickerValue }}
        itemWidth={SLOT_WIDTH}
      />
      {helpText ? <Text style={styles.help}>{helpText}</Text> : null}
    </View>
  );
}

const SLOT_WIDTH = pixelToDP(16);

const infoPickerStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    picker: { alignItems: 'center' },
    value: {
      flexDirection: 'row',
      alignItems: 'flex-end',
      gap: pixelToDP(8),
      marginBottom: pixelToDP(24),
    },
    number: { ...typography.h2, textAlign: 'center' },
    unit: typography.h3,
    help: {
      ...typography.text3,
      color: palette.greyTextLabel,
      marginTop: pixelToDP(12),
      marginHorizontal: pixelToDP(8),
      textAlign: 'center',
    },
  });
