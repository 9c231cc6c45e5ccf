/*
 * Puts the calendar of the plan together with what can be done about it: start the day's training,
 * look into a day, or end the plan. useSelectedDay holds the selection and shares it with the
 * calendar, the button, the dialog and both requests. Pressing the summary fetches the exercise of
 * a day that is done, and opens the dialog for one that isn't. Each request lives in a hook of its
 * own, and one overlay covers the screen while either is busy.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { toastCustomError } from 'ui-kit';
import { pixelToDP, Text, Touchable, useTheme } from 'ui-kit/base';
import { general } from '@/assetsV2/general';
import type { DayPlan } from '@/bridge/records';
import {
  BaseModal,
  LoaderOverlay,
  ModalDetail,
  SecondaryButton,
  StyledScrollView,
  useRequest,
} from '@/components';
import { tellOutcome } from '@/components/saving/tellOutcome';
import { useExerciseContext, useRunningSportsPlanContext } from '@/container';
import { actionsOf } from '@/core/store';
import { getPlanType } from '@/exercise/runningPlanTexts';
import { CalendarWeek } from './CalendarWeek';
import { TrainingButton } from './TrainingButton';
import { useSelectedDay } from './useSelectedDay';

type DoneSportsPlanProps = { dayPlanContent: DayPlan[] };

/** The user's running plan, day by day. */
export function DoneSportsPlan({ dayPlanContent }: DoneSportsPlanProps) {
  // `date` is what the calendar marks, and `day` is what the buttons act on. They part when the
  // date isn't in the plan: `day` then stays the one selected before, if there was one.
  const { today, date, day, select } = useSelectedDay(dayPlanContent);
  // Only whether the dialog is open is kept; which day it shows follows the selection.
  const [isDayOpen, setIsDayOpen] = useState(false);
  const exercise = useExerciseOf(day);
  // The plan is ended by the date of the day in hand, or by today's when there is no such day.
  const ending = useEndOfPlan(day?.date ?? today);
  return (
    <StyledScrollView gap={16} paddingBottom={24} showsVerticalScrollIndicator={false}>
      <PlanTitle />
      <CalendarWeek
        dayPlanContent={dayPlanContent}
        selectedDate={date}
        onSelect={select}
        onPress={() => (day?.exerciseId ? exercise.send() : setIsDayOpen(true))}
      />
      <View>
        <TrainingButton day={day} today={today} />
        <SecondaryButton label="Finalizar Plano" onPress={() => ending.send()} />
      </View>
      <ModalDetail day={isDayOpen ? day : undefined} closeCallback={() => setIsDayOpen(false)} />
      <LoaderOverlay isVisible={exercise.isBusy || ending.isBusy} />
    </StyledScrollView>
  );
}

/** Opens the summary of the day's training. */
function useExerciseOf(day?: DayPlan) {
  const navigation = useNavigation();
  const { getActivityById } = useExerciseContext(actionsOf);
  // A failed call is turned into null, so failure and an empty answer both end in the toast. The
  // request is sent only from a press on a day that has an `exerciseId`.
  return useRequest(() => getActivityById(day?.exerciseId ?? '').catch(() => null), {
    // The activity is copied with the name of the plan's day, so the summary bears the training's
    // title. An empty title falls back to the general name too, because of `||`.
    onAnswer: (activity) =>
      activity
        ? navigation.navigate('ActivitySummary', {
            activity: { ...activity, name: day?.title || 'Corrida' },
            fromActivityAction: false,
          })
        : toastCustomError({ title: 'Não foi possível carregar o exercício.' }),
  });
}

/**
 * The call is wrapped in tellOutcome with a text for failure only. The hook itself does nothing
 * with the answer: RunningPlan reads the plan from the context, and offers new ones when it is
 * gone from there.
 */
function useEndOfPlan(date: string) {
  const { finishRunningPlanByDate } = useRunningSportsPlanContext(actionsOf);
  return useRequest(() =>
    tellOutcome(() => finishRunningPlanByDate(date), { failure: 'Não foi possível finalizar o plano.' }),
  );
}

function PlanTitle() {
  // Read from the context, since the parent gets the days alone and not the plan's type.
  const planType = useRunningSportsPlanContext(({ data }) => data.runningSportPlan?.planType);
  const [isInfoOpen, setIsInfoOpen] = useState(false);
  const { palette, typography } = useTheme();
  // Made once for both the heading and the dialog. Without a type the sentence simply ends after
  // "de".
  const title = `Corrida básica de ${planType ? getPlanType(planType) : ''}`;
  return (
    <View style={styles.title}>
      <Text role="heading" style={typography.h3}>
        {title}
      </Text>
      <Touchable aria-label="Informações" hitSlop={13} onPress={() => setIsInfoOpen(true)}>
        <general.InfoVector width={pixelToDP(18)} height={pixelToDP(18)} color={palette.fontIconColor} />
      </Touchable>
      <BaseModal
        isVisible={isInfoOpen}
        closeCallback={() => setIsInfoOpen(false)}
        title={title}
        paragraphs={[
          'A seguinte agenda é criada automaticamente de acordo com a regra em que o dia de treino e o dia de descanso devem ser alternados. A interrupção do treino com frequência poderá afetar o efeito de melhoria da capacidade de corrida.',
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: pixelToDP(8) },
});
