/*
 * Turns a stored exercise into the props of the kit's card. The recording model decides which
 * metrics apply, and the catalogue entry for the sport or plan gives the picture and helps with
 * the title. Missing numbers are passed on as 0.
 */
import { BrevanoActivityCard } from 'ui-kit';
import { assets } from '@/assetsV2';
import type { AppActivity } from '@/exercise/AppActivity';
import { getActivityInfoTypes } from '@/exercise/metrics/appMetrics';
import { ACTIVITY_INFO_TYPE } from '@/exercise/metrics/infoTypes';
import { titleOfActivity, useActivityData, useModelOf } from './useActivityData';

type ActivityCardProps = { activity: AppActivity; onPress?: () => void; onDelete?: () => void };

/**
 * Picks the card's last value. Distance needs both a sport that measures it and more than 0
 * metres; otherwise heart rate is used if the model offers it for that sport, and failing that
 * nothing.
 */
function thirdItemOf({ name, distanceMeters }: AppActivity, model: string | null) {
  const metrics = getActivityInfoTypes(model, name);
  if (metrics.includes(ACTIVITY_INFO_TYPE.DISTANCE) && (distanceMeters ?? 0) > 0) return 'distance';
  return metrics.includes(ACTIVITY_INFO_TYPE.AVERAGE_BPM) ? 'bpm' : 'none';
}

/** A past exercise in a list. */
export function ActivityCard({ activity, onPress, onDelete }: ActivityCardProps) {
  const { name, provider, sportPlan } = activity;
  const model = useModelOf(provider);
  // There may be no entry for the sport, in which case the general picture is shown.
  const entry = useActivityData(name, provider, sportPlan?.planType);
  return (
    <BrevanoActivityCard
      name={titleOfActivity(activity, entry)}
      image={entry?.ICON ?? assets.exercise.others}
      startDate={activity.startDate}
      secondsDuration={activity.secondsDuration ?? 0}
      calories={activity.calories ?? 0}
      distanceMeters={activity.distanceMeters ?? 0}
      averageBpm={activity.averageBpm ?? 0}
      thirdItemType={thirdItemOf(activity, model)}
      activityOrigin={activity.exerciseOrigin}
      onPress={onPress}
      onDelete={onDelete}
    />
  );
}
