import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector, State } from 'react-native-gesture-handler';
import { sliderProps } from '../../components/WheelPicker/sliderProps';
import { anchorOf, type Bar, clamp, nearestBar, type Point } from './geometry';
import { readingPan } from './readingPan';
import { usePlot } from './usePlot';

/** Milliseconds that a tooltip can still be read after the finger has gone. */
const READING_TIME = 3000;
/** Points that a finger moves before it is known whether it reads the chart or scrolls the page. */
const SLOP = 8;

export type Touching<Touched extends Bar> = {
  /** The bars that can be picked, in the order in which keys pass them. They needn't be those that are drawn. */
  touchable: readonly Touched[];
  /** As a rule a `SimpleChartTooltip`, which takes `at` as it is. */
  tooltip: (bar: Touched, at: Point) => ReactNode;
  /** What the tooltip tells, as it is read out. */
  describe: (bar: Touched) => string;
};

/** The tooltip over the picked bar. The state is its own, so that a drag draws nothing else again. */
export function TouchedBar<Touched extends Bar>({
  name,
  touchable: bars,
  tooltip,
  describe,
}: Touching<Touched> & { name: string }) {
  const plot = usePlot();
  const [picked, setPicked] = useState<Touched>();
  const [letGoAt, setLetGoAt] = useState<number>();
  // Gone when other bars have come.
  const index = picked ? bars.indexOf(picked) : -1;
  const bar = bars[index];

  useEffect(() => {
    if (letGoAt === undefined) return;
    const timer = setTimeout(() => setPicked(undefined), READING_TIME);
    return () => clearTimeout(timer);
  }, [letGoAt]);

  function pick(next?: Touched) {
    setPicked(next);
    setLetGoAt(undefined);
  }
  const letGo = () => setLetGoAt(Date.now());
  const follow = (finger: Point) => pick(nearestBar(bars, plot, finger));
  const touch = readingPan(SLOP)
    .withTestId(name)
    .runOnJS(true)
    .onBegin(follow)
    .onStart(follow)
    .onUpdate(follow)
    .onFinalize(({ state, translationY }, hasDragged) => {
      const scrolls = state === State.CANCELLED || (!hasDragged && Math.abs(translationY) >= SLOP);
      if (scrolls) pick(undefined);
      else letGo();
    });

  return (
    <>
      <GestureDetector gesture={touch} touchAction="pan-y">
        <View
          style={StyleSheet.absoluteFill}
          onBlur={letGo}
          {...sliderProps({
            name,
            index: Math.max(index, 0),
            count: bars.length,
            text: bar ? describe(bar) : 'Nenhuma barra selecionada',
            pageSize: 7,
            turnBy: (steps) => pick(bars[clamp(index + steps, [0, bars.length - 1])]),
          })}
        />
      </GestureDetector>
      {bar && tooltip(bar, anchorOf(bar, plot))}
    </>
  );
}
