import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import Animated, { useAnimatedProps, useSharedValue, withTiming } from 'react-native-reanimated';
import Svg, { Circle, G } from 'react-native-svg';
import { pixelToDP, useTheme } from '../../base';
import { shareOf } from '../../health/shareOf';

/** Each value in the unit of its goal. */
export type BrevanoCircularChartProps = {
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
const LARGE = { width: 7, calories: 23, exercise: 15.5, movement: 9 };
const SMALL = { width: 5, calories: 20, exercise: 14, movement: 8 };

/** How full the rings are: they follow the values a moment later, and only while there are all three goals. */
function useShares({
  calories = 0,
  caloriesGoal = 0,
  exerciseTime = 0,
  exerciseTimeGoal = 0,
  movementTime = 0,
  movementTimeGoal = 0,
}: BrevanoCircularChartProps) {
  const [shares, setShares] = useState({ calories: 0, exercise: 0, movement: 0 });
  useEffect(() => {
    if (!(caloriesGoal > 0 && exerciseTimeGoal > 0 && movementTimeGoal > 0)) return;
    const next = {
      calories: shareOf(calories, caloriesGoal),
      exercise: shareOf(exerciseTime, exerciseTimeGoal),
      movement: shareOf(movementTime, movementTimeGoal),
    };
    // Not cancelled by the next change, which would hold the rings back for as long as changes come.
    setTimeout(() => setShares(next), FILL_DELAY);
  }, [calories, caloriesGoal, exerciseTime, exerciseTimeGoal, movementTime, movementTimeGoal]);
  return shares;
}

/** The three activity rings, from the outside in: calories, exercise and movement. */
export function BrevanoCircularChart(props: BrevanoCircularChartProps) {
  const { palette } = useTheme();
  const shares = useShares(props);
  const { width, calories, exercise, movement } = useWindowDimensions().height > LOW_WINDOW ? LARGE : SMALL;
  const size = 2 * calories;
  return (
    <Svg
      width={pixelToDP(size)}
      height={pixelToDP(size)}
      viewBox={`${-calories} ${-calories} ${size} ${size}`}
      style={styles.chart}
    >
      <G fill="none" strokeWidth={width} transform="rotate(-90)">
        <Ring radius={calories - width / 2} color={palette.secondaryColor} share={shares.calories} />
        <Ring radius={exercise - width / 2} color={palette.primaryColor} share={shares.exercise} />
        <Ring radius={movement - width / 2} color={palette.tertiaryColor} share={shares.movement} />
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
      testID="activity-ring-arc"
      r={radius}
      stroke={color}
      strokeLinecap="round"
      strokeDasharray={length}
      animatedProps={arc}
    />
  );
}

const styles = StyleSheet.create({ chart: { alignSelf: 'flex-end', flexShrink: 0 } });
