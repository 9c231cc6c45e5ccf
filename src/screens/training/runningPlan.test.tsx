/*
 * Walks through the life of a running plan on the training hub: choosing it, synchronizing it,
 * starting a day's training and ending it. openHub signs in on a fixed Monday, puts a plan on the
 * watch if one is given, and only then mounts the screens. choosePlan answers the questions for
 * the 5 km plan, and the tests make single steps fail or stall through the simulated backend, the
 * simulated watch or spies. The expected weekdays, ages and week tabs all follow from that fixed
 * date.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { BrevanoToast, hideToast } from 'ui-kit';
import { BrevanoCore } from '@/bridge/BrevanoCore';
import { ActionType, PlanType } from '@/bridge/codes';
import type { DayPlan } from '@/bridge/records';
import { useRunningSportsPlanContext, useUserContext, useWatchInfoContext } from '@/container';
import { SportPlan } from '@/core/backend/SportPlan';
import { DEVICE_MODEL } from '@/core/constants/deviceModels';
import type { LoggedUser } from '@/core/loggedUser';
import { freshPhone } from '../../../test/freshPhone';
import { navigation, showSignedIn } from '../../../test/showSignedIn';
import { answered, passInSteps, SECOND } from '../../../test/time';
import { SportsPlan } from './SportsPlan/SportsPlan';
import { Synchronizing } from './Synchronizing/Synchronizing';
import { Training } from './Training/Training';

const Stack = createNativeStackNavigator();
const Nothing = () => null;

/**
 * Takes the first control that matches, since several may carry the same label, and throws if
 * there is none. The second that passes afterwards is part of the timing in the tests below, so
 * changing it shifts their delays.
 */
const press = async (name: string | RegExp, role = 'button') => {
  const [control] = screen.getAllByRole(role, { name });
  await act(async () => control && fireEvent.press(control));
  await passInSteps(SECOND);
};

/**
 * A day with an exerciseId counts as done; without one, its date decides whether it is missed, due
 * today or still to come.
 */
const training = (date: string, exerciseId?: string): DayPlan => ({
  date,
  title: `Treino de ${date}`,
  distanceInMeters: 3000,
  actionNumCount: 1,
  actionContent: [{ actionType: ActionType.Running, timeInSeconds: 60, lowHeart: 90, highHeart: 110 }],
  exerciseId,
});

/**
 * The day count is derived from the arguments so that it cannot disagree with the list. Called
 * without arguments, it gives a plan with zero days.
 */
const planOf = (...dayPlanContent: DayPlan[]) => ({
  planType: PlanType.Run3Km,
  plannedStartDate: '2026-12-10',
  dayNumCount: dayPlanContent.length,
  dayPlanContent,
});

/** The training hub on a Monday. */
async function openHub(plan?: ReturnType<typeof planOf>) {
  // The date has to be set before signing in, so that everything mounted later sees the same
  // today. Noon without a time zone is read as local time, which keeps the day at 14 December
  // wherever the tests run.
  jest.setSystemTime(new Date('2026-12-14T12:00:00'));
  const app = await showSignedIn(DEVICE_MODEL.KOVA_VESK_GPS, () => ({
    plan: useRunningSportsPlanContext(),
    user: useUserContext(),
    sync: useWatchInfoContext(({ data }) => data.isSyncOngoingRef),
  }));
  // Synchronized before the screens are mounted, so the hub renders with the plan from the start
  // instead of receiving it later.
  if (plan) await answered(() => app.now().plan.actions.syncRunningPlanWithDevice(undefined, plan));
  await app.show(
    <>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Training" component={Training} />
        <Stack.Screen name="SportsPlan" component={SportsPlan} />
        <Stack.Screen name="SyncronizingTraining" component={Synchronizing} />
        <Stack.Screen name="RunningSportCountdown" component={Nothing} />
      </Stack.Navigator>
      <BrevanoToast />
    </>,
  );
  await passInSteps(SECOND);
  return app;
}

/**
 * The radio option names three weekdays, which is where the trainingDays of 3 in the request comes
 * from.
 */
async function choosePlan() {
  await press(/^Treino de 5 km/);
  await press('Domingo, Quarta e Sexta', 'radio');
  await press('Continuar');
}

const route = () => navigation.getCurrentRoute()?.name;

beforeEach(freshPhone);
// Spies replace methods on shared objects such as BrevanoCore and SportPlan, so one left in place
// would change the tests that follow.
afterEach(() => {
  jest.restoreAllMocks();
  return act(hideToast);
});

// Today is 14 December 2026. Someone born on 14/12/1990 turns 36 today, while someone born a day
// later in the year is still 35. Without a birthday the request falls back to an age of 30.
it.each([
  ['14/12/1990', 36],
  ['15/12/1990', 35],
  [null, 30],
])('asks for the plan of a runner born on %s, again after a failure', async (birthday, userAge) => {
  const { now, close } = await openHub();
  await act(async () => now().user.actions.login({ ...now().user.data.loggedUser, birthday } as LoggedUser));
  simulator.backend.disturb({ path: '/sportPlan', status: 500 });
  await choosePlan();
  screen.getByText('Não foi possível montar o plano de corrida.');
  // Nothing is chosen anew before this second attempt, so the plan and the weekdays must have
  // survived the failure.
  await press('Continuar');
  expect(navigation.getCurrentRoute()).toMatchObject({
    name: 'SportsPlan',
    params: {
      serviceAndWatchData: {
        exerciseType: 2,
        plannedStartDate: '2026-12-14',
        planType: PlanType.Run5Km,
        trainingDays: 3,
        userAge,
      },
    },
  });
  close();
});

