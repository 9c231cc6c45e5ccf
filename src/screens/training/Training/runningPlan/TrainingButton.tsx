/*
 * Draws the main button for the selected day, and chooses what its press does: bring the plan to
 * the watch, ask for a connection, or go to the countdown. On mounting it asks whether the watch
 * lacks the plan, and the answer sets both the label and the path. A day that already has an
 * exercise gets no button.
 */
import { useEffect, useState } from 'react';
import type { DayPlan } from '@/bridge/records';
import { MainButton, useGiveWay, useUnlessSyncing, WatchDisconnectedModal } from '@/components';
import { useRunningSportsPlanContext } from '@/container';
import { PLAN_EXERCISE_TYPE } from '@/core/backend/SportPlan';
import { actionsOf } from '@/core/store';
import { isTrainingDay } from '@/exercise/runningPlanTexts';
import { useIsConnected } from '@/watch/useIsConnected';

/** Starts today's training; a watch that lacks the plan gets it first. */
export function TrainingButton({ day, today }: { day?: DayPlan; today: string }) {
  const plan = useRunningSportsPlanContext(({ data }) => data.runningSportPlan);
  const { needSyncSportPlanOnWatch } = useRunningSportsPlanContext(actionsOf);
  const isConnected = useIsConnected();
  // Undefined until the answer comes, which shows as loading; then true for a plan to be
  // synchronised and false for a training that can start.
  const [isMissingOnWatch, setIsMissingOnWatch] = useState<boolean>();
  const [isAskingForWatch, setIsAskingForWatch] = useState(false);
  const giveWay = useGiveWay();

  useEffect(() => {
    needSyncSportPlanOnWatch().then(setIsMissingOnWatch);
  }, [needSyncSportPlanOnWatch]);

  // Gets the selected day whole, and today as its date. The button is enabled only when the two
  // agree.
  const start = useUnlessSyncing(() =>
    giveWay('RunningSportCountdown', {
      dayPlanContent: day,
      planType: plan?.planType,
      plannedStartDate: today,
    }),
  );

  // The order matters: a missing plan leads to the synchronising screen even without a connection,
  // and only a plan that is there gets as far as the question of the connection.
  function press() {
    // Both come from optional sources, and neither path can do without them.
    if (!plan || !day) return;
    if (isMissingOnWatch)
      giveWay('SyncronizingTraining', { onlyWatchData: { ...plan, exerciseType: PLAN_EXERCISE_TYPE } });
    else if (!isConnected) setIsAskingForWatch(true);
    else start();
  }

  // A training that is done isn't done again.
  if (day?.exerciseId) return null;
  // Rest days and the trainings of other dates keep the button in view, but disabled.
  return (
    <>
      <MainButton
        label={isMissingOnWatch ? 'Sincronizar treino' : 'Começar treino'}
        loading={isMissingOnWatch === undefined}
        loadingColor="fontIconBackgroundColor"
        disabled={!isTrainingDay(day) || day.date !== today}
        onPress={press}
      />
      <WatchDisconnectedModal isVisible={isAskingForWatch} closeCallback={() => setIsAskingForWatch(false)} />
    </>
  );
}
