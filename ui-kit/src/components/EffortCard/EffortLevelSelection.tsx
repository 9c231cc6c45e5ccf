/*
 * Turns touches on the effort bar, and an accessibility slider's steps, into the id of a level.
 * Both end in select, which works with positions in effortOptions. The bar's width and the touched
 * place are kept here, while the selection itself belongs to the owner.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { clamp, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { sliderProps } from '../WheelPicker/sliderProps';
import { EffortLevelBar } from './EffortLevelBar';
import type { EffortOption } from './effortOption';

type EffortLevelSelectionProps = {
  effortOptions: EffortOption[];
  /** The id of the selected level. */
  effort: number;
  onPress: (id: number) => void;
};

/** The bar in which a level is selected by a tap or a drag. */
export function EffortLevelSelection({ effortOptions, effort, onPress }: EffortLevelSelectionProps) {
  const [width, setWidth] = useState(0);
  const touchedAt = useSharedValue(0);
  const count = effortOptions.length;
  const selected = effortOptions.findIndex(({ id }) => id === effort);

  function select(index: number) {
    // A position beyond either end counts as the end. An empty scale has no option to find, so
    // nothing is reported.
    const option = effortOptions[clamp(index, 0, count - 1)];
    if (option) onPress(option.id);
  }

  /** Wherever in a cell the finger went down, the next one is selected half a cell further on. */
  function follow({ x }: { x: number }) {
    'worklet';
    // With cells of 100, a finger that goes down at 150 is in cell 1. Drawn to 310 it gives 1 +
    // 1.6 = 2.6, rounded to position 3.
    const cellWidth = width / count;
    const touchedCell = Math.floor(touchedAt.get() / cellWidth);
    scheduleOnRN(select, Math.round(touchedCell + (x - touchedAt.get()) / cellWidth));
  }
  // A tap moves too little to activate the pan, so only onFinalize selects its cell.
  const touch = Gesture.Pan()
    .withTestId('effort-levels')
    .activeOffsetX([-4, 4])
    .onBegin(({ x }) => touchedAt.set(x))
    .onUpdate(follow)
    .onFinalize(follow);

  return (
    <GestureDetector gesture={touch}>
      <View
        {...sliderProps({
          name: 'Esforço',
          index: selected,
          count,
          text: `${effort}, ${effortOptions[selected]?.legend}`,
          pageSize: 1,
          turnBy: (levels) => select(selected + levels),
        })}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      >
        <EffortLevelBar effortOptions={effortOptions} effort={effort} />
      </View>
    </GestureDetector>
  );
}
