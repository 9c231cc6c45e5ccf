/*
 * Makes a round button act only after a long press, with a ring showing the progress. Pressing and
 * releasing send one shared value towards 100 or 0; the arc is drawn from that value, and the end
 * of the animation reads it to decide whether to call onDone. The parent must then set isDone,
 * after which presses no longer move the ring and it can't report again.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  ReduceMotion,
  useAnimatedProps,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import Svg, { Circle } from 'react-native-svg';
import { scheduleOnRN } from 'react-native-worklets';
import { type PaletteKey, pixelToDP, useTheme } from '../../base';
import { BrevanoMainTooltip } from '../Tooltip/BrevanoMainTooltip';
import { RoundControl } from './RoundControl';

/**
 * Plain SVG circles don't take animatedProps.
 */
const AnimatedCircle = Animated.createAnimatedComponent(Circle);

const HOLD_TIME = 2000;
const HINT = 'Mantenha pressionado para finalizar';

/**
 * In design pixels, before pixelToDP. Exported so that the area around the button opens to exactly
 * this width.
 */
export const RING_DIAMETER = 90;
const RING_THICKNESS = 2;
/**
 * A stroke is centred on its radius: (90 - 2) / 2 = 44, plus half the thickness, ends at 45, the
 * edge of the view box, so nothing is cut off.
 */
const RING_RADIUS = (RING_DIAMETER - RING_THICKNESS) / 2;
/**
 * About 276.5. The arc is a single dash of this length, and shifting it by half, about 138, leaves
 * half the ring visible.
 */
const RING_LENGTH = 2 * Math.PI * RING_RADIUS;

type HoldToStopButtonProps = {
  color: PaletteKey;
  disabled: boolean;
  /** Once it is, the ring stays full. */
  isDone: boolean;
  onDone: () => void;
  children: ReactNode;
};

/** A ring fills around the button while it is held; only when it is full does the button act. */
export function HoldToStopButton({ color, disabled, isDone, onDone, children }: HoldToStopButtonProps) {
  const { palette } = useTheme();
  const [isHeld, setIsHeld] = useState(false);

  // A shared value lets the ring move without rendering the component at each frame.
  const filledPercentage = useSharedValue(0);
  // The duration is the same for any distance. A ring released at 50 takes two seconds to empty,
  // and a press that catches it halfway still needs the full two seconds to reach 100, so short
  // presses don't add up.
  const fillTo = (percentage: number) =>
    filledPercentage.set(
      withTiming(
        percentage,
        // On a phone that is set to less motion the ring would otherwise be full at the first touch.
        { duration: HOLD_TIME, easing: Easing.linear, reduceMotion: ReduceMotion.Never },
        () => {
          // The callback also runs when a newer animation replaces this one, and after emptying,
          // so the value has to be checked: a release at 1900 ms finds 95 and reports nothing. It
          // runs on the UI thread, hence the hop back for onDone.
          if (filledPercentage.get() >= 99) scheduleOnRN(onDone);
        },
      ),
    );
  const arc = useAnimatedProps(() => ({
    strokeDashoffset: RING_LENGTH * (1 - filledPercentage.get() / 100),
    // The round ends of an empty arc would be seen as a dot.
    strokeOpacity: filledPercentage.get() > 0 ? 1 : 0,
  }));

  return (
    <BrevanoMainTooltip isVisible={isHeld} popoverContent={HINT}>
      <View style={styles.ring}>
        <Svg
          width={pixelToDP(RING_DIAMETER)}
          height={pixelToDP(RING_DIAMETER)}
          viewBox={`0 0 ${RING_DIAMETER} ${RING_DIAMETER}`}
          style={styles.arc}
        >
          <AnimatedCircle
            cx={RING_DIAMETER / 2}
            cy={RING_DIAMETER / 2}
            r={RING_RADIUS}
            fill="none"
            stroke={palette.heartRate}
            strokeWidth={RING_THICKNESS}
            strokeLinecap="round"
            strokeDasharray={RING_LENGTH}
            animatedProps={arc}
          />
        </Svg>
        <RoundControl
          aria-label={HINT}
          diameter={72}
          color={color}
          disabled={disabled}
          onPressIn={() => {
            // The hint shows at every press, also once the stop is done.
            setIsHeld(true);
            if (!isDone) fillTo(100);
          }}
          onPressOut={() => {
            setIsHeld(false);
            if (!isDone) fillTo(0);
          }}
        >
          {children}
        </RoundControl>
      </View>
    </BrevanoMainTooltip>
  );
}

const styles = StyleSheet.create({
  ring: {
    width: pixelToDP(RING_DIAMETER),
    height: pixelToDP(RING_DIAMETER),
    alignItems: 'center',
    justifyContent: 'center',
  },
  arc: { position: 'absolute', transform: [{ rotate: '-90deg' }] },
});
