/*
 * Holds the day's movement for the app and syncs it from the watch. A sync reads the days, keeps
 * them as other values, uploads them and then asks for today again; each range question goes
 * through getByRange, which adds goals and the kept readings. Answers for a range that starts
 * today also refresh the snapshot. The snapshot, the other values and the hint are loaded and
 * reset together.
 */
import { useEffect, useRef } from 'react';
import { dayjs } from 'ui-kit/base';
import { activityMonitorDay } from '@/bridge/records';
import { startAll } from '@/core/async';
import { activityMonitorByRange } from '@/core/backend/ActivityMonitor';
import type { RangeQuery } from '@/core/backend/ranges';
import { DEBUG } from '@/core/consoleFormats';
import { RangeType } from '@/core/constants/history';
import { standAloneStore } from '@/core/store';
import { useSeenHint } from '@/core/useSeenHint';
import { useUserContext } from '@/stores/user';
import { useMovementReminderContext } from '@/stores/watchSettings/movementReminder';
import { isToday } from '@/watch/isToday';
import { useTodaySnapshot } from '@/watch/useTodaySnapshot';
import { useOtherValues } from '../pipeline/useOtherValues';
import { rangeQuery, useRangeHistory } from '../pipeline/useRangeHistory';
import { ActivityMonitorService } from './activityMonitor/ActivityMonitorService';
import {
  activityMonitorQuery,
  type MovementGoals,
  mapActivityMonitorCoreToApi,
} from './activityMonitor/mappers';

/** Answers a reader of the user's goals: the settings that a sync brings back may change them while it runs. */
function useMovementGoals() {
  const { caloriesGoal, exerciseTimeGoal } = useUserContext().data;
  const { stepPerHour, movementTimeGoal } = useMovementReminderContext().data.movementReminder;
  const goals: MovementGoals = { stepPerHour, caloriesGoal, exerciseTimeGoal, movementTimeGoal };
  // A ref outlives the renders, so a sync started in an earlier render can still reach goals that
  // changed later. Plain closure variables would stay as they were when it began.
  const newest = useRef(goals);
  // It has no dependency list, so it runs after every render and the ref follows each change.
  useEffect(() => {
    newest.current = goals;
  });
  // Call this at the moment of the question; a result kept across an await may be out of date.
  return () => newest.current;
}

/** The day's movement: active calories, exercise time and hours with enough steps, against the user's goals. */
export function useActivityMonitorHistoryData() {
  const hint = useSeenHint('useActivityMonitorContext-hasSeenAutomaticActivityMonitorTooltip');
  const snapshot = useTodaySnapshot(
    'useActivityMonitorHistoryContext-todayActivityMonitorData',
    activityMonitorByRange,
  );
  const otherValues = useOtherValues(
    'useActivityMonitorHistoryContext-lastSyncActivityMonitorData',
    activityMonitorDay,
  );
  const getGoals = useMovementGoals();

  // Goals in ownGoals win over the newest ones from the ref, and those left out fall back to it.
  async function getByRange(query: RangeQuery, ownGoals?: Partial<MovementGoals>) {
    const values = await ActivityMonitorService.getActivityMonitorByRange(
      activityMonitorQuery(query, { ...getGoals(), ...ownGoals }, otherValues.get()),
    );
    // A week or a month that begins today has today's totals too.
    if (isToday({ date: query.start })) snapshot.receive(values);
    return values;
  }

  const { getDailyHistory, getWeeklyHistory, getMonthlyHistory } = useRangeHistory(getByRange);

  // The goals come as arguments, so the upload uses the caller's figures even if the stores change
  // meanwhile.
  async function syncHistoryData(
    stepPerHour: number,
    caloriesGoal: number,
    exerciseTimeGoal: number,
    movementTimeGoal: number,
  ) {
    const days = await ActivityMonitorService.syncActivityMonitorFromWatch();
    // Done before the upload, so the readings are at hand for later questions even when sending
    // fails.
    otherValues.receive(days);
    // Here stepPerHour fills the mapper's stepsGoal and movementTimeGoal its stepsDailyGoal: the
    // daily target is counted in hours.
    await ActivityMonitorService.sendActivityMonitorToService(
      mapActivityMonitorCoreToApi(days, stepPerHour, caloriesGoal, exerciseTimeGoal, movementTimeGoal),
    );
    // Asked only after the upload has finished, so that the answer can take in the new records.
    await getByRange(rangeQuery(dayjs(), RangeType.Daily), { stepPerHour, exerciseTimeGoal });
    console.log(DEBUG.BgYellow, 'Activity Monitor Sincronizado com sucesso!');
  }

  return {
    data: {
      todayActivityMonitorData: snapshot.today,
      hasSeenAutomaticActivityMonitorTooltip: hint.hasSeen,
    },
    actions: {
      syncHistoryData,
      getDailyHistory,
      getWeeklyHistory,
      getMonthlyHistory,
      updateHasSeenAutomaticActivityMonitorTooltip: hint.update,
      loadCachedData: async () => startAll([snapshot.load, otherValues.load, hint.load]),
      resetStore: () => startAll([snapshot.reset, otherValues.reset, hint.reset]),
    },
  };
}

export const [
  ActivityMonitorHistoryStoreContext,
  ActivityMonitorHistoryStoreProvider,
  useActivityMonitorHistoryContext,
] = standAloneStore(useActivityMonitorHistoryData);
