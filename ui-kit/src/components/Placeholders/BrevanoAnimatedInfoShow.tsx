/*
 * Keeps a pair of entries in state and animates the change when a line is added. The parent adds
 * lines through the ref's `addLine`, not through props. Each entry carries an id that serves as
 * its React key, by which its view is recognised when it moves from the lower place to the upper
 * one.
 */
import { type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  FadeIn,
  FadeOut,
  LinearTransition,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { pixelToDP, Text, type Theme, useStyles } from '../../base';

export type AnimatedInfoShowHandle = { addLine: (line: string) => void };

type BrevanoAnimatedInfoShowProps = {
  ref?: Ref<AnimatedInfoShowHandle>;
  defaultLines?: string[];
  textItem?: 'h1' | 'h2';
};

type Entry = { line: string; uniqueId: number };

/**
 * Fills the pair from below: no lines give two empty entries, `['a']` gives '' above "a". Of more
 * than two lines the first two are taken.
 */
const firstEntries = (lines: string[]): [Entry, Entry] => {
  const [above, below] = lines.length > 1 ? lines : ['', ...lines];
  return [
    { line: above ?? '', uniqueId: 0 },
    { line: below ?? '', uniqueId: 1 },
  ];
};

/** The last two lines that were added: a new one comes in below and pushes the older ones up. */
export function BrevanoAnimatedInfoShow({
  ref,
  defaultLines = [],
  textItem = 'h2',
}: BrevanoAnimatedInfoShowProps) {
  const styles = useStyles(infoShowStyles);
  // Read on the first render only; later changes of `defaultLines` have no effect.
  const [entries, setEntries] = useState(() => firstEntries(defaultLines));

  useImperativeHandle(
    ref,
    () => ({
      // Works from the latest state, so several calls before a render add up: starting with ids 0
      // and 1, adding a, b and c gives them 2, 3 and 4 and leaves b and c. Counting on from the
      // last id keeps the keys unique even for equal lines.
      addLine: (line) => setEntries(([, last]) => [last, { line, uniqueId: last.uniqueId + 1 }]),
    }),
    [],
  );

  return (
    <View testID="brevano-animated-info-show" aria-live="polite" style={styles.column}>
      {entries.map(({ line, uniqueId }, place) => (
        <Animated.View
          key={uniqueId}
          entering={FadeIn}
          exiting={FadeOut}
          layout={LinearTransition.springify()}
          style={styles.row}
        >
          <Line text={line} opacity={0.5 + 0.5 * place} style={styles[textItem]} />
        </Animated.View>
      ))}
    </View>
  );
}

/**
 * The upper place gets opacity 0.5 and the lower one 1.
 */
function Line({ text, opacity, style }: { text: string; opacity: number; style: Theme['typography']['h1'] }) {
  // Starts at full opacity, so a new line below stays as it is and fades to half only when it is
  // pushed up.
  const shown = useSharedValue(1);
  useEffect(() => shown.set(withTiming(opacity)), [shown, opacity]);
  const fade = useAnimatedStyle(() => ({ opacity: shown.get() }));
  return (
    <Animated.View style={fade}>
      <Text style={style}>{text}</Text>
    </Animated.View>
  );
}

const infoShowStyles = ({ typography }: Theme) =>
  StyleSheet.create({
    column: { justifyContent: 'flex-end' },
    row: { marginTop: pixelToDP(10), marginBottom: pixelToDP(16) },
    h1: typography.h1,
    h2: typography.h2,
  });