it('leads to the plan that was chosen last, however late another one comes', async () => {
  const { close } = await openHub();
  // Each press takes a second. With the 5 km plan requested at 0 s, the dialog is closed at 1 s,
  // the 10 km plan opened at 2 s and requested at 3 s. The late answer arrives at 3.5 s, after the
  // newer request, and must not win. The test goes on to 7 s, which would also cover a second
  // answer delayed by the same 3.5 s.
  simulator.backend.disturb({ path: '/sportPlan', delay: 3.5 * SECOND });
  await choosePlan();
  await press('Fechar');
  await press(/^Treino de 10 km/);
  await press('Continuar');
  await passInSteps(3 * SECOND);
  expect(navigation.getCurrentRoute()).toMatchObject({
    name: 'SportsPlan',
    params: { serviceAndWatchData: { planType: PlanType.Run10Km } },
  });
  expect(screen.getAllByRole('tab', { name: /^Semana/ }).length).toBeGreaterThan(6);
  close();
});

it('shows the last week of a plan whose first training comes a week after its start', async () => {
  // The plan starts on 10 December, ten days before its first training. The two trainings are
  // seven days apart, so they fall into consecutive weeks whichever weekday a week begins on, and
  // the later one has to be reachable under the second tab.
  const template = planOf(training('2026-12-20'), training('2026-12-27'));
  jest.spyOn(SportPlan, 'getSportPlanTemplateService').mockResolvedValue(template);
  const { close } = await openHub();
  await choosePlan();
  await press('Semana 2', 'tab');
  screen.getByText('Treino de 2026-12-27');
  close();
});

it('lets its user end a plan that has no days', async () => {
  const { close } = await openHub(planOf());
  screen.getByRole('button', { name: 'Finalizar Plano' });
  close();
});

it('gives up a watch that says nothing about the plan for a minute', async () => {
  // A promise that never settles stands for a watch that neither confirms nor refuses, so only a
  // timeout can end the wait.
  jest.spyOn(BrevanoCore, 'syncRunningPlanWithDevice').mockReturnValue(new Promise(() => {}));
  const { close } = await openHub();
  await choosePlan();
  await press('Sincronizar plano com relógio');
  // The press has already used one second, so this reaches about 56 s, still short of the minute,
  // and the next 5 seconds go past it. At this point the screen may say it is almost done, but not
  // that it has finished.
  await passInSteps(55 * SECOND);
  screen.getByText('Está quase acabando...');
  expect(screen.queryByText('Pronto!')).toBeNull();
  await passInSteps(5 * SECOND);
  screen.getByText('Não foi possível sincronizar o plano de corrida.');
  expect(route()).toBe('Training');
  close();
});

// Seen from 14 December, the four days are one done, one missed, one due today and one to come.
// The start button is enabled for today, disabled for the missed and the coming day, and absent
// for the one that is done.
it('tells of each day what became of it, and starts only the training of today', async () => {
  const { now, close } = await openHub(
    planOf(
      training('2026-12-10', '1'),
      training('2026-12-12'),
      training('2026-12-14'),
      training('2026-12-16'),
    ),
  );
  const start = () => screen.queryByRole('button', { name: 'Começar treino' });
  expect(start()).toBeEnabled();
  await press(/^quarta-feira, 16 de dezembro/i, 'tab');
  screen.getByText('Detalhes da corrida');
  expect(start()).toBeDisabled();

  await press('Semana 1', 'tab');
  screen.getByText('Dia de descansar');
  await press(/^sábado, 12 de dezembro, treino perdido/i, 'tab');
  expect(start()).toBeDisabled();
  // The end anchor matters: a missed day has "perdido" after "treino" in its label, so only a day
  // without that addition matches.
  await press(/^quinta-feira, 10 de dezembro, treino$/i, 'tab');
  screen.getByLabelText('Treino concluído');
  screen.getByText('Resumo da corrida');
  expect(start()).toBeNull();

  await press('Semana 2', 'tab');
  await press(/^segunda-feira, 14 de dezembro/i, 'tab');
  const toast = jest.spyOn(BrevanoCore, 'showToast').mockReturnValue();
  // The flag is a ref, so setting it by hand imitates a running sync without a render. The start
  // has to read it at the moment of the press: while it is true the user gets one toast and stays
  // on the hub, and once it is false the same button leads to the countdown.
  now().sync.current = true;
  await press('Começar treino');
  expect(toast).toHaveBeenCalledTimes(1);
  expect(route()).toBe('Training');
  now().sync.current = false;
  await press('Começar treino');
  expect(route()).toBe('RunningSportCountdown');
  close();
});

it('keeps a plan that the watch does not let go of, and says so', async () => {
  const { close } = await openHub(planOf(training('2026-12-14')));
  act(() => simulator.watch.dropConnection());
  await press('Finalizar Plano');
  screen.getByText('Não foi possível finalizar o plano.');
  await act(async () => simulator.watch.restoreConnection());
  // Gives the restored connection time to settle before the second attempt. The plan must still be
  // there to be ended, because the first attempt failed.
  await passInSteps(5 * SECOND);
  await press('Finalizar Plano');
  screen.getByText('Melhoria de desempenho de corrida');
  close();
});
