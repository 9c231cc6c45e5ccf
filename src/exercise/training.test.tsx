/*
 * Drives the stores of running plans and training videos against a simulated watch and backend, in
 * an app that is signed in anew for each test. The tests call the stores' actions under fake
 * timers and then read the stores' data again. The clock stands at the day on which the requested
 * plan starts. Some tests cut off the watch or the backend, or sign out halfway, to see what the
 * stores keep.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act } from '@testing-library/react-native';
import { controls as backend } from 'simulator/backend/faults';
import { PlanType } from '@/bridge/codes';
import type { DayPlan } from '@/bridge/records';
import { useExerciseContext, useRunningSportsPlanContext, useTrainingVideosContext } from '@/container';
import { WorkoutVideos } from '@/core/backend/WorkoutVideos';
import { DEVICE_MODEL, SMART_WATCH_SLUG } from '@/core/constants/deviceModels';
import { startSignedIn } from '../../test/startSignedIn';
import { answered, pass, SECOND } from '../../test/time';

const useStores = () => ({
  plan: useRunningSportsPlanContext(),
  videos: useTrainingVideosContext(),
  exercise: useExerciseContext(),
});

const { watch } = globalThis.simulator;
const { KOVA_VESK_GPS } = DEVICE_MODEL;
/**
 * Asks the backend past the store, so it can both fill the store and show what the backend has
 * kept.
 */
const loadVideos = () => WorkoutVideos.getTrainingVideos('1', SMART_WATCH_SLUG[KOVA_VESK_GPS] ?? '');
let app: Awaited<ReturnType<typeof startSignedIn<ReturnType<typeof useStores>>>>;
/**
 * Reads the store anew at each call: a result held in a variable would still show the data from
 * before an action.
 */
const plan = () => app.now().plan;

const REQUEST = {
  exerciseType: 2,
  planType: PlanType.Run3Km,
  plannedStartDate: '2026-12-14',
  trainingDays: 1,
  userAge: 30,
};

beforeEach(async () => {
  // The clock is set before the app starts, to the first day of the plan in `REQUEST`. Without a
  // zone the time is local, so the day is the same wherever the test runs.
  jest.useFakeTimers({ now: new Date('2026-12-14T08:00:00') });
  jest.spyOn(console, 'log').mockImplementation(() => {});
  await AsyncStorage.clear();
  watch.reset();
  backend.recover();
  app = await startSignedIn(KOVA_VESK_GPS, useStores);
});

afterEach(() => app.close());

/**
 * Gives no ready plan, so the store has the backend make one before the watch is asked.
 */
const sync = () => answered(() => plan().actions.syncRunningPlanWithDevice(REQUEST));

