/*
 * Guards the start of an exercise in steps: location permission, connection, then sync. `request`
 * runs them all and ends in `start`, which checks the last two and opens the first screen. A
 * refusal returns false and shows its reason, through the two flags kept here or the request to
 * wait for the sync.
 */
import { useRef, useState } from 'react';
import { useExerciseContext, usePairingContext, useWatchInfoContext } from '@/container';
import { Analytics } from '@/core/Analytics';
import { hasTrait } from '@/core/capabilities';
import { ACTIVITY_TYPE_BY_PROVIDER } from '@/core/constants/activities';
import { PAIRSTATE } from '@/core/constants/watchState';
import { actionsOf } from '@/core/store';
import { getActivitiesWithMap } from '@/exercise/getActivitiesWithMap';
import { type ExerciseGoal, NO_GOAL } from '@/exercise/vocabulary';
import { askToWaitForSync } from '../leaving/useUnlessSyncing';
import { canFollowRoute } from './canFollowRoute';

type Screen = 'ActivityStartOnWatch' | 'ActivityCountdown';

/**
 * The way from a chosen exercise to its first screen, which `open` shows. `request` asks for the location in the
 * background first, where there is a route to record: `start` goes on without it.
 */
export function useExerciseStart(open: (screen: Screen, params: { activityTypeName: string }) => void) {
  const { lastPairedDeviceModel: model, pairState } = usePairingContext(({ data }) => data);
  const isSyncOngoingRef = useWatchInfoContext(({ data }) => data.isSyncOngoingRef);
  const { resetExercise, setGoalDefinition, startActivityByType } = useExerciseContext(actionsOf);
  const [isGpsErrorVisible, setIsGpsErrorVisible] = useState(false);
  const [isDisconnectedVisible, setIsDisconnectedVisible] = useState(false);

  /** A second press doesn't start a second exercise. */
  const isAsking = useRef(false);

  /** Answers whether the exercise begins. */
  function start(activityTypeName: string, goal: ExerciseGoal = NO_GOAL) {
    if (pairState !== PAIRSTATE.CONNECTED) {
      setIsDisconnectedVisible(true);
      return false;
    }
    // Read from the ref at the time of the call, so a sync that began after the last render counts
    // as well.
    if (isSyncOngoingRef.current) {
      askToWaitForSync();
      return false;
    }
    // Reset and goal come after both checks, so a refused start touches neither.
    resetExercise();
    setGoalDefinition(goal.type, goal.value);
    // Models with this trait are told the exercise's type at once, and the user goes on at the
    // watch. For the others nothing is started here; the countdown screen opens instead.
    if (hasTrait(model, 'exercisesByButton')) {
      startActivityByType({ type: ACTIVITY_TYPE_BY_PROVIDER[String(model)]?.[activityTypeName] });
      open('ActivityStartOnWatch', { activityTypeName });
    } else open('ActivityCountdown', { activityTypeName });
    return true;
  }

  // False means that no exercise began, be it refused or a press ignored because an earlier one is
  // still being answered.
  async function request(activityTypeName: string, goal?: ExerciseGoal) {
    // A ref changes at once, while state would still look free to a second press before the next
    // render.
    if (isAsking.current) return false;
    isAsking.current = true;
    Analytics.selectContent(`${activityTypeName}_start`);
    const hasRoute = getActivitiesWithMap(model).includes(activityTypeName);
    // Without a route the permission isn't even checked.
    const isAllowed = !hasRoute || (await canFollowRoute());
    isAsking.current = false;
    if (isAllowed) return start(activityTypeName, goal);
    setIsGpsErrorVisible(true);
    return false;
  }

  return {
    request,
    start,
    isGpsErrorVisible,
    setIsGpsErrorVisible,
    /** For a `WatchDisconnectedModal`. */
    disconnectedModal: {
      isVisible: isDisconnectedVisible,
      closeCallback: () => setIsDisconnectedVisible(false),
    },
  };
}
