import { useEffect, useRef, useState } from 'react';
import {
  type AnimatedInfoShowHandle,
  BrevanoAnimatedInfoShow,
} from '../Placeholders/BrevanoAnimatedInfoShow';

type BrevanoTimedAnimatedInfoShowProps = {
  lines: string[];
  /** Milliseconds between two lines. */
  timeout: number;
};

/** Shows one line after another, to tell the user that a wait goes on; other lines or times given later change nothing. */
export function BrevanoTimedAnimatedInfoShow(props: BrevanoTimedAnimatedInfoShowProps) {
  const ticker = useRef<AnimatedInfoShowHandle>(null);
  const [{ lines, timeout }] = useState(props);
  useEffect(() => {
    const timers = lines
      .slice(1)
      .map((line, index) => setTimeout(() => ticker.current?.addLine(line), (index + 1) * timeout));
    return () => timers.forEach(clearTimeout);
  }, [lines, timeout]);
  return <BrevanoAnimatedInfoShow ref={ticker} defaultLines={lines.slice(0, 1)} />;
}
