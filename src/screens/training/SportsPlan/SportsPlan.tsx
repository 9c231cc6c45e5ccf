/*
 * Shows the plan template from the running plan store one week at a time, and opens a day's
 * details on a press. The chosen week and the opened date are its only state. Nothing is sent from
 * here: the button gives way to the synchronizing screen, which does that work with the data
 * passed along.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { pixelToDP } from 'ui-kit/base';
import {
  MainBackgroundContainer,
  MainButton,
  MainHeader,
  ModalDetail,
  StyledScrollView,
  Timeline,
  useGiveWay,
} from '@/components';
import { GreyText2 } from '@/components/screen/texts';
import { useRunningSportsPlanContext } from '@/container';
import {
  formatEstimatedDistance,
  getDaysOfWeek,
  getTotalWeeks,
  isTrainingDay,
} from '@/exercise/runningPlanTexts';
import type { ExerciseStackParams } from '@/navigation/params';
import { WeekTabs } from '../shared/WeekTabs';

/** The plan that the backend would make, week by week, before the user takes it. */
export function SportsPlan() {
  // Not read here, only carried on to usePlanSync, which hands it to syncRunningPlanWithDevice.
  const { serviceAndWatchData } = useRoute<RouteProp<ExerciseStackParams, 'SportsPlan'>>().params;
  // Without a template this is a new empty array on each render, so it would be a poor dependency
  // for an effect.
  const days = useRunningSportsPlanContext(({ data }) => data.runningSportPlanTemplate?.dayPlanContent) ?? [];
  const weeks = getTotalWeeks(days);
  // Counts from 0: it is both the index into weeks and the selected tab.
  const [week, setWeek] = useState(0);
  // The date stands for the open modal, and undefined closes it. The day is found again with ===,
  // so the text set by a press has to match the day's own date exactly.
  const [openDate, setOpenDate] = useState<string>();
  const giveWay = useGiveWay();

  // A day without training keeps its date and gets null as content, so it still has its entry in
  // the timeline.
  const entries = getDaysOfWeek(days, weeks[week]).map(({ date, day }) => ({
    date,
    content: isTrainingDay(day)
      ? { title: day.title, subtitle: formatEstimatedDistance(day.distanceInMeters) }
      : null,
  }));

  return (
    <MainBackgroundContainer>
      <MainHeader title="Plano de Corrida" showBackButton showHelpButton />
      <StyledScrollView gap={16} showsVerticalScrollIndicator={false}>
        <GreyText2>
          A seguinte agenda é criada automaticamente de acordo com a regra em que o dia de treino e o dia de
          descanso devem ser alternados. A interrupção do treino com frequência poderá afetar o efeito de
          melhoria da capacidade de corrida. Conclua o treino de acordo com a agenda.
        </GreyText2>
        <WeekTabs count={weeks.length} selectedIndex={week} onSelect={setWeek} />
        <Timeline
          titleType="ball"
          showDetail
          data={entries}
          onPress={({ date }) => setOpenDate(String(date))}
        />
      </StyledScrollView>
      <MainButton
        style={styles.button}
        label="Sincronizar plano com relógio"
        onPress={() => giveWay('SyncronizingTraining', { serviceAndWatchData })}
      />
      <ModalDetail
        day={days.find(({ date }) => date === openDate)}
        closeCallback={() => setOpenDate(undefined)}
      />
    </MainBackgroundContainer>
  );
}

const styles = StyleSheet.create({ button: { marginVertical: pixelToDP(16) } });
