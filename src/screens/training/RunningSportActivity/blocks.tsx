/*
 * Holds the four blocks of the running screen: the current action, the total time, the measured
 * values and the heart rate. Each reads what it needs from the running plan store, and only the
 * planned total comes in as a prop. Both clocks are native views that get nothing but their looks
 * from here. Until the store has data, the blocks fall back to neutral values instead of staying
 * empty.
 */
import { StyleSheet, View } from 'react-native';
import { Text, useTheme } from 'ui-kit/base';
import { BrevanoNativeActionTimer } from '@/bridge/views/BrevanoNativeActionTimer';
import { BrevanoNativeChronometer } from '@/bridge/views/BrevanoNativeChronometer';
import {
  ActivityGoalCard,
  ActivityGoalHeartLineCard,
  ActivityHeaderRunning,
  ActivityLinePercentage,
} from '@/components';
import { useRunningSportsPlanContext } from '@/container';
import {
  convertSecondsToMinutes,
  getActionType,
  getCurrentActionDescription,
} from '@/exercise/runningPlanTexts';
import { Section } from '@/screens/exercise/shared/Section';

/**
 * Shared by the current action and the heart rate range, so the shown range belongs to the step
 * being run. It can be undefined, so both read it with fallbacks.
 */
const useAction = () => useRunningSportsPlanContext(({ data }) => data.currentActionContent);
/**
 * The native timers get the palette's colour as a plain string.
 */
const useTimerColor = () => String(useTheme().palette.actionTimerColor);

/** What is to be done now, and for how long yet. */
export function CurrentAction() {
  // Without an action the header shows step 1 of 1.
  const action = useAction();
  return (
    <ActivityHeaderRunning
      iconType={getActionType(action?.actionType)}
      step={action?.currentLap ?? 1}
      totalStep={action?.totalLaps ?? 1}
      text={getCurrentActionDescription(action?.actionType)}
    >
      <BrevanoNativeActionTimer
        chronometerStyle="orvalen"
        fontSize="extraBig"
        color={useTimerColor()}
        style={styles.actionTimer}
      />
    </ActivityHeaderRunning>
  );
}

export function TimeOfTraining({ timeTotalSeconds }: { timeTotalSeconds: number }) {
  const color = useTimerColor();
  const { typography } = useTheme();
  // Seconds run so far, used for the bar alone; the digits below it come from the native
  // chronometer.
  const seconds = useRunningSportsPlanContext(({ data }) => data.activityInfo?.secondsDuration ?? 0);
  // The bar takes a percentage: 450 of 1800 seconds give 25. A planned time of 0 gives 0, as
  // dividing by it would yield NaN or Infinity.
  return (
    <Section title="Tempo total do treino">
      <ActivityLinePercentage endValue={timeTotalSeconds > 0 ? (100 * seconds) / timeTotalSeconds : 0} />
      <View style={styles.times}>
        <BrevanoNativeChronometer
          chronometerStyle="orvalen"
          fontSize="extraSmall"
          fontWeight="normal"
          hideHours
          color={color}
          style={styles.chronometer}
        />
        {/* The native chronometer beside it doesn't scale with the screen either. */}
        <Text style={[typography.label1, styles.total]}>{convertSecondsToMinutes(timeTotalSeconds)}</Text>
      </View>
    </Section>
  );
}

export function TrainingValues() {
  // Metres become kilometres with two decimals, so 5250 is shown as 5.25. Missing values count as
  // 0, which gives "0.00" for distance and speed and "0" for calories and steps.
  const values = useRunningSportsPlanContext(({ data }) => data.activityInfo);
  return (
    <Section title="Dados do treino">
      <ActivityGoalCard
        data={[
          {
            icon: 'iconGoalMarker',
            goal: ((values?.gpsDistanceInMeters ?? 0) / 1000).toFixed(2),
            goalText: 'km',
            nameGoal: 'Distância',
          },
          {
            icon: 'iconGoalRunning',
            goal: (values?.gpsSpeedKmH ?? 0).toFixed(2),
            goalText: 'km/h',
            nameGoal: 'Velocidade média',
          },
          { icon: 'iconGoalCalories', goal: String(values?.calories ?? 0), nameGoal: 'Calorias' },
          { icon: 'iconGoalSteps', goal: String(values?.steps ?? 0), nameGoal: 'Passos' },
        ]}
      />
    </Section>
  );
}

export function HeartRateRange() {
  const action = useAction();
  // This is the average and not the momentary rate. It is 0 until there is one, and so are both
  // ends of the range while no action is known.
  const bpm = useRunningSportsPlanContext(({ data }) => data.activityInfo?.averageBpm ?? 0);
  return (
    <Section title="Controle de batimentos">
      <ActivityGoalHeartLineCard
        bpm={bpm}
        text="bpm"
        startValue={action?.lowHeart ?? 0}
        endValue={action?.highHeart ?? 0}
      />
    </Section>
  );
}

/**
 * Sizes are plain numbers here and don't go through pixelToDP. The 12 of the total replaces the
 * font size of label1, because it comes later in the style array.
 */
const styles = StyleSheet.create({
  actionTimer: { width: '100%', height: 40 },
  times: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  chronometer: { width: '50%', height: 30 },
  total: { fontSize: 12 },
});
