import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { pixelToDP, Text, type Theme, useStyles } from '../../base';

/** Milliseconds that the count stays at each whole number. */
const STEP_TIME = 10;

type BrevanoAnimatedKmHProps = {
  /** A whole number; a new one is counted to from the one on screen. */
  children: number;
  /** The most milliseconds that a count takes. */
  duration?: number;
  color: string;
};

export function BrevanoAnimatedKmH({ children: target, duration = 1000, color }: BrevanoAnimatedKmHProps) {
  const styles = useStyles(speedStyles);
  const [shown, setShown] = useState(target);

  const startCount = useEffectEvent(() => {
    if (shown === target) return;
    const way = target - shown;
    const time = Math.min(duration, Math.abs(way) * STEP_TIME);
    const begin = performance.now();
    let frame = requestAnimationFrame(count);
    function count(now: number) {
      // A frame's time may lie before the moment in which it was asked for.
      const part = Math.min(Math.max((now - begin) / time, 0), 1);
      setShown(Math.trunc(shown + way * part));
      if (part < 1) frame = requestAnimationFrame(count);
    }
    return () => cancelAnimationFrame(frame);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a count begins when its target or its time changes
  useEffect(() => startCount(), [target, duration]);

  return <Text style={[styles.speed, { color }]}>{shown}</Text>;
}

const speedStyles = ({ typography }: Theme) =>
  StyleSheet.create({
    speed: {
      fontFamily: typography.h1.fontFamily,
      fontSize: pixelToDP(72),
      fontVariant: ['tabular-nums'],
    },
  });
