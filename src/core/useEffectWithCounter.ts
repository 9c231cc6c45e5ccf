import { type DependencyList, type EffectCallback, useEffect, useRef } from 'react';

/** An effect that is told how often it has run before: 0 when its holder first shows. */
export function useEffectWithCounter(
  reaction: (earlierRuns: number) => ReturnType<EffectCallback>,
  watched: DependencyList,
) {
  'use no memo';
  const runs = useRef(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: its caller names the occasions
  useEffect(() => reaction(runs.current++), watched);
}
