import { type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { type SharedValue, useAnimatedReaction, useAnimatedStyle } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { sliderProps } from './sliderProps';
import { useMouseWheel } from './useMouseWheel';
import { useRolling } from './useRolling';

export type StripValue = string | number;

/** What every picker built on a strip takes. */
export type StripPickerProps<Value extends StripValue> = {
  /** What is chosen on it, for those who can't see it. */
  'aria-label'?: string;
  items: Value[];
  setPicker?: (value: Value) => void;
  /** Read only when the picker is mounted. A value that isn't among the items counts as the first. */
  initialPickerValue?: Value;
  formatItem?: (value: Value) => string;
};

type StripProps<Value extends StripValue> = StripPickerProps<Value> & {
  /** Points from one slot to the next. */
  slotSize: number;
  /** How many slots are in view on each side of the middle one; before the first value and after the last, empty ones. */
  reach: number;
  horizontal?: boolean;
  /** Told the offset in points whenever it changes; the first value is in the middle at 0. */
  onMove?: (offset: number) => void;
  /** Draws the slot of a value, or an empty one: its index has no value then. */
  renderSlot: (index: number, offset: SharedValue<number>) => ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/**
 * A strip of values that is dragged, flung or turned and comes to rest with one of them in the middle. Only the slots
 * near the middle exist, so that ten thousand values cost no more than ten.
 */
export function Strip<Value extends StripValue>({
  'aria-label': name,
  items,
  setPicker,
  initialPickerValue,
  formatItem = String,
  slotSize,
  reach,
  horizontal = false,
  onMove,
  renderSlot,
  style,
  testID,
}: StripProps<Value>) {
  const [chosen, setChosen] = useState(() =>
    Math.max(
      0,
      items.findIndex((item) => Object.is(item, initialPickerValue)),
    ),
  );
  const chosenValue = items[chosen];

  function choose(index: number) {
    setChosen(index);
    const value = items[index];
    if (value !== undefined) setPicker?.(value);
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: whoever shows the strip has a value before it is touched
  useLayoutEffect(() => choose(chosen), []);

  const { offset, drag, turnBy } = useRolling({
    name,
    count: items.length,
    slotSize,
    horizontal,
    initialIndex: chosen,
    onChoose: choose,
  });
  const view = useRef<View>(null);
  useMouseWheel(view, slotSize, turnBy);

  // Slots come in pages: there are those in view, and one more on each side.
  const slotCount = items.length + 2 * reach;
  const [page, setPage] = useState(() => Math.floor(chosen / reach));
  useAnimatedReaction(
    () => Math.floor(offset.get() / (slotSize * reach)),
    (now, last) => {
      if (now !== last) scheduleOnRN(setPage, now);
    },
  );
  useAnimatedReaction(
    () => offset.get(),
    (now, last) => {
      if (onMove && now !== last) scheduleOnRN(onMove, now);
    },
  );
  const slide = useAnimatedStyle(() => ({
    transform: [horizontal ? { translateX: -offset.get() } : { translateY: -offset.get() }],
  }));

  return (
    <GestureDetector gesture={drag} touchAction={horizontal ? 'pan-y' : 'none'}>
      <View
        ref={view}
        testID={testID}
        {...sliderProps({
          name,
          index: chosen,
          count: items.length,
          text: chosenValue === undefined ? '' : formatItem(chosenValue),
          pageSize: reach,
          turnBy,
        })}
        style={[styles.strip, style]}
      >
        <Animated.View style={[styles.slots, slide]}>
          {[page - 1, page, page + 1, page + 2, page + 3].map((each) => (
            <SlotPage
              key={each}
              firstSlot={each * reach}
              lastSlot={Math.min((each + 1) * reach, slotCount) - 1}
              {...{ reach, slotSize, horizontal, renderSlot, offset }}
            />
          ))}
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

type SlotPageProps = {
  firstSlot: number;
  lastSlot: number;
  reach: number;
  slotSize: number;
  horizontal: boolean;
  renderSlot: StripProps<StripValue>['renderSlot'];
  offset: SharedValue<number>;
};

function SlotPage({ firstSlot, lastSlot, reach, slotSize, horizontal, renderSlot, offset }: SlotPageProps) {
  if (firstSlot < 0 || lastSlot < firstSlot) return null;
  const start = firstSlot * slotSize;
  return (
    <View style={horizontal ? [styles.column, { left: start }] : [styles.row, { top: start }]}>
      {Array.from({ length: lastSlot - firstSlot + 1 }, (_, each) =>
        renderSlot(firstSlot + each - reach, offset),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { overflow: 'hidden' },
  slots: StyleSheet.absoluteFill,
  row: { position: 'absolute', width: '100%' },
  column: { position: 'absolute', height: '100%', flexDirection: 'row' },
});
