/*
 * Sums up the day that it is given, in one of two forms: a line that tells of rest, or the
 * training's title, estimated distance, number of actions and a button. An `exerciseId` marks the
 * training as done, which changes the button's label and adds a check. The press goes to the
 * parent, which also looks at `exerciseId` to choose between the run's summary and the day's
 * details.
 */
import { Image, StyleSheet, View } from 'react-native';
import { pixelToDP, Text, type Theme, useStyles } from 'ui-kit/base';
import { general } from '@/assetsV2/general';
import type { DayPlan } from '@/bridge/records';
import { ButtonDetail, TextWithDot } from '@/components';
import { formatEstimatedDistance, isTrainingDay } from '@/exercise/runningPlanTexts';

/** What a day of the plan asks for, and whether it is done. */
export function DaySummary({ day, onPress }: { day?: DayPlan; onPress: () => void }) {
  // Stands before the early return, because hooks must run in the same order on each render.
  const styles = useStyles(summaryStyles);
  // A date without a day in the plan ends here as well, so the code below can read `day` without
  // asking whether it is there.
  if (!isTrainingDay(day))
    return (
      <View style={styles.summary}>
        <Text style={styles.rest}>Dia de descansar</Text>
      </View>
    );
  return (
    <View style={[styles.summary, styles.row]}>
      <View style={styles.texts}>
        <Text role="heading" style={styles.title}>
          {day.title}
        </Text>
        <TextWithDot
          textBefore={`Estimado: ${formatEstimatedDistance(day.distanceInMeters)}`}
          textAfter={`${day.actionContent?.length} ações`}
          typography="label1"
        />
        <ButtonDetail
          label={day.exerciseId ? 'Resumo da corrida' : 'Detalhes da corrida'}
          onPress={onPress}
        />
      </View>
      {day.exerciseId && (
        <View role="img" aria-label="Treino concluído">
          <Image source={general.checkCompleted} style={styles.check} />
        </View>
      )}
    </View>
  );
}

/**
 * The texts take the width that the check leaves, or the whole row when there is none.
 */
const summaryStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    // What lies below stays in its place from day to day.
    summary: { minHeight: pixelToDP(80) },
    rest: { ...typography.h3, color: palette.greyTextLabel },
    row: { flexDirection: 'row', alignItems: 'center' },
    texts: { flex: 1, gap: pixelToDP(4) },
    title: typography.h3,
    check: { width: pixelToDP(26), height: pixelToDP(26) },
  });
