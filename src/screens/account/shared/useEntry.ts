import { useState } from 'react';

/** What is typed into a field, and whether it was refused as it stands. */
export function useEntry() {
  const [typed, setTyped] = useState('');
  const [isRefused, setIsRefused] = useState(false);
  return {
    typed,
    isRefused,
    refuse: () => setIsRefused(true),
    enter(text: string) {
      setTyped(text);
      setIsRefused(false);
    },
  };
}
