import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg from 'react-native-svg';
import { type Bar, barsWithin, type Frame, type Point, plotOf, type Range, USUAL_FRAME } from './geometry';
import { TouchedBar, type Touching } from './TouchedBar';
import { PlotContext, usePlot } from './usePlot';

export type ChartProps<Touched extends Bar> = {
  /** What it shows, for those who can't see it. */
  name: string;
  /** Where it differs from `USUAL_FRAME`. */
  frame?: Partial<Frame>;
  /** In points of this screen, in place of the frame's. */
  width?: number;
  /** The values at the left and right edge of the bars' field. */
  x: Range;
  /** The values at its lower and upper edge. */
  y: Range;
  /** Ticks and bars, the hindmost first. */
  children: ReactNode;
  /** Ordinary views over the drawing, each in a `ChartNote`. */
  notes?: ReactNode;
} & (Touching<Touched> | { touchable?: undefined });

/** Bars over fixed axes. With `touchable` bars it tells of the one that a finger, a key or a screen reader picks. */
export function Chart<Touched extends Bar>(props: ChartProps<Touched>) {
  const { name, frame, width, x, y, children, notes } = props;
  const plot = plotOf({ ...USUAL_FRAME, ...frame }, x, y, width);
  const size = { width: plot.width, height: plot.height };
  const touchable = barsWithin(props.touchable ?? [], plot);
  const touching = props.touchable && touchable.length > 0 ? { ...props, touchable } : undefined;
  return (
    <PlotContext value={plot}>
      <View style={size}>
        <View accessible={!touching} role="img" aria-label={name} aria-hidden={Boolean(touching)}>
          <Svg {...size}>{children}</Svg>
        </View>
        {notes}
        {touching && <TouchedBar {...touching} />}
      </View>
    </PlotContext>
  );
}

type ChartNoteProps = Point & { style?: StyleProp<ViewStyle>; children: ReactNode };

/** A note whose top left corner lies at these values of the chart; margins move it from there. */
export function ChartNote({ x, y, style, children }: ChartNoteProps) {
  const plot = usePlot();
  return <View style={[styles.note, { left: plot.x(x), top: plot.y(y) }, style]}>{children}</View>;
}

const styles = StyleSheet.create({ note: { position: 'absolute', pointerEvents: 'none' } });