describe('a running plan', () => {
  it('is made by the backend, kept by the watch, and found again', async () => {
    expect(await answered(plan().actions.needSyncSportPlanOnWatch)).toBe(true);
    await sync();
    const synced = plan().data.runningSportPlan;
    expect(synced).toMatchObject({ planType: PlanType.Run3Km, plannedStartDate: '2026-12-14' });
    expect(await answered(plan().actions.needSyncSportPlanOnWatch)).toBe(false);

    // This action empties the store before it asks, so an equal plan afterwards has come from the
    // backend.
    await answered(plan().actions.getSportPlanApi);
    expect(plan().data.runningSportPlan).toEqual(synced);

    expect(await answered(() => plan().actions.finishRunningPlanByDate('2026-12-14'))).toBe(true);
    expect(plan().data.runningSportPlan).toBeNull();
    // True says that the answer is known, and having no plan is an answer too. Only the failed
    // request below gives false.
    expect(await answered(plan().actions.getSportPlanApi)).toBe(true);
    expect(plan().data.runningSportPlan).toBeNull();
    backend.offline = true;
    expect(await answered(plan().actions.getSportPlanApi)).toBe(false);
  });

  it('that the watch never got is told as a failure, and stays with the backend', async () => {
    await act(async () => watch.dropConnection());
    // The backend has made its plan by the time the watch fails. The store logs the error, drops
    // the plan and rejects without a reason, hence undefined.
    await expect(sync()).rejects.toBeUndefined();
    expect(plan().data.runningSportPlan).toBeNull();
    await answered(plan().actions.getSportPlanApi);
    expect(plan().data.runningSportPlan).not.toBeNull();

    // The backend deletes its plan first, then the watch fails. The store lets go of the plan only
    // after both, so it is still there.
    expect(await answered(() => plan().actions.finishRunningPlanByDate('2026-12-14'))).toBe(false);
    expect(plan().data.runningSportPlan).not.toBeNull();
  });

  it('is forgotten with its user, however late the watch answers', async () => {
    await act(async () => {
      // Not awaited, since the command has to be under way when the user signs out. Its rejection
      // is caught here because nobody else waits for it.
      plan()
        .actions.syncRunningPlanWithDevice(REQUEST)
        .catch(() => {});
      // Turns the voice off in the store at once, so that finding it on at the end shows a reset.
      plan().actions.voiceAssistentDisableOrEnable();
    });
    await pass(100);
    await app.signOut();
    // Leaves time for late answers: one that still reached the store would show up as a plan.
    await pass(10 * SECOND);
    expect(plan().data).toMatchObject({ runningSportPlan: null, voiceEnabled: true });
  });

  it('has its exercise followed from start to end, with why it could not start', async () => {
    await sync();
    const day = plan().data.runningSportPlan?.dayPlanContent[0] as DayPlan;
    const start = { dayPlanContent: day, planType: PlanType.Run3Km, plannedStartDate: '2026-12-14' };
    await answered(() => plan().actions.startRunningPlanActivity(start), 10 * SECOND);
    expect(plan().data.activityInfo?.status).toBe(2);
    expect(plan().data.currentActionContent).toMatchObject({ currentLap: 1, totalLaps: day.actionNumCount });

    // A second start while the first exercise is running brings the error. The code may come as a
    // number or as its text, which `Number` evens out.
    await answered(() => plan().actions.startRunningPlanActivity(start), 10 * SECOND);
    expect(Number(plan().data.activityErrorCode)).toBe(1);
    await answered(plan().actions.pauseRunningPlanActivity);
    await answered(plan().actions.stopRunningPlanActivity);
    expect(plan().data.activityInfo?.status).toBe(0);
  });
});

describe('a training video', () => {
  const videos = () => app.now().videos;
  const find = (id: string) =>
    videos()
      .data.sections.current.flatMap((section) => section.videos)
      .find((video) => video.id === id);

  // Runs after the outer `beforeEach`, so the app is already signed in when the sections are
  // filled.
  beforeEach(async () => {
    await act(async () => {
      videos().actions.setSectionsByApiResponse(await loadVideos());
    });
  });

  it('of any section keeps how far it was watched, in a record of its own', async () => {
    // Taken from the second section, so that a change beyond the first one is covered. The record
    // is held on to for the comparison below.
    const video = videos().data.sections.current[1]?.videos[0];
    const id = video?.id ?? '';
    await answered(() => videos().actions.updateVideoStatus(id, 120, false));
    expect(find(id)).toMatchObject({ seconds_watched: 120, training_completed: false });
    // The old record still reads 0: the store puts a changed copy in its place and doesn't write
    // into it.
    expect(video?.seconds_watched).toBe(0);
    const onBackend = (await loadVideos())[1]?.videos[0];
    expect(onBackend?.seconds_watched).toBe(120);
  });

  it('knows the last exercise that was done with it', async () => {
    const id = videos().data.sections.current[0]?.videos[0]?.id ?? '';
    await answered(() => app.now().exercise.actions.startActivityByType({ type: 1 }), 10 * SECOND);
    // The video's id goes along with the stop. Once the exercise is over, the video store finds
    // that id beside it and notes the exercise's own id on the video.
    await answered(() => app.now().exercise.actions.stopActivity(id), 10 * SECOND);
    expect(find(id)?.exercise_id).toBe(app.now().exercise.data.currentActivity.current?.id);
    // Two missing ids would also pass as equal above, so this makes sure that there is one.
    expect(find(id)?.exercise_id).toBeTruthy();
  });
});
