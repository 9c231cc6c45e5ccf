import { useEffect, useState } from 'react';
import { flag } from '@/bridge/shape';
import { Storage } from './storage';

/** Whether the user has seen a hint that shows once; until that is known it counts as seen. */
export function useSeenHint(key: string) {
  const [hasSeen, setHasSeen] = useState(true);

  function load() {
    Storage.getJsonData(key, flag).then(
      (stored) => setHasSeen(stored ?? false),
      () => {},
    );
  }

  // Not only for a remembered user: whoever is new has seen none.
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when its store starts
  useEffect(load, []);

  function update(seen: boolean) {
    setHasSeen(seen);
    Storage.persist(key, seen);
  }

  return { hasSeen, load, update, reset: () => setHasSeen(false) };
}
