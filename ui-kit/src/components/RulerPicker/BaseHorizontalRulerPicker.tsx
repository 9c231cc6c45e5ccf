import { StyleSheet, View } from 'react-native';
import { pixelToDP, type Theme, useStyles } from '../../base';
import { Strip, type StripPickerProps } from '../WheelPicker/Strip';

export type BaseHorizontalRulerPickerProps = StripPickerProps<number> & {
  itemWidth: number;
  /** Slots in view on each side of the middle one. */
  itemsBeforeAfter?: number;
  /** Follows the ruler as it moves: the value in the middle, or none beyond the ends, and the way moved in points. */
  onChangeScrollX?: (value: number | undefined, scrollX: number) => void;
};

/** A strip of ticks that is drawn sideways; the one in the middle is the choice. */
export function BaseHorizontalRulerPicker({
  itemWidth,
  itemsBeforeAfter = 4,
  onChangeScrollX,
  ...strip
}: BaseHorizontalRulerPickerProps) {
  const styles = useStyles(rulerStyles);
  return (
    <View testID="ruler-picker-container" style={{ width: (2 * itemsBeforeAfter + 1) * itemWidth }}>
      <Strip
        {...strip}
        horizontal
        slotSize={itemWidth}
        reach={itemsBeforeAfter}
        onMove={(scrollX) => onChangeScrollX?.(strip.items[Math.round(scrollX / itemWidth)], scrollX)}
        renderSlot={(index) => {
          if (strip.items[index] === undefined)
            return (
              <View
                key={index}
                testID={`ruler-line-container-${index + itemsBeforeAfter}`}
                style={{ width: itemWidth }}
              />
            );
          const isLong = index % 5 === 0;
          return (
            <View
              key={index}
              testID={`${isLong ? 'ruler-big-line' : 'ruler-line'}-${index}`}
              style={[
                styles.line,
                isLong && styles.longLine,
                { marginHorizontal: (itemWidth - LINE_WIDTH) / 2 },
              ]}
            />
          );
        }}
        style={styles.strip}
        testID="ruler-picker-list"
      />
    </View>
  );
}

const LINE_WIDTH = pixelToDP(2);

const rulerStyles = ({ palette }: Theme) =>
  StyleSheet.create({
    strip: { height: pixelToDP(44) },
    line: {
      alignSelf: 'flex-end',
      width: LINE_WIDTH,
      height: pixelToDP(22),
      backgroundColor: palette.primaryColor,
    },
    longLine: { height: pixelToDP(44) },
  });
