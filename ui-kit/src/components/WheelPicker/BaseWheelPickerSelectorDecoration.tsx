/*
 * Frames one or more wheels at a height of nine rows and lays a band with the unit behind the
 * middle one. `itemHeight` must be that of the wheels inside, or the band misses the chosen row.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { pixelToDP, Text, type Theme, useStyles } from '../../base';
import { VISIBLE_ITEMS } from './BaseWheelPicker';

type BaseWheelPickerSelectorDecorationProps = {
  itemHeight: number;
  itemFontSize: number;
  /** The unit, beside the chosen value. */
  label?: string;
  /** The wheels, side by side. */
  children: ReactNode;
  testID?: string;
};

/** The frame of wheels, with a band behind their middle row. */
export function BaseWheelPickerSelectorDecoration({
  itemHeight,
  itemFontSize,
  label,
  children,
  testID,
}: BaseWheelPickerSelectorDecorationProps) {
  const styles = useStyles(decorationStyles);
  // With rows of 40, four lie above the middle: 40 * 8 / 2 puts the band at 160 in a frame of 360.
  const middleRow = { height: itemHeight, top: (itemHeight * (VISIBLE_ITEMS - 1)) / 2 };
  return (
    <View testID={testID} style={[styles.frame, { height: VISIBLE_ITEMS * itemHeight }]}>
      <View style={[styles.band, middleRow]}>
        <Text style={[styles.label, { fontSize: itemFontSize }]}>{label}</Text>
      </View>
      {children}
    </View>
  );
}

/**
 * Being absolute, the band takes no width from the wheels. The label's margin starts it at the
 * middle, and its text is centred in the right half.
 */
const decorationStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    frame: { flexDirection: 'row' },
    band: {
      position: 'absolute',
      width: '100%',
      justifyContent: 'center',
      borderRadius: pixelToDP(8),
      backgroundColor: palette.surface2,
    },
    label: {
      marginLeft: '50%',
      textAlign: 'center',
      fontFamily: typography.fontFamily,
      color: palette.greyTextLabel,
    },
  });
