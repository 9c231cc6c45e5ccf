/*
 * Puts together the summary of one exercise from its sections, its route and the dialogs that may
 * follow. useShownActivity turns the given activity into the one to show and tells whether it is
 * still loading or has failed; that state goes on to the route, the sections and InfoModal. Effort
 * and rating wait until the activity has an id, and the rating is asked for only when the user
 * comes straight from the exercise.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { dayjs } from 'ui-kit/base';
import {
  MainBackgroundContainer,
  MainHeader,
  ModalEvaluation,
  SportPlanCard,
  StyledScrollView,
  useActivityData,
} from '@/components';
import { useExerciseContext } from '@/container';
import { useHasLasted } from '@/core/timers';
import type { ExerciseStackParams } from '@/navigation/params';
import { Section } from '../shared/Section';
import { ActivityEffort } from './ActivityEffort';
import { ActivityInfoComponents } from './ActivityInfoComponents';
import { ExerciseData } from './ExerciseData';
import { InfoModal } from './InfoModal';
import { RouteSection } from './RouteSection';
import { SummaryHeader } from './SummaryHeader';
import { useIsInView } from './useIsInView';
import { useLocationData } from './useLocationData';
import { useShownActivity } from './useShownActivity';

type SummaryParams = ExerciseStackParams['ActivitySummary'];

/** One exercise that is over. Whoever opens another's above it comes back to the same screen. */
export function ActivitySummary() {
  const { params } = useRoute<RouteProp<ExerciseStackParams, 'ActivitySummary'>>();
  // Another start date makes another key, so React mounts a new Summary. Otherwise the
  // acknowledged notice, the effort card and the rating's state of one exercise would carry over
  // to the next.
  return <Summary key={params.activity.startDate} {...params} />;
}

function Summary({ activity: given, fromActivityAction = false }: SummaryParams) {
  const { activity, isLoading, hasFailed } = useShownActivity(given, fromActivityAction);
  const route = useLocationData(activity, isLoading);
  const entry = useActivityData(activity.name, activity.provider, activity.sportPlan?.planType);
  const unsavedName = useExerciseContext(({ data }) => data.unsavedName);
  // Starts with the notice that is there on mount, so an old one doesn't open the dialog. The
  // comparison further down is by identity: a new object opens it again, even for the same
  // exercise.
  const [acknowledged, acknowledge] = useState(unsavedName);

  // The header gets the loaded places merged into the activity, as its share button passes them
  // on.
  return (
    <MainBackgroundContainer>
      <MainHeader
        title={activity.startDate && dayjs(activity.startDate).format('ddd[.] DD [de] MMMM')}
        showBackButton
        showHelpButton
      />
      <StyledScrollView gap={24} paddingBottom={24} showsVerticalScrollIndicator={false}>
        <SummaryHeader
          activity={{ ...activity, locations: route.locations }}
          entry={entry}
          isLoading={isLoading}
        />
        <ActivityInfoComponents activity={activity} loadingActivity={isLoading} locations={route.locations} />
        <ExerciseData activity={activity} entry={entry} isLoading={isLoading} />
        {!!activity.sportPlan?.sportPlanActionsResume?.length && (
          <Section title="Este treino">
            <SportPlanCard sportPlanData={activity.sportPlan} />
          </Section>
        )}
        <RouteSection activity={activity} {...route} />
        {activity.id && <ActivityEffort id={activity.id} effort={activity.effort ?? null} />}
      </StyledScrollView>
      <InfoModal
        hasFailed={hasFailed}
        isNameUnsaved={unsavedName?.id === activity.id && unsavedName !== acknowledged}
        onClose={() => acknowledge(unsavedName)}
      />
      {fromActivityAction && activity.id && <RatingRequest />}
    </MainBackgroundContainer>
  );
}

/** The user first sees his exercise. */
const TIME_TO_LOOK = 1000;

/** Comes after the question how hard the exercise was, not over it. */
function RatingRequest() {
  const isTime = useHasLasted(useIsInView(), TIME_TO_LOOK);
  // Goes from waiting to open to over and never back, so the rating is asked for once per mount.
  const [state, setState] = useState<'waiting' | 'open' | 'over'>('waiting');
  // Set while rendering, which can't loop, because the condition fails as soon as the state is
  // open.
  if (isTime && state === 'waiting') setState('open');
  // The dialog also tells that it is closed when it hasn't been open yet.
  const close = () => setState((current) => (current === 'open' ? 'over' : current));
  return <ModalEvaluation visible={state === 'open'} onClose={close} />;
}
