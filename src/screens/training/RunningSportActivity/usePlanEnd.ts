import { useEffect, useEffectEvent, useState } from 'react';
import type { LiveActivitySnapshot } from '@/bridge/records';
import { useGiveWay, useLeadOn } from '@/components';
import { useExerciseContext, useRunningSportsPlanContext } from '@/container';
import { inTime } from '@/core/async';
import { actionsOf } from '@/core/store';
import { useTimers } from '@/core/timers';
import {
  mapCoreActivityExtendedToAppActivity,
  mapCoreSportPlanToAppSportPlan,
} from '@/exercise/history/mappers';
import { ACTIVITY_RUNNING_SPORT_STATE } from '@/exercise/vocabulary';

/** Milliseconds in which the watch puts the exercise away. */
const TIME_TO_END = 1200;
/** After which a watch that was told to stop has ended the exercise long ago, unheard. */
const TIME_TO_REPORT = 10000;
/** The upload goes on by itself after this. */
const TIME_TO_UPLOAD = 15000;

type Saved = { exercise: LiveActivitySnapshot; id: string | null };

/** The training ends when the watch reports its stop; one that is out of reach is given up. */
export function usePlanEnd(activityTitle: string, estimatedDistance: number) {
  const stopped = useRunningSportsPlanContext(({ data }) =>
    data.activityInfo?.status === ACTIVITY_RUNNING_SPORT_STATE.STOPPED ? data.activityInfo : null,
  );
  const { stopRunningPlanActivity, forceStopRunningPlan, getActivityInfo } =
    useRunningSportsPlanContext(actionsOf);
  const { sendActivityToService, keepCutExercise } = useExerciseContext(actionsOf);
  const [state, setState] = useState<'running' | 'saving' | 'lost'>('running');
  const [saved, setSaved] = useState<Saved>();
  const [modalType, setModalType] = useState<'exerciseEndedWithConnectionLost'>();
  const giveWay = useGiveWay();
  const timers = useTimers();

  /** The watch may report its stop twice. */
  const save = useEffectEvent((exercise: LiveActivitySnapshot) => {
    if (state !== 'running') return;
    timers.cancel();
    setState('saving');
    const open = (id: string | null) => setSaved({ exercise, id });
    inTime(sendActivityToService(exercise), TIME_TO_UPLOAD).then(open, () => open(null));
  });
  useEffect(() => {
    if (stopped) save(stopped);
  }, [stopped]);

  useLeadOn(saved !== undefined, 0, () => {
    if (!saved) return;
    const { exercise, id } = saved;
    giveWay('ActivitySummary', {
      activity: {
        ...mapCoreActivityExtendedToAppActivity({ ...exercise, id }),
        sportPlan: mapCoreSportPlanToAppSportPlan(exercise.sportPlan, estimatedDistance, activityTitle),
      },
      fromActivityAction: false,
    });
  });

  /** What the watch has recorded comes with the next sync; should its battery run out, what the phone has seen. */
  function giveUp() {
    const seen = getActivityInfo();
    if (seen) keepCutExercise(seen);
    setState('lost');
    setModalType('exerciseEndedWithConnectionLost');
  }

  return {
    isOver: state !== 'running',
    isSaving: state === 'saving',
    stop() {
      stopRunningPlanActivity();
      timers.cancel();
      timers.after(TIME_TO_REPORT, giveUp);
    },
    /** The user goes on in place of the end that the watch didn't hear of. */
    goOn: timers.cancel,
    abort() {
      forceStopRunningPlan();
      setState('lost');
      timers.cancel();
      timers.after(TIME_TO_END, giveUp);
    },
    endDialog: { modalType, setModalType },
  };
}
