/*
 * Wraps the kit's value cell so that a list of metrics can ask for a running clock with a plain
 * string. That string is swapped for the native chronometer, and any other value passes through
 * untouched.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { BrevanoActivityInfo } from 'ui-kit';
import { pixelToDP, useTheme } from 'ui-kit/base';
import { BrevanoNativeChronometer } from '@/bridge/views/BrevanoNativeChronometer';

export type ActivityInfoProps = ComponentProps<typeof BrevanoActivityInfo>;

/** The kit's value cell; the value "NativeChronometer" stands for the running time of the exercise on the watch. */
export const ActivityInfo = ({ value, ...props }: ActivityInfoProps) => (
  <BrevanoActivityInfo
    {...props}
    value={value === 'NativeChronometer' ? <Chronometer fontSize={props.fontSize} /> : value}
  />
);

/**
 * Takes over the cell's font size, except that 'small' becomes 'extraSmall'; a cell without a size
 * gets 'normal'.
 */
const Chronometer = ({ fontSize = 'normal' }: Pick<ActivityInfoProps, 'fontSize'>) => (
  <BrevanoNativeChronometer
    chronometerStyle="orvalen"
    color={useTheme().palette.fontIconColor}
    fontSize={fontSize === 'small' ? 'extraSmall' : fontSize}
    style={styles.chronometer}
  />
);

const styles = StyleSheet.create({ chronometer: { minHeight: pixelToDP(28), justifyContent: 'center' } });
