/*
 * Keeps the settings of the paired watch and gives them back. A setter or command stores its
 * arguments in the watch's memory under its own name, and the getters read them from that same
 * name, with factory values for goals and alarms that were never set. Changes by the wearer go
 * into the same entries without an event, so the app finds them when it asks next.
 */
import type { NativeWatchModule } from '@/bridge/nativeWatchModule';
import type { WatchAlarm, WatchGoals } from '@/bridge/records';
import { answer, carriedOut, emit } from './answers';
import { type PairedWatch, pairedWatch, remember } from './state';
import { watches } from './watches';

/** The methods that change a setting of the watch, and resolve when it has it. */
const SETTERS = [
  'setUserInfo',
  'setGoalsV2',
  'set12HourFormat',
  'setDistanceUnit',
  'setScreenTime',
  'setAutomaticScreenBrightness',
  'setNotDisturb',
  'setGestureControl',
  'setFindTelephoneControl',
  'manageMusicOption',
  'setHeartRateAutomaticCheck',
  'setHeartRateMax',
  'setStressAutomaticCheck',
  'setAutomaticSpo2Monitoring',
  'setAutomaticRespiratoryRateCheck',
  'setWalkReminder',
  'setSedentaryMode',
  'setWaterReminderV2',
  'setHandWashingReminder',
  'setMenstrual',
  'setAutomaticActivity',
  'setAlarm',
  'setDeviceShortcuts',
  'setSportPlate',
  'manageNotifications',
  'syncRunningPlanWithDevice',
  'setVoiceAssistant',
  'setWatchFaceByName',
] as const satisfies (keyof NativeWatchModule)[];

/** The commands that nobody waits for. */
const COMMANDS = [
  'screenBrightness',
  'setWatchDial',
  'syncWeather',
  'syncContactsOnWatch',
] as const satisfies (keyof NativeWatchModule)[];

type Setter = (typeof SETTERS)[number];
type Command = (typeof COMMANDS)[number];
type Method = Setter | Command | 'setSportParameter';
/**
 * Each entry is the whole argument list of the last call, which is why the readers below take
 * `[0]` for the first argument.
 */
export type Settings = { [Name in Method]?: Parameters<NativeWatchModule[Name]> };

/**
 * The arguments are held from the call on, but memory is written when `answer` or `carriedOut`
 * passes the watch in.
 */
const keeping =
  (name: Method, value: unknown[]) =>
  ({ memory }: PairedWatch) => {
    // Replaces the earlier arguments outright; nothing is merged.
    Object.assign(memory.settings, { [name]: value });
    remember();
  };

const setter =
  (name: Setter) =>
  (...value: unknown[]) =>
    carriedOut(keeping(name, value));
const command =
  (name: Command) =>
  (...value: unknown[]) =>
    answer(keeping(name, value));
/**
 * `Object.fromEntries` loses which name has which method, so the cast restores the types without
 * checking them.
 */
const methods = <Name extends Method>(names: readonly Name[], method: (name: Name) => unknown) =>
  Object.fromEntries(names.map((name) => [name, method(name)])) as Pick<NativeWatchModule, Name>;

const FACTORY_GOALS: WatchGoals = {
  steps: 5000,
  calories: 500,
  distance: 3000,
  exerciseTimeInMinutes: 30,
  movementTimeInHours: 12,
};

const FACTORY_ALARMS: WatchAlarm[] = [
  {
    enable: false,
    position: '1',
    hour: 6,
    minute: 30,
    repeat: '1111100',
    type: 42,
    alarmName: '',
    snoozeDuration: 10,
    snoozeRepeat: 3,
  },
];

const goalsOn = ({ memory }: PairedWatch) => memory.settings.setGoalsV2?.[0] ?? FACTORY_GOALS;
/**
 * The factory list stands in only while no alarms were set: an empty list from the app is kept,
 * and means no alarms.
 */
const alarmsOn = ({ memory }: PairedWatch) => memory.settings.setAlarm?.[0] ?? FACTORY_ALARMS;

/** What its wearer changes on the watch itself: it tells nobody, and waits to be asked. */
export function setByWearer({ goals, alarms }: { goals?: Partial<WatchGoals>; alarms?: WatchAlarm[] }) {
  const watch = pairedWatch();
  if (!watch) return;
  // Goals merge field by field: with steps of 8000 alone on a new watch, the calories stay at 500.
  if (goals) watch.memory.settings.setGoalsV2 = [{ ...goalsOn(watch), ...goals }];
  // Alarms are added to those present and don't replace them: one new alarm on a new watch makes
  // two, the factory one first.
  if (alarms) watch.memory.settings.setAlarm = [[...alarmsOn(watch), ...alarms]];
  remember();
}

export const settings = {
  ...methods(SETTERS, setter),
  ...methods(COMMANDS, command),

  // A copy, so that a caller who changes the list leaves the model's own alone; an unknown model
  // gives an empty list.
  getNotificationListByModel: async (model) => [
    ...(watches.find((watch) => watch.model === model)?.apps ?? []),
  ],
  getDeviceGoals: () => carriedOut(goalsOn),
  // The alarms travel in an event, unlike the goals, which are the result of the call.
  getAlarmV3: () => answer((watch) => emit('history-reminders', { lembretes: alarmsOn(watch) })),
  // Not among the `SETTERS`, because a call names some activities and must leave the choices for
  // the others in place.
  setSportParameter: ({ platesParameters }) =>
    carriedOut(({ memory }) => {
      const isChanged = (activity: number) => platesParameters.some(({ type }) => type === activity);
      const others = memory.settings.setSportParameter?.[0].platesParameters ?? [];
      // Activities in the call replace their old entries and move to the end: with 1 and 2 stored,
      // a call for 2 and 3 leaves 1, the new 2, and 3.
      memory.settings.setSportParameter = [
        { platesParameters: [...others.filter(({ type }) => !isChanged(type)), ...platesParameters] },
      ];
    }),
  getSportParameters: (activity) =>
    answer(({ memory }) => {
      const chosen = memory.settings.setSportParameter?.[0].platesParameters;
      // Without a choice it shows them all, and names none.
      const parameters = chosen?.find(({ type }) => type === activity)?.props ?? [];
      emit('sport-parameters', { sportType: activity, parameters });
    }),

  getCurrentRunningPlan: () =>
    carriedOut(({ memory }) => ({
      plannedStartDate: memory.settings.syncRunningPlanWithDevice?.[0].plannedStartDate ?? null,
    })),
  finishRunningPlanByDate: () =>
    carriedOut(({ memory }) => {
      // With the entry gone, `getCurrentRunningPlan` answers null for the start date again.
      delete memory.settings.syncRunningPlanWithDevice;
    }),
} satisfies Partial<NativeWatchModule>;
