import type { AccessibilityActionEvent } from 'react-native';

type Slider = {
  /** What is chosen with it. */
  name?: string;
  /** The place of the chosen value among all. */
  index: number;
  count: number;
  /** The chosen value as it is read out. */
  text: string;
  /** How far a whole page goes. */
  pageSize: number;
  turnBy: (steps: number) => void;
};

/** Lets a view that is dragged be turned by people with a screen reader and with keys as well. */
export function sliderProps({ name, index, count, text, pageSize, turnBy }: Slider) {
  const steps: Record<string, number> = {
    increment: 1,
    decrement: -1,
    ArrowUp: 1,
    ArrowRight: 1,
    ArrowDown: -1,
    ArrowLeft: -1,
    PageUp: pageSize,
    PageDown: -pageSize,
    Home: -count,
    End: count,
  };
  return {
    accessible: true,
    tabIndex: 0,
    role: 'slider',
    'aria-label': name,
    'aria-valuemin': 0,
    'aria-valuemax': Math.max(0, count - 1),
    'aria-valuenow': index,
    'aria-valuetext': text,
    accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
    onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
      turnBy(steps[nativeEvent.actionName] ?? 0),
    /** Called in a browser only. */
    onKeyDown: (event: { key: string; preventDefault: () => void }) => {
      const asked = steps[event.key];
      if (asked === undefined) return;
      event.preventDefault();
      turnBy(asked);
    },
  } as const;
}
