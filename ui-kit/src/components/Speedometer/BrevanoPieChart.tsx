import { useEffect } from 'react';
import Animated, { useAnimatedProps, useSharedValue, withTiming } from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';
import { pixelToDP } from '../../base';

const AnimatedPath = Animated.createAnimatedComponent(Path);

const RADIUS = 140;
const THICKNESS = 15;
/** The radius of the line that runs in the middle of the ring. */
const LINE_RADIUS = RADIUS - THICKNESS / 2;
const FULL_LENGTH = Math.PI * LINE_RADIUS;
/** From the left end over the top to the right end, less the rounding at both ends. */
const LINE_LENGTH = FULL_LENGTH - THICKNESS;
const LINE_START = endOfLine(-1);
const LINE_END = endOfLine(1);
const HALF_RING = `M ${LINE_START} A ${LINE_RADIUS} ${LINE_RADIUS} 0 0 1 ${LINE_END}`;

function endOfLine(side: -1 | 1) {
  const angle = THICKNESS / 2 / LINE_RADIUS;
  return `${RADIUS + side * LINE_RADIUS * Math.cos(angle)} ${RADIUS - LINE_RADIUS * Math.sin(angle)}`;
}

type BrevanoPieChartProps = { progress: number; total: number; color: string };

/** A half ring that fills from its left end. */
export function BrevanoPieChart({ progress, total, color }: BrevanoPieChartProps) {
  const share = Math.min(Math.max(progress / total, 0), 1);
  const filled = useSharedValue(share);
  useEffect(() => filled.set(withTiming(share, { duration: 1000 })), [filled, share]);
  const arc = useAnimatedProps(() => {
    const length = FULL_LENGTH * filled.get();
    return {
      // An arc shorter than its two round ends is a smaller dot, which needs a trace of a line.
      strokeDashoffset: LINE_LENGTH - Math.max(length - THICKNESS, 0.01),
      strokeWidth: Math.min(length, THICKNESS),
    };
  });
  return (
    <Svg width={pixelToDP(2 * RADIUS)} height={pixelToDP(RADIUS)} viewBox={`0 0 ${2 * RADIUS} ${RADIUS}`}>
      <AnimatedPath
        d={HALF_RING}
        fill="none"
        stroke={color}
        strokeLinecap="round"
        strokeDasharray={LINE_LENGTH}
        animatedProps={arc}
      />
    </Svg>
  );
}
