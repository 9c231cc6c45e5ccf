import { useState } from 'react';
import { dayjs } from 'ui-kit/base';
import type { LiveActivitySnapshot, PlanActionStatus, RunningSportPlan } from '@/bridge/records';
import { useNativeEvent } from '@/bridge/useNativeEvent';
import { run } from '@/core/async';
import { inThisSession } from '@/core/backend/client';
import { SportPlan, type SportPlanRequest } from '@/core/backend/SportPlan';
import { Logger } from '@/core/logger';
import { containerStore, useLatestState } from '@/core/store';
import { type PlanDayStart, SportPlanCore } from './SportPlanCore';
import { ACTIVITY_ERROR_CODES } from './vocabulary';

function useRunningSportsPlanData() {
  const [runningSportPlan, setRunningSportPlan, getRunningSportPlan] =
    useLatestState<RunningSportPlan | null>(null);
  const [runningSportPlanTemplate, setRunningSportPlanTemplate] = useState<RunningSportPlan | null>(null);
  const [activityInfo, setActivityInfo, getActivityInfo] = useLatestState<LiveActivitySnapshot | null>(null);
  const [currentActionContent, setCurrentActionContent] = useState<PlanActionStatus | null>(null);
  const [voiceEnabled, setVoiceEnabled, getVoiceEnabled] = useLatestState(true);
  const [activityErrorCode, setActivityErrorCode] = useState<number | string | null>(null);

  useNativeEvent('running-plan-activity-started', setActivityInfo);
  useNativeEvent('running-plan-activity-update', setActivityInfo);
  useNativeEvent('running-plan-activity-completed', setActivityInfo);
  useNativeEvent('running-plan-action-status', setCurrentActionContent);
  useNativeEvent('running-plan-activity-error', ({ errorCode }) => setActivityErrorCode(errorCode));

  /** The voice and the last action stay: they belong to the watch, not to a plan. */
  function resetSportPlan() {
    setRunningSportPlan(null);
    setRunningSportPlanTemplate(null);
    setActivityInfo(null);
    setActivityErrorCode(null);
  }

  async function sendPlanToCore(plan: RunningSportPlan) {
    await inThisSession(SportPlanCore.syncRunningPlanWithDeviceCore(plan));
    setRunningSportPlan(plan);
  }

  const getCurrentRunningPlanDateOnWatch = SportPlanCore.getCurrentRunningPlanCore;

  return {
    data: {
      /** The user's plan, if he has one. */
      runningSportPlan,
      /** The last plan that was offered to him. */
      runningSportPlanTemplate,
      /** The plan's exercise as the watch last told it. */
      activityInfo,
      /** The action that the runner is at; after an exercise, its last one. */
      currentActionContent,
      voiceEnabled,
      /** Why the watch didn't start: one of `ACTIVITY_ERROR_CODES`, as a number or its text. */
      activityErrorCode,
    },
    actions: {
      /** Answers whether it is known now what plan the user has. */
      async getSportPlanApi() {
        resetSportPlan();
        try {
          setRunningSportPlan(await SportPlan.getSportPlanService());
          return true;
        } catch {
          return false;
        }
      },

      /** Answers true once there is a template. */
      async getSportPlanTemplateApi(request: SportPlanRequest, signal?: AbortSignal) {
        try {
          setRunningSportPlanTemplate(await SportPlan.getSportPlanTemplateService(request, signal));
          return true;
        } catch {
          setRunningSportPlanTemplate(null);
        }
      },

      resetSportPlan,

      /** Sends a plan to the watch: a ready one, or one that the backend first makes from the request. */
      async syncRunningPlanWithDevice(request?: SportPlanRequest, plan?: RunningSportPlan) {
        if (!request && !plan) return Promise.reject();
        try {
          await sendPlanToCore(plan ?? (await SportPlan.postSportPlanService(request as SportPlanRequest)));
        } catch (error) {
          Logger.log('syncRunningPlanWithDevice', String(error));
          setRunningSportPlan(null);
          return Promise.reject();
        }
      },

      /** Ends the plan, and answers whether backend and watch have both done so: until then it stays. */
      async finishRunningPlanByDate(date: string) {
        try {
          await SportPlan.deleteSportPlanService();
          await inThisSession(SportPlanCore.finishRunningPlanByDateCore(date));
          setRunningSportPlan(null);
          return true;
        } catch (error) {
          Logger.log('finishRunningPlanByDate', String(error));
          return false;
        }
      },

      getCurrentRunningPlanDateOnWatch,

      /** Whether the watch has no plan, or one that began on another day. */
      async needSyncSportPlanOnWatch() {
        try {
          const { plannedStartDate } = await getCurrentRunningPlanDateOnWatch();
          return (
            !plannedStartDate ||
            !dayjs(getRunningSportPlan()?.plannedStartDate).isSame(plannedStartDate, 'day')
          );
        } catch {
          return false;
        }
      },

      startRunningPlanActivity(start: PlanDayStart) {
        send(
          'startRunningPlanActivity',
          () => SportPlanCore.startRunningPlanActivityCore(start),
          () => setActivityErrorCode(ACTIVITY_ERROR_CODES.ACTIVITY_GENERIC_ERROR),
        );
      },
      pauseRunningPlanActivity: () =>
        send('pauseRunningPlanActivity', SportPlanCore.pauseRunningPlanActivityCore),
      resumeRunningPlanActivity: () =>
        send('resumeRunningPlanActivity', SportPlanCore.resumeRunningPlanActivityCore),
      stopRunningPlanActivity: () =>
        send('stopRunningPlanActivity', () => SportPlanCore.stopRunningPlanActivityCore()),
      /** Gives up a watch that is out of reach. */
      forceStopRunningPlan: () =>
        send('forceStopRunningPlan', () => SportPlanCore.stopRunningPlanActivityCore({ forceStop: true })),

      /** Switches it over, or to what is given: the switch follows the user at once. */
      voiceAssistentDisableOrEnable(enabled = !getVoiceEnabled()) {
        send('voiceAssistentDisableOrEnable', () => SportPlanCore.voiceAssistentCore(enabled));
        setVoiceEnabled(enabled);
      },

      setActivityErrorCode,

      /** For who needs it once: it changes every second. */
      getActivityInfo,

      resetStore() {
        resetSportPlan();
        setCurrentActionContent(null);
        setVoiceEnabled(true);
      },
    },
  };
}

/** Sends a command that nobody waits for. */
function send(name: string, command: () => unknown, onFailure = () => {}) {
  run(async () => command()).catch((error) => {
    Logger.log(name, String(error));
    onFailure();
  });
}

/** During a plan's exercise its record changes every second: take the part that you need. */
export const [RunningSportsPlanStoreProvider, useRunningSportsPlanContext] =
  containerStore(useRunningSportsPlanData);

export { useRunningSportsPlanData as __useRunningSportsPlanData };
