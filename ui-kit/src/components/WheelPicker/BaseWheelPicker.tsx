import { StyleSheet } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { pixelToDP, Text, type Theme, useStyles } from '../../base';
import { Strip, type StripPickerProps, type StripValue } from './Strip';

/** Empty rows before the first value and after the last, so that both can come to the middle. */
export const ITEMS_ABOVE_BELOW = 4;
export const VISIBLE_ITEMS = 2 * ITEMS_ABOVE_BELOW + 1;

export type BaseWheelPickerProps<Value extends StripValue> = StripPickerProps<Value> & {
  itemHeight: number;
  itemFontSize: number;
  /** Where a value stands in its row: in the middle, unless told otherwise. */
  itemAlignment?: keyof typeof ALIGNMENTS;
};

/** A drum of values, the one in the middle row being the choice. */
export function BaseWheelPicker<Value extends StripValue>({
  itemHeight,
  itemFontSize,
  itemAlignment = 'center',
  formatItem = String,
  ...strip
}: BaseWheelPickerProps<Value>) {
  return (
    <Strip
      {...strip}
      formatItem={formatItem}
      slotSize={itemHeight}
      reach={ITEMS_ABOVE_BELOW}
      renderSlot={(index, offset) => {
        const value = strip.items[index];
        return (
          <Row
            key={index}
            text={value === undefined ? '' : formatItem(value)}
            {...{ index, offset, itemHeight, itemFontSize, itemAlignment }}
          />
        );
      }}
      style={styles.wheel}
    />
  );
}

type RowProps = {
  text: string;
  index: number;
  offset: SharedValue<number>;
  itemHeight: number;
  itemFontSize: number;
  itemAlignment: keyof typeof ALIGNMENTS;
};

function Row({ text, index, offset, itemHeight, itemFontSize, itemAlignment }: RowProps) {
  const rowStyle = useStyles(rowStyles);
  const tilt = useAnimatedStyle(() => {
    const rowsFromMiddle = Math.abs(offset.get() / itemHeight - index);
    const angle = interpolate(rowsFromMiddle, ROWS_FROM_MIDDLE, ANGLES, 'clamp');
    // Seen without perspective, a row that is turned away is only less high.
    return { transform: [{ scaleY: Math.cos(angle) }] };
  });
  return (
    <AnimatedText
      numberOfLines={1}
      style={[
        rowStyle.row,
        {
          height: itemHeight,
          lineHeight: itemHeight,
          fontSize: itemFontSize,
          alignSelf: ALIGNMENTS[itemAlignment],
        },
        tilt,
      ]}
    >
      {text}
    </AnimatedText>
  );
}

const AnimatedText = Animated.createAnimatedComponent(Text);

const ALIGNMENTS = { start: 'flex-start', center: 'center', end: 'flex-end' } as const;

/** How far a row is turned away, in radians. */
const ROWS_FROM_MIDDLE = [0, 1, 2, 3, 4];
const ANGLES = [0, 0.5, 1, 1.1, 1.2];

const styles = StyleSheet.create({ wheel: { flex: 1 } });

const rowStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    row: {
      minWidth: pixelToDP(32),
      marginHorizontal: pixelToDP(8),
      textAlign: 'center',
      fontFamily: typography.fontFamily,
      color: palette.greyTextLabel,
    },
  });
