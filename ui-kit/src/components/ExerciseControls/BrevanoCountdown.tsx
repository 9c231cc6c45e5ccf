import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useState } from 'react';
import { BrevanoBaseCountdown, type BrevanoBaseCountdownProps } from './BrevanoBaseCountdown';

export type CountdownHandle = {
  /** Counts from the first value again. */
  start: () => void;
};

export type BrevanoCountdownProps = Omit<BrevanoBaseCountdownProps, 'counterValue'> & {
  ref?: Ref<CountdownHandle>;
  initialValue: number;
  lastValue: number;
  onChangeCounter?: (value: number, lastValue: number) => void;
  /** Called when the last value has been shown for one interval. */
  onFinish?: () => void;
  /** Milliseconds that each value is shown. */
  interval?: number;
  autoStart?: boolean;
};

/** Counts, up or down, from the first value to the last. */
export function BrevanoCountdown({
  ref,
  initialValue,
  lastValue,
  onChangeCounter,
  onFinish,
  interval = 1000,
  autoStart = true,
  ...number
}: BrevanoCountdownProps) {
  const [value, setValue] = useState(initialValue);
  const [startCount, setStartCount] = useState(autoStart ? 1 : 0);

  useImperativeHandle(ref, () => ({
    start: () => {
      setValue(initialValue);
      setStartCount((count) => count + 1);
    },
  }));

  const goOn = useEffectEvent(() => {
    if (value === lastValue) return onFinish?.();
    const next = value < lastValue ? value + 1 : value - 1;
    setValue(next);
    onChangeCounter?.(next, lastValue);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each value and each start has a wait of its own
  useEffect(() => {
    if (startCount === 0) return;
    const timer = setTimeout(goOn, interval);
    return () => clearTimeout(timer);
  }, [value, startCount]);

  return <BrevanoBaseCountdown {...number} counterValue={value} />;
}
