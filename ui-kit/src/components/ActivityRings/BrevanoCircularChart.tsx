import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import Animated, { useAnimatedProps, useSharedValue, withTiming } from 'react-native-reanimated';
import Svg, { Circle, G } from 'react-native-svg';
import { pixelToDP, useTheme } from '../../base';
import { shareOf } from '../../health/shareOf';

/** Each value in the unit of its goal. */
type BrevanoCircularChartProps = {
  calories?: number;
  caloriesGoal?: number;
  exerciseTime?: number;
  exerciseTimeGoal?: number;
  movementTime?: number;
  movementTimeGoal?: number;
};

const FILL_DELAY = 500;

/** A window of this many points or fewer gets the small rings. */
const LOW_WINDOW = 704;

/** The radii reach to the rings' outer edges. */
const LARGE = { width: 7, outer: 23, middle: 15.5, inner: 9 };
const SMALL = { width: 5, outer: 20, middle: 14, inner: 8 };

/** How full a ring is: it follows its share a moment later, and only while there are goals. */
function useFill(share: number, hasGoals: boolean) {
  const [fill, setFill] = useState(0);
  useEffect(() => {
    // Not cancelled by the next change, which would hold the ring back for as long as changes come.
    if (hasGoals) setTimeout(() => setFill(share), FILL_DELAY);
  }, [share, hasGoals]);
  return fill;
}

/** The three activity rings, from the outside in: calories, exercise and movement. */
export function BrevanoCircularChart({
  calories = 0,
  caloriesGoal = 0,
  exerciseTime = 0,
  exerciseTimeGoal = 0,
  movementTime = 0,
  movementTimeGoal = 0,
}: BrevanoCircularChartProps) {
  const { palette } = useTheme();
  const hasGoals = caloriesGoal > 0 && exerciseTimeGoal > 0 && movementTimeGoal > 0;
  const caloriesFill = useFill(shareOf(calories, caloriesGoal), hasGoals);
  const exerciseFill = useFill(shareOf(exerciseTime, exerciseTimeGoal), hasGoals);
  const movementFill = useFill(shareOf(movementTime, movementTimeGoal), hasGoals);
  const { width, outer, middle, inner } = useWindowDimensions().height > LOW_WINDOW ? LARGE : SMALL;
  const size = 2 * outer;
  return (
    <Svg
      width={pixelToDP(size)}
      height={pixelToDP(size)}
      viewBox={`${-outer} ${-outer} ${size} ${size}`}
      style={styles.chart}
    >
      <G fill="none" strokeWidth={width} transform="rotate(-90)">
        <Ring radius={outer - width / 2} color={palette.secondaryColor} share={caloriesFill} />
        <Ring radius={middle - width / 2} color={palette.primaryColor} share={exerciseFill} />
        <Ring radius={inner - width / 2} color={palette.tertiaryColor} share={movementFill} />
      </G>
    </Svg>
  );
}

type RingProps = { radius: number; color: string; share: number };

const Ring = (ring: RingProps) => (
  <>
    <Circle r={ring.radius} stroke={ring.color} strokeOpacity={0.3} />
    {/* The round ends of an arc without length would be a dot. */}
    {ring.share > 0 && <Arc {...ring} />}
  </>
);

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

function Arc({ radius, color, share }: RingProps) {
  const length = 2 * Math.PI * radius;
  const filled = useSharedValue(0);
  useEffect(() => filled.set(withTiming(share, { duration: 500 })), [filled, share]);
  const arc = useAnimatedProps(() => ({ strokeDashoffset: length * (1 - filled.get()) }));
  return (
    <AnimatedCircle
      r={radius}
      stroke={color}
      strokeLinecap="round"
      strokeDasharray={length}
      animatedProps={arc}
    />
  );
}

const styles = StyleSheet.create({ chart: { alignSelf: 'flex-end', flexShrink: 0 } });
