import { isCancel } from 'axios';
import { useRef, useState } from 'react';
import { dayjs } from 'ui-kit/base';
import { startAll } from '@/core/async';
import { Activity, type CustomExerciseName, type ShareBackground } from '@/core/backend/Activity';
import { forgetCachedRanges, useRangeCache } from '@/core/rangeCache';
import { useTodaySnapshot } from '@/watch/useTodaySnapshot';
import type { AppActivity } from './AppActivity';
import { exerciseTotals, exerciseTotalsShape, formatMonthlyActivities } from './exerciseTotals';
import { ActivityHistoryService } from './history/ActivityHistoryService';

/** How many exercises the home screen lists. */
export const LATEST_COUNT = 3;

type EditedExercise = { id: string } & Pick<AppActivity, 'customName' | 'effort'>;

/** Takes the answers to one question, but none that a later one has overtaken: it may show what was deleted since. */
function useNewestAnswer<Answer>(take: (answer: Answer) => void) {
  const questions = useRef({ asked: 0, answered: 0 });

  return async (request: Promise<Answer>) => {
    questions.current.asked += 1;
    const own = questions.current.asked;
    const answer = await request;
    if (own < questions.current.answered) return;
    questions.current.answered = own;
    take(answer);
  };
}

/** The exercises that the backend holds, and what the user says about them. */
export function useExerciseHistory() {
  const totals = useTodaySnapshot('useExerciseContext-exerciseHomeData', exerciseTotalsShape);
  const [latestActivity, setLatestActivity] = useState<AppActivity[]>();
  const [deletedId, setDeletedId] = useState<string>();
  const [edited, setEdited] = useState<EditedExercise>();
  const [unsavedName, setUnsavedName] = useState<{ id: string }>();
  const [customExercicesList, setCustomExercicesList] = useState<CustomExerciseName[] | null>(null);
  const [shareExercises, setShareExercises] = useState<ShareBackground[]>([]);
  const throughCache = useRangeCache<AppActivity[]>();
  const takeToday = useNewestAnswer(
    ({ today, exercises }: { today: dayjs.Dayjs; exercises: AppActivity[] }) => {
      // An answer that comes after midnight would pass for the new day's.
      if (dayjs().isSame(today, 'day')) totals.receive(exerciseTotals(exercises));
    },
  );
  const takeLatest = useNewestAnswer(setLatestActivity);

  /** After a failure the totals stay as they are. */
  function getTodayHistoryActivity() {
    const today = dayjs();
    const [start, end] = [today.startOf('day').format(), today.endOf('day').format()];
    const answer = ActivityHistoryService.getActivityHistoryBetweenDates(start, end);
    takeToday(answer.then((exercises) => ({ today, exercises }))).catch(() => {});
  }

  const getLatestActivity = (count: number) => takeLatest(ActivityHistoryService.getLatestActivity(count));

  const refreshLatest = () => startAll([() => getLatestActivity(LATEST_COUNT)]);

  /** A new list may be slow to come, or fail to, and one that was asked for before knows nothing of the change. */
  const changeLatest = (change: (latest: AppActivity[]) => AppActivity[]) =>
    startAll([() => takeLatest(Promise.resolve((latest) => latest && change(latest)))]);

  /** Saves what the user says about an exercise. Where no answer comes, the exercise itself tells what became of it. */
  async function edit({ id, ...said }: EditedExercise, save: () => Promise<unknown>) {
    await save().catch(async (reason) => {
      if (isCancel(reason)) throw reason;
      const { customName, effort } = {
        ...(await ActivityHistoryService.getActivityById(id).catch(() => null)),
      };
      const isSaved = 'effort' in said ? said.effort === effort : said.customName === customName;
      if (!isSaved) throw reason;
    });
    setEdited({ id, ...said });
    changeLatest((latest) =>
      latest.map((exercise) => (exercise.id === id ? { ...exercise, ...said } : exercise)),
    );
    refreshLatest();
  }

  /** The backend counts the whole last day in, though it is told that day's first moment. */
  function getHistoryBetweenDates(firstDay: dayjs.Dayjs, length: 'week' | 'month', refresh: boolean) {
    const overAt = firstDay.add(1, length).startOf('day');
    const start = firstDay.startOf('day').toISOString();
    const end = overAt.subtract(1, 'day').startOf('day').toISOString();
    if (refresh) forgetCachedRanges();
    return throughCache({ start, end, overAt }, () =>
      ActivityHistoryService.getActivityHistoryBetweenDates(start, end),
    );
  }

  /** What an exercise that is about to begin makes outdated. */
  function forgetToday() {
    setCustomExercicesList(null);
    totals.reset();
  }

  return {
    data: {
      /** Today's totals; they are another day's when their timestamp is. */
      exerciseHomeData: totals.today,
      /** The newest first; nothing until the backend has answered. */
      latestActivity,
      /** The exercise that was deleted last: whoever shows a period loads it anew. */
      deletedId,
      /** The name or effort that was saved last: whoever shows its exercise takes it over. */
      edited,
      /** The exercise whose new name couldn't be saved: another record each time. */
      unsavedName,
      /** Names to choose from; null until they were asked for. */
      customExercicesList,
      shareExercises,
    },
    actions: {
      getTodayHistoryActivity,
      getLatestActivity,

      getWeeklyHistoryActivity: (weekStartDate: dayjs.ConfigType, refresh = false) =>
        getHistoryBetweenDates(dayjs(weekStartDate), 'week', refresh),

      async getMonthlyHistoryActivity(monthStartDate: dayjs.ConfigType, refresh = false) {
        const monthlyActivities = await getHistoryBetweenDates(dayjs(monthStartDate), 'month', refresh);
        const formattedMonthlyActivities = formatMonthlyActivities(monthlyActivities, monthStartDate);
        return { formattedMonthlyActivities, monthlyActivities };
      },

      getActivityById: (id: string) => ActivityHistoryService.getActivityById(id),
      getExerciseLocations: async (id: string) => (await Activity.getActivityLocations(id)) ?? null,
      getExerciseEffortOptions: () => Activity.getExerciseEffortOptions(),

      getExercicesCustomNames() {
        ActivityHistoryService.getExercicesCustomNames().then(
          setCustomExercicesList,
          (error) => isCancel(error) || setCustomExercicesList([]),
        );
      },

      async getShareExercise(slug?: string | null) {
        const backgrounds = await Activity.getShareExercise(slug);
        setShareExercises(backgrounds.filter(({ available }) => available));
      },

      async updateCustomName(id: string | undefined, name: string) {
        if (!id) return;
        const save = () => ActivityHistoryService.updateCustomName(id, name);
        await edit({ id, customName: name }, save).catch((reason) => {
          // Who has left isn't told.
          if (!isCancel(reason)) setUnsavedName({ id });
          throw reason;
        });
      },

      updateExerciseEffort: (id: string, effort: number) =>
        edit({ id, effort }, () => ActivityHistoryService.updateExerciseEffort(id, effort)),

      async deleteExercise(id: string) {
        await ActivityHistoryService.deleteExercise(id).catch((title) => {
          console.log('Deu erro: ', title);
          throw title;
        });
        changeLatest((latest) => latest.filter((activity) => activity.id !== id));
        getTodayHistoryActivity();
        setDeletedId(id);
      },
    },
    load: totals.load,
    forgetToday,

    /** For when exercises were uploaded. */
    refreshHome() {
      getTodayHistoryActivity();
      refreshLatest();
    },

    reset() {
      forgetToday();
      setLatestActivity(undefined);
      setDeletedId(undefined);
      setEdited(undefined);
      setUnsavedName(undefined);
      setShareExercises([]);
      forgetCachedRanges();
    },
  };
}
