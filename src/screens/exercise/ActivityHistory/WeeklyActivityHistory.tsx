/*
 * Draws a week: a summary of its figures, then the exercises under a heading for each day that has
 * some, Saturday first. The summary also depends on the model of the last paired device, the list
 * doesn't. Undefined `exercises` bring skeletons and an empty array brings the banner.
 */
import { Fragment, useState } from 'react';
import { BrevanoPeriodSummary } from 'ui-kit';
import { dayjs, pixelToDP, Touchable, useTheme } from 'ui-kit/base';
import { general } from '@/assetsV2/general';
import { MainRow, NoActivitiesBanner, SimpleSkeleton } from '@/components';
import { usePairingContext } from '@/container';
import { SectionTitle } from '@/screens/history/shared/blocks';
import { ActivityOriginInfoModal } from './ActivityOriginInfoModal';
import { ExerciseList, LoadingExercises } from './ExerciseList';
import type { Exercises } from './useExercises';
import { NO_FIGURES, weekFigures } from './weekFigures';

type WeeklyActivityHistoryProps = Exercises & { weekStartDate: dayjs.Dayjs };

export const WeeklyActivityHistory = (week: WeeklyActivityHistoryProps) => (
  <>
    <WeekSummary {...week} />
    <WeekActivities {...week} />
  </>
);

function WeekSummary({ exercises }: Pick<Exercises, 'exercises'>) {
  const model = usePairingContext(({ data }) => data.lastPairedDeviceModel);
  // Undefined while the exercises are awaited, and also when weekFigures has no answer for the
  // model. In both cases the summary shows its loading look, with NO_FIGURES filling its props.
  const figures = exercises && weekFigures(exercises, model);
  return (
    <MainRow spaceAbove>
      <BrevanoPeriodSummary loading={!figures} {...(figures ?? NO_FIGURES)} />
    </MainRow>
  );
}

/**
 * The order is tied to the `6 - place` below, as dayjs counts days from Sunday, 0, to Saturday, 6.
 * So 'Sábado' at place 0 looks for 6, 'Terça' at 4 for 2 and 'Domingo' at 6 for 0.
 */
const LAST_DAY_FIRST = ['Sábado', 'Sexta', 'Quinta', 'Quarta', 'Terça', 'Segunda', 'Domingo'];

function WeekActivities({ weekStartDate, exercises, ...actions }: WeeklyActivityHistoryProps) {
  // Held above the days, so that one dialog serves the buttons of all headings.
  const [isExplained, setIsExplained] = useState(false);
  if (!exercises)
    return (
      <>
        <MainRow spaceAbove>
          <SimpleSkeleton width={60} height={20} />
        </MainRow>
        <LoadingExercises />
      </>
    );
  // The current week is known by its first day alone, so `weekStartDate` must fall on the day that
  // dayjs takes for the start of a week.
  if (exercises.length === 0)
    return (
      <>
        <SectionTitle loading={false}>Nenhum exercício realizado</SectionTitle>
        <NoActivitiesBanner
          isCurrentPeriod={weekStartDate.isSame(dayjs().startOf('week'), 'day')}
          labelPreviousPeriod="Nenhum exercício foi realizado nessa semana."
        />
      </>
    );
  return (
    <>
      {LAST_DAY_FIRST.map((day, place) => {
        // Only the weekday is compared, which is enough as long as the list holds a single week.
        // An exercise without a start matches no day and gets no card.
        const ofDay = exercises.filter(({ startDate }) => startDate && dayjs(startDate).day() === 6 - place);
        if (ofDay.length === 0) return null;
        return (
          <Fragment key={day}>
            <SectionTitle loading={false} button={<OriginInfoButton onPress={() => setIsExplained(true)} />}>
              {day}
            </SectionTitle>
            <ExerciseList exercises={ofDay} {...actions} />
          </Fragment>
        );
      })}
      <ActivityOriginInfoModal isVisible={isExplained} closeCallback={() => setIsExplained(false)} />
    </>
  );
}

/**
 * The icon is small, so `hitSlop` lets touches around it count too.
 */
function OriginInfoButton({ onPress }: { onPress: () => void }) {
  const { palette } = useTheme();
  const size = pixelToDP(18);
  return (
    <Touchable role="button" aria-label="Saiba mais sobre os exercícios" hitSlop={14} onPress={onPress}>
      <general.InfoVector width={size} height={size} color={palette.fontIconColor} />
    </Touchable>
  );
}
