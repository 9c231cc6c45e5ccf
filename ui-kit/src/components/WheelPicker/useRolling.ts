import { Gesture } from 'react-native-gesture-handler';
import { clamp, Easing, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** How long a strip that is let go rolls on, in milliseconds of the speed that it has then. */
const GLIDE = 330;
/** Milliseconds of a drag that count for its speed. */
const MEMORY = 40;
/** Milliseconds after which a finger that lies still has stopped the strip. */
const STILL = 80;
/** Points that a strip isn't seen to roll: only keys turn it so far at once. */
const FAR = 5000;
/** The part of a finger's way that the strip follows beyond its first and last slot. */
const RESISTANCE = 0.35;

type Rolling = {
  /** Names the gesture for tests. */
  name?: string;
  /** How many slots can come to the middle. */
  count: number;
  /** Points from one slot to the next. */
  slotSize: number;
  horizontal: boolean;
  initialIndex: number;
  /**
   * Told the slot that the strip rolls to, before it rests there: "Salvar", pressed while it still rolls, is to save
   * what it rolls to.
   */
  onChoose: (index: number) => void;
};

/** Moves a strip that is dragged, flung or turned, and lets it come to rest on a slot. */
export function useRolling({ name = '', count, slotSize, horizontal, initialIndex, onChoose }: Rolling) {
  const end = Math.max(0, count - 1) * slotSize;
  /** How far the strip has moved, in points; the first slot is in the middle at 0. */
  const offset = useSharedValue(initialIndex * slotSize);
  const goal = useSharedValue(initialIndex);
  /** Where the finger was last along the strip, when, and how fast. Slow browsers don't tell the speed themselves. */
  const finger = useSharedValue({ at: 0, time: 0, speed: 0 });

  function rollTo(position: number, speed = 0) {
    'worklet';
    const index = Math.round(clamp(position, 0, end) / slotSize);
    const distance = Math.abs(index * slotSize - offset.get());
    // The wheel rolls on at the speed at which it was let go.
    const duration = Math.min(1000, 200 + 4 * distance, (3 * distance) / Math.max(0.001, Math.abs(speed)));
    offset.set(
      withTiming(index * slotSize, {
        duration: distance > FAR ? 0 : duration,
        easing: Easing.out(Easing.cubic),
      }),
    );
    goal.set(index);
    scheduleOnRN(onChoose, index);
  }

  const drag = Gesture.Pan()
    .withTestId(name)
    .onBegin((event) => {
      // A touch stops a strip that rolls.
      offset.set(offset.get());
      finger.set({ at: horizontal ? event.absoluteX : event.absoluteY, time: Date.now(), speed: 0 });
    })
    .onUpdate((event) => {
      const last = finger.get();
      const at = horizontal ? event.absoluteX : event.absoluteY;
      const time = Date.now();
      const elapsed = Math.max(1, time - last.time);
      const speed = last.speed + ((at - last.at) / elapsed - last.speed) * (1 - Math.exp(-elapsed / MEMORY));
      finger.set({ at, time, speed });
      const isBeyondEnd = offset.get() < 0 || offset.get() > end;
      offset.set(offset.get() - (at - last.at) * (isBeyondEnd ? RESISTANCE : 1));
    })
    .onFinalize(() => {
      const { time, speed } = finger.get();
      const offsetSpeed = Date.now() - time > STILL ? 0 : -speed;
      rollTo(offset.get() + offsetSpeed * GLIDE, offsetSpeed);
    });
  if (horizontal) drag.activeOffsetX([-4, 4]);
  else drag.activeOffsetY([-4, 4]);

  return { offset, drag, turnBy: (slots: number) => rollTo((goal.get() + slots) * slotSize) };
}
