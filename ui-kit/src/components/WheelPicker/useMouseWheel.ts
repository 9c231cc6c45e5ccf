import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Turns a strip, whose slots are so many points long, with the wheel of a mouse, where there is one. */
export function useMouseWheel(
  _view: RefObject<View | null>,
  _slotSize: number,
  _turnBy: (slots: number) => void,
) {}
