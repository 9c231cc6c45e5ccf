/*
 * Lays out three cells, each with an icon, a value and its goal, and the rings that compare the
 * same three pairs. The numbers go to the cells and the rings as they come, and a spoken summary
 * is put together from them for the frame. Calories are in kcal, exercise in minutes and movement
 * in hours, so each value has to share the unit of its goal.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { kitAssets } from '../../assets';
import { pixelToDP, useTheme } from '../../base';
import { BaseHomeCard, type HomeCardProps, TitleIcon } from '../../health/homeCards/BaseHomeCard';
import { HomeCardDuration, HomeCardFigure, HomeCardLabel } from '../../health/homeCards/homeCardParts';
import { spokenCount, spokenMinutes } from '../../health/spoken';
import { BrevanoCircularChart } from '../ActivityRings/BrevanoCircularChart';

type BrevanoActivityMonitorHomeCardProps = HomeCardProps & {
  totalCalories: number;
  caloriesGoal: number;
  /** In minutes, as its goal. */
  totalExerciseTime: number;
  /** `totalExerciseTime`, split into whole hours and the minutes left over. */
  totalExerciseHours: number;
  /**
   * Caller and card must agree on the split, which is not checked here: 659 minutes come as 10 and
   * 59. The cell shows these two parts, while the summary and the ring use `totalExerciseTime`.
   */
  totalExerciseMinutes: number;
  exerciseTimeGoal: number;
  /** In hours, as its goal. */
  totalMovementTime: number;
  movementTimeGoal: number;
};

/** The day's active calories, exercise and movement, each over its goal, and their rings. */
export function BrevanoActivityMonitorHomeCard({
  totalCalories,
  caloriesGoal,
  totalExerciseTime,
  totalExerciseHours,
  totalExerciseMinutes,
  exerciseTimeGoal,
  totalMovementTime,
  movementTimeGoal,
  ...frame
}: BrevanoActivityMonitorHomeCardProps) {
  const { palette } = useTheme();
  // Two of the icons are vector components that take a `color`; `movement` is an image, which is
  // coloured through `tintColor` instead.
  const { CalorieVector, ExercisesVector, movement } = kitAssets.general;
  // Serves twice, in the summary and as the label under the movement figure, so both name the goal
  // in the same words.
  const movementGoal = spokenCount(movementTimeGoal, 'hora');
  // `frame` is spread first, so the card's own title, icon, colour and summary win over props of
  // the same name. In the movement cell the unit is `h` at exactly 1 and `hrs` at any other
  // number, 0 included.
  return (
    <BaseHomeCard
      {...frame}
      title="Atividades"
      titleIcon={<TitleIcon source={kitAssets.activities.dailyActivities} />}
      titleColor="primaryColor"
      showFullDate
      summary={[
        `${totalCalories} kcal, meta de ${caloriesGoal}`,
        `${spokenMinutes(totalExerciseTime)} de exercício, meta de ${spokenMinutes(exerciseTimeGoal)}`,
        `${spokenCount(totalMovementTime, 'hora')} em movimento, meta de ${movementGoal}`,
      ].join('; ')}
    >
      <View style={styles.cells}>
        <Cell icon={<CalorieVector {...ICON} color={palette.secondaryColor} />} goal={`${caloriesGoal} kcal`}>
          <HomeCardFigure isSmall value={totalCalories} unit="kcal" />
        </Cell>
        <Cell
          icon={<ExercisesVector {...ICON} color={palette.primaryColor} />}
          goal={`${exerciseTimeGoal} min`}
        >
          <HomeCardDuration isSmall hours={totalExerciseHours} minutes={totalExerciseMinutes} />
        </Cell>
        <Cell
          icon={<Image source={movement} tintColor={palette.tertiaryColor} style={styles.movement} />}
          goal={movementGoal}
        >
          <HomeCardFigure isSmall value={totalMovementTime} unit={totalMovementTime === 1 ? 'h' : 'hrs'} />
        </Cell>
        <View>
          <BrevanoCircularChart
            calories={totalCalories}
            caloriesGoal={caloriesGoal}
            exerciseTime={totalExerciseTime}
            exerciseTimeGoal={exerciseTimeGoal}
            movementTime={totalMovementTime}
            movementTimeGoal={movementTimeGoal}
          />
        </View>
      </View>
    </BaseHomeCard>
  );
}

/**
 * The icon stands in a box of fixed height, which keeps icons of 20 and of 24 on the same middle
 * line. The value comes as `children`, because exercise needs hours and minutes where the other
 * two need a single figure.
 */
const Cell = ({ icon, goal, children }: { icon: ReactNode; goal: string; children: ReactNode }) => (
  <View style={styles.cell}>
    <View style={styles.icon}>{icon}</View>
    <View>
      {children}
      <HomeCardLabel>{goal}</HomeCardLabel>
    </View>
  </View>
);

/**
 * Spread into both vector icons. It can stand below the card that uses it, since it is read only
 * at rendering, when the module has long been evaluated.
 */
const ICON = { width: pixelToDP(24), height: pixelToDP(24) };

const styles = StyleSheet.create({
  cells: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginRight: pixelToDP(2),
  },
  cell: { flexDirection: 'row', gap: pixelToDP(2) },
  icon: { height: pixelToDP(27), justifyContent: 'center' },
  movement: { width: pixelToDP(20), height: pixelToDP(20) },
});
