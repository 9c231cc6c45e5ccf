/*
 * Lists the measured values of an exercise in a grid under a heading. The model derived from the
 * activity's provider and the presence of a route go into getActivityInfoList, which makes up the
 * entries.
 */
import { CardFrame } from 'ui-kit/health';
import { ActivitiesInfoGrid } from '@/components';
import { useModelOf } from '@/components/exercise/useActivityData';
import type { AppActivity, AppLocation } from '@/exercise/AppActivity';
import { Section } from '../shared/Section';
import { getActivityInfoList } from './getActivityInfoList';

type ActivityInfoComponentsProps = {
  activity: AppActivity;
  loadingActivity: boolean;
  /**
   * Only whether there are any matters here; the places themselves aren't shown.
   */
  locations: readonly AppLocation[];
};

/** What was measured during the exercise. */
export function ActivityInfoComponents({
  activity,
  loadingActivity,
  locations,
}: ActivityInfoComponentsProps) {
  const model = useModelOf(activity.provider);
  return (
    <Section title="Resumo">
      <CardFrame>
        <ActivitiesInfoGrid
          infoList={getActivityInfoList(activity, model, locations.length > 0)}
          lastItemHasSpacing={false}
          loadingData={loadingActivity}
        />
      </CardFrame>
    </Section>
  );
}
