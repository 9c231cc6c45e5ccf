/*
 * Collects a card for each kind of result that the activity holds and puts them under one heading.
 * Absent results leave falsy entries in the list, which are filtered out before it is counted, so
 * an exercise without results shows no heading either.
 */
import {
  BrevanoAerobicTrainingEffectCard,
  BrevanoHeartRateZonesCard,
  BrevanoMaxVo2Card,
  BrevanoPaceByKm,
  BrevanoRecoveryTimeCard,
} from 'ui-kit';
import { dayjs } from 'ui-kit/base';
import { useModelOf } from '@/components/exercise/useActivityData';
import type { AppActivity } from '@/exercise/AppActivity';
import type { ActivityListEntry } from '@/exercise/activityLists';
import { checkActivityHasType } from '@/exercise/metrics/appMetrics';
import { ACTIVITY_INFO_TYPE } from '@/exercise/metrics/infoTypes';
import { Section } from '../shared/Section';
import { ActivityHeartRateCard } from './ActivityHeartRateCard';
import { useZones } from './useZones';

type ExerciseDataProps = { activity: AppActivity; entry?: Partial<ActivityListEntry>; isLoading: boolean };

/** A card for each result that the exercise has. */
export function ExerciseData({ activity, entry, isLoading }: ExerciseDataProps) {
  const model = useModelOf(activity.provider);
  const zones = useZones(activity);
  // The defaults lie below the limits for a card, so a missing value hides its card just as 0
  // does.
  const { bpmList, aerobicTrainingEffect = 0, vo2Max = 0, recoveryTimeDate, paceByKm } = activity;
  // Samples alone aren't enough: the kind of exercise must also have an average heart rate on that
  // model.
  const showsHeartRate =
    !!bpmList?.length && checkActivityHasType(ACTIVITY_INFO_TYPE.AVERAGE_BPM, entry?.NAME, model);

  // The keys are needed because the cards are rendered as an array. Recovery counts whole hours
  // from the start of the exercise, not from its end: 07:30 to 14:29 on the next day gives 30.
  const cards = [
    showsHeartRate && <ActivityHeartRateCard key="heartRate" activity={activity} loading={isLoading} />,
    zones && <BrevanoHeartRateZonesCard key="zones" {...zones} isLoading={isLoading} />,
    aerobicTrainingEffect >= 1 && (
      <BrevanoAerobicTrainingEffectCard
        key="effect"
        trainingEffectValue={aerobicTrainingEffect}
        isLoading={isLoading}
      />
    ),
    vo2Max > 0 && <BrevanoMaxVo2Card key="vo2" vo2Value={vo2Max} isLoading={isLoading} />,
    recoveryTimeDate && (
      <BrevanoRecoveryTimeCard
        key="recovery"
        recoveryTimeInHour={dayjs(recoveryTimeDate).diff(activity.startDate, 'hour')}
        isLoading={isLoading}
      />
    ),
    !!paceByKm?.length && <BrevanoPaceByKm key="pace" paceList={paceByKm} isLoading={isLoading} />,
  ].filter(Boolean);
  return cards.length > 0 && <Section title="Dados do exercício">{cards}</Section>;
}
