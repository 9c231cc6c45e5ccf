import { useEffect, useEffectEvent, useState } from 'react';
import { type StartError, startErrorOf } from '@/components';
import { useRunningSportsPlanContext } from '@/container';
import { actionsOf } from '@/core/store';
import type { PlanDayStart } from '@/exercise/SportPlanCore';

/** Milliseconds in which the watch begins or refuses. */
const TIME_TO_BEGIN = 7000;

type Start = {
  start: PlanDayStart;
  isTime: boolean;
  onStarted: () => void;
  onError: (error: StartError) => void;
};

/** Starts the plan's training on the watch when it is time, and waits for the answer. */
export function usePlanStart({ start, isTime, onStarted, onError }: Start) {
  const activityInfo = useRunningSportsPlanContext(({ data }) => data.activityInfo);
  const errorCode = useRunningSportsPlanContext(({ data }) => data.activityErrorCode);
  const { startRunningPlanActivity, setActivityErrorCode, voiceAssistentDisableOrEnable } =
    useRunningSportsPlanContext(actionsOf);
  /** Only what the watch tells after it was asked is its answer. */
  const [toldBefore, setToldBefore] = useState<typeof activityInfo>();
  const isAsked = toldBefore !== undefined;
  const hasStarted = isAsked && activityInfo !== toldBefore && activityInfo !== null;

  const ask = useEffectEvent(() => {
    setActivityErrorCode(null);
    setToldBefore(activityInfo);
    startRunningPlanActivity(start);
  });
  useEffect(() => {
    if (isTime) ask();
  }, [isTime]);

  const fail = useEffectEvent(onError);
  useEffect(() => {
    if (isAsked && errorCode !== null) fail(startErrorOf(errorCode));
  }, [isAsked, errorCode]);

  const goOn = useEffectEvent(() => {
    voiceAssistentDisableOrEnable(true);
    onStarted();
  });
  useEffect(() => {
    if (hasStarted) return goOn();
    if (!isAsked) return;
    const timer = setTimeout(() => fail('genericError'), TIME_TO_BEGIN);
    return () => clearTimeout(timer);
  }, [isAsked, hasStarted]);
}
