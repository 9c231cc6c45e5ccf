// Every setting of the watch, with one change of it and what that leaves in store, document and watch.

import {
  useAutomaticBrightnessContext,
  useAutomaticNotDisturbContext,
  useAutomaticSpo2MonitoringContext,
  useAutomaticStressMonitoringContext,
  useDeviceHighlightsContext,
  useDistanceUnitContext,
  useFindTelephoneContext,
  useGestureContext,
  useHandWashingReminderContext,
  useHeartRateMonitoringContext,
  useMenstrualCycleContext,
  useMovementReminderContext,
  useMusicContext,
  useNotDisturbContext,
  useNotificationContext,
  useReminderContext,
  useScreenTimeContext,
  useSedentarismContext,
  useSleepRespiratoryRateContext,
  useSmartWorkoutContext,
  useTimeFormatContext,
  useWatchDisplayContext,
  useWaterReminderContext,
} from '@/container';
import type { UserSettings } from '@/core/backend/WatchSettings';
import { VESK_DEFAULT_ACTIVITY_TYPES } from '@/core/constants/defaultPlates';
import type { DeviceModel } from '@/core/constants/deviceModels';
import { repeatDays } from '@/core/constants/repeatDays';
import { AvailableIntervalsEnum } from '@/core/constants/sedentarism';
import { INITIAL_STATE as NO_CYCLE } from '@/stores/watchSettings/menstrualCycle';
import type { SettingStore } from '@/stores/watchSettings/settingStores';

export interface Outcome {
  shown: unknown;
  saved?: UserSettings;
  sent?: Simulator['watch']['settings'];
}

interface SettingCase {
  /** One that has the setting. */
  model: DeviceModel;
  useSetting(): {
    shown: unknown;
    change(): Promise<unknown>;
    apply(settings: UserSettings, sendToWatch: boolean): Promise<unknown>;
    reset?(): void;
  };
  initial: unknown;
  changed: Required<Outcome>;
  /** After a document without its key was applied. */
  missing: Outcome;
  /** Where that isn't `initial`. */
  afterReset?: unknown;
  /** The watch is told also when that wasn't asked for. */
  isAlwaysSent?: boolean;
}

const everyDay = repeatDays(() => true);
const workDays = repeatDays((day) => day >= 1 && day <= 5);
const allDay = { startHour: '00:00', endHour: '23:59' };
const office = { startHour: '09:00', endHour: '17:30' };
const night = { startHour: '22:00', endHour: '08:00' };

const usualStress = {
  enabled: true,
  excessiveStressEnabled: false,
  startHour: '08:00',
  endHour: '22:00',
  interval: 30,
  repeat: everyDay,
  notifyFlag: 3,
};
const stress = {
  ...office,
  enabled: true,
  excessiveStressEnabled: true,
  interval: 90,
  repeat: workDays,
  notifyFlag: 1,
};

const usualSpo2 = { automaticSpo2Enabled: true, spo2AlertEnabled: true, spo2Value: 75 };
const spo2 = { automaticSpo2Enabled: true, spo2AlertEnabled: false, spo2Value: 85 };

const neverSedentary = { interval: 'never', repeat: repeatDays(() => false) };
const sedentary = { interval: AvailableIntervalsEnum.A_HALF_HOUR, repeat: workDays };

const usualWalks = { onOff: true, stepPerHour: 572, startHour: '08:00', endHour: '22:00', repeat: everyDay };
const usualMovement = { ...usualWalks, goalTime: 12, notifyFlag: 1, interval: '60', movementTimeGoal: 12 };
const walks = { ...office, onOff: false, stepPerHour: 625, repeat: workDays };
const movement = {
  ...walks,
  goalTime: 12,
  notifyFlag: 2,
  interval: AvailableIntervalsEnum.HOUR,
  movementTimeGoal: 8,
};

const neverSilent = { ...night, onOff: false, repeat: everyDay };
const silentFromNine = { startHour: '21:00', endHour: '08:00', repeat: everyDay };

const usualWater = {
  enabled: true,
  startHour: '08:00',
  endHour: '20:00',
  interval: 60,
  reminderCount: 0,
  repeat: everyDay,
};
const water = { ...usualWater, interval: 45, repeat: workDays };

const noHandWashing = { enabled: false, interval: 30, repeat: everyDay };
const handWashing = { ...noHandWashing, ...office, enabled: true };

const alarm = {
  position: '1',
  hour: 6,
  minute: 45,
  repeat: '1111100',
  type: 0,
  alarmName: '',
  snoozeDuration: 10,
  snoozeRepeat: 3,
};
const alarms = [{ ...alarm, enable: 1 }];

const cycle = { ...NO_CYCLE, enabled: true, menstrualCycleLength: 30, lastMenstrualPeriodMonth: 1 };

const tile = (label: string, tileId: number, isEnabled = true) => ({ label, tileId, isEnabled });
const [activities, heartRate, lastExercise] = [
  tile('Atividades', 17),
  tile('Batimentos', 2),
  tile('Último treino', 16),
];
const [stressTile, weather, music] = [tile('Estresse', 13), tile('Clima', 10), tile('Música', 6)];
const noSleep = tile('Sono', 3, false);
const tiles = [noSleep, heartRate, activities, lastExercise, stressTile, weather, music];

const plates = { plates: [9, 2], paired_model: 'Kova Vesk' };

const usualWorkout = {
  walk: true,
  run: true,
  bicycle: true,
  elliptical: true,
  rowing: true,
  pause: false,
  end: false,
};

const smartWorkoutCase = (
  change: (actions: ReturnType<typeof useSmartWorkoutContext>['actions']) => Promise<unknown>,
  workout: typeof usualWorkout,
): SettingCase => ({
  model: 'Kova Vesk GPS',
  useSetting() {
    const { data, actions } = useSmartWorkoutContext();
    return {
      shown: data.smartWorkout,
      change: () => change(actions),
      apply: actions.setSmartWorkoutFromUserSettings,
      reset: actions.resetSmartWorkout,
    };
  },
  initial: usualWorkout,
  changed: { shown: workout, saved: { smart_workout: workout }, sent: { setAutomaticActivity: [workout] } },
  missing: { shown: usualWorkout, sent: { setAutomaticActivity: [usualWorkout] } },
});

const switches = { CALLS: true, SMS: false };

/** Some stores hold two settings. */
export type Setting = SettingStore | 'highest heart rate' | 'automatic pause and end';

/** For a user of unknown age and gender, whose phone has a 24-hour clock. */
export const SETTING_CASES: Record<Setting, SettingCase> = {
  gesture: {
    model: 'Orvalen Kova',
    useSetting() {
      const { data, actions } = useGestureContext();
      return {
        shown: data.gestureEnabled,
        change: () => actions.setGestureControl(false),
        apply: actions.setGestureFromUserSettings,
        reset: actions.resetGesture,
      };
    },
    initial: true,
    changed: { shown: false, saved: { gesture_action: false }, sent: { setGestureControl: [false] } },
    missing: { shown: true, sent: { setGestureControl: [true] } },
  },
  findTelephone: {
    model: 'Orvalen Kova',
    useSetting() {
      const { data, actions } = useFindTelephoneContext();
      return {
        shown: data.findTelephoneEnabled,
        change: () => actions.setFindTelephoneControl(true),
        apply: actions.setFindPhoneFromUserSettings,
      };
    },
    initial: false,
    changed: { shown: true, saved: { find_phone: true }, sent: { setFindTelephoneControl: [true] } },
    missing: { shown: true, sent: { setFindTelephoneControl: [true] } },
  },
  music: {
    model: 'Orvalen Kova',
    useSetting() {
      const { data, actions } = useMusicContext();
      return {
        shown: data.musicEnabled,
        change: () => actions.setMusicControl(false),
        apply: actions.setMusicControlFromUserSettings,
      };
    },
    initial: true,
    changed: {
      shown: false,
      saved: { music_control: false },
      sent: { manageMusicOption: [{ enable: false }] },
    },
    missing: { shown: true, sent: { manageMusicOption: [{ enable: true }] } },
  },
  notDisturb: {
    model: 'selaSport',
    useSetting() {
      const { data, actions } = useNotDisturbContext();
      return {
        shown: data.enabled,
        change: () => actions.setNotDisturb({ ...allDay, enabled: true }),
        apply: actions.setNotDisturbFromUserSettings,
        reset: actions.resetNotDisturb,
      };
    },
    initial: false,
    changed: {
      shown: true,
      saved: { do_not_disturb: true },
      sent: { setNotDisturb: [{ ...allDay, enabled: true }] },
    },
    missing: { shown: false, sent: { setNotDisturb: [{ ...allDay, enabled: false }] } },
  },
  distanceUnit: {
    model: 'Vesk',
    useSetting() {
      const { data, actions } = useDistanceUnitContext();
      return {
        shown: data.unit,
        change: () => actions.setDistanceUnit('miles'),
        apply: actions.setUnitsFromUserSettings,
        reset: actions.resetDistanceUnit,
      };
    },
    initial: 'km',
    changed: {
      shown: 'miles',
      saved: { distance_unit: 'miles' },
      sent: { setDistanceUnit: [{ distance_unit: 'miles' }] },
    },
    missing: {
      shown: 'km',
      saved: { distance_unit: 'km' },
      sent: { setDistanceUnit: [{ distance_unit: 'km' }] },
    },
  },
  screenTime: {
    model: 'Orvalen Tarn',
    useSetting() {
      const { data, actions } = useScreenTimeContext();
      return {
        shown: data.time,
        change: () => actions.setScreenTime(20),
        apply: actions.setScreenTimeFromUserSettings,
        reset: actions.resetScreenTime,
      };
    },
    initial: 5,
    changed: { shown: 20, saved: { screen_time: 20 }, sent: { setScreenTime: [20] } },
    missing: { shown: 5, saved: { screen_time: 5 }, sent: { setScreenTime: [5] } },
  },
  timeformat: {
    model: 'selaGPS',
    useSetting() {
      const { data, actions } = useTimeFormatContext();
      return {
        shown: [data.selected, data.is12Format],
        change: () => actions.setTimeFormat(12),
        apply: actions.setTimeFormatFromUserSettings,
        reset: actions.resetTimeFormat,
      };
    },
    initial: ['celular', false],
    changed: { shown: [12, true], saved: { is_am_pm: 12 }, sent: { set12HourFormat: [true] } },
    missing: { shown: ['celular', false], sent: { set12HourFormat: [false] } },
  },
  heartRateMonitoring: {
    model: 'Orvalen Tarn',
    useSetting() {
      const { data, actions } = useHeartRateMonitoringContext();
      return {
        shown: [
          data.monitoringEnabled,
          data.monitoringStartHour,
          data.monitoringEndHour,
          data.monitoringInterval,
        ],
        change: () => actions.setHeartRateAutomaticCheck(false, '09:00', '17:30', 10),
        apply: actions.setHeartRateAutomaticCheckFromUserSettings,
        reset: actions.resetMonitoring,
      };
    },
    initial: [true, '00:00', '00:00', 0],
    changed: {
      shown: [false, '09:00', '17:30', 10],
      saved: { heart_beat: { ...office, enabled: false, interval: 10 } },
      sent: { setHeartRateAutomaticCheck: [false, '09:00', '17:30', 10] },
    },
    missing: {
      shown: [true, '00:00', '23:59', 5],
      sent: { setHeartRateAutomaticCheck: [true, '00:00', '23:59', 5] },
    },
    afterReset: [false, '00:00', '00:00', 0],
  },
  'highest heart rate': {
    model: 'Kova Vesk',
    useSetting() {
      const { data, actions } = useHeartRateMonitoringContext();
      return {
        shown: data.maxActivityHeartRateEnabled,
        change: () => actions.setMaxActivityHeartRate(true),
        apply: actions.setMaxActivityHeartRateFromUserSettings,
        reset: actions.resetMonitoring,
      };
    },
    initial: false,
    changed: {
      shown: true,
      saved: { maximum_heart_rate: { enabled: true, frequency: 190 } },
      sent: { setHeartRateMax: [{ enable: true, max: 190 }] },
    },
    missing: { shown: true, sent: { setHeartRateMax: [{ enable: true, max: 190 }] } },
  },
  automaticStressMonitoring: {
    model: 'Kova Vesk',
    useSetting() {
      const { data, actions } = useAutomaticStressMonitoringContext();
      return {
        shown: data.automaticStressMonitoring,
        change: () => actions.setAutomaticStressMonitoring(stress),
        apply: actions.setAutomaticStressMonitoringFromUserSettings,
        reset: actions.resetAutomaticNotDisturbState,
      };
    },
    initial: usualStress,
    changed: {
      shown: stress,
      saved: { stress_monitoring: stress },
      sent: { setStressAutomaticCheck: [stress] },
    },
    missing: { shown: usualStress, sent: { setStressAutomaticCheck: [usualStress] } },
  },
  automaticSpo2Monitoring: {
    model: 'Kova Vesk',
    useSetting() {
      const { data, actions } = useAutomaticSpo2MonitoringContext();
      return {
        shown: data.automaticSpo2Monitoring,
        change: () => actions.setAutomaticSpo2Monitoring(true, false, 85),
        apply: actions.setAutomaticSpo2MonitoringFromUserSettings,
        reset: actions.resetAutomaticSpo2Monitoring,
      };
    },
    initial: usualSpo2,
    changed: {
      shown: spo2,
      saved: { automatic_oxygenation: spo2 },
      sent: { setAutomaticSpo2Monitoring: [spo2] },
    },
    missing: { shown: usualSpo2, sent: { setAutomaticSpo2Monitoring: [usualSpo2] } },
  },
  sleepRespiratoryRate: {
    model: 'Kova Vesk GPS',
    useSetting() {
      const { data, actions } = useSleepRespiratoryRateContext();
      return {
        shown: data.respiratoryRateMonitoring,
        change: () => actions.setRespiratoryRateMonitoringControl({ enabled: false }),
        apply: actions.setRespiratoryRateMonitoringControlFromUserSettings,
        reset: actions.resetStore,
      };
    },
    initial: { enabled: true },
    changed: {
      shown: { enabled: false },
      saved: { sleep_respiratory_rate: { enabled: false } },
      sent: { setAutomaticRespiratoryRateCheck: [{ enabled: false }] },
    },
    missing: { shown: { enabled: true }, sent: { setAutomaticRespiratoryRateCheck: [{ enabled: true }] } },
  },
  sedentarism: {
    model: 'selaGPS',
    useSetting() {
      const { data, actions } = useSedentarismContext();
      return {
        shown: data.sedentarism,
        change: () => actions.setSedentarismAlert(sedentary),
        apply: actions.setSedentarismAlertFromUserSettings,
        reset: actions.resetSedentarism,
      };
    },
    initial: neverSedentary,
    changed: {
      shown: sedentary,
      saved: { sedentarism_alert: { selectedItem: sedentary.interval, selectedDays: workDays } },
      sent: { setSedentaryMode: ['90', '0111110'] },
    },
    missing: { shown: neverSedentary },
  },
  movementReminder: {
    model: 'Orvalen Kova GPS',
    useSetting() {
      const { data, actions } = useMovementReminderContext();
      return {
        shown: data.movementReminder,
        change: () => actions.setMovementReminder(movement),
        apply: actions.setMovementReminderFromUserSettings,
        reset: actions.resetMovementReminder,
      };
    },
    initial: usualMovement,
    changed: {
      shown: movement,
      saved: { movement_reminder: movement },
      sent: { setWalkReminder: [{ ...walks, movementHourTimeGoal: 8, notifyType: 2 }] },
    },
    missing: {
      shown: usualMovement,
      sent: { setWalkReminder: [{ ...usualWalks, movementHourTimeGoal: 12, notifyType: 1 }] },
    },
  },
  automaticNotDisturb: {
    model: 'Orvalen Tarn',
    useSetting() {
      const { data, actions } = useAutomaticNotDisturbContext();
      return {
        shown: data.automaticNotDisturb,
        change: () => actions.setAutomaticNotDisturb({ onOff: true, startHour: '21:00' }),
        apply: actions.setAutomaticNotDisturbFromUserSettings,
        reset: actions.resetAutomaticNotDisturbState,
      };
    },
    initial: neverSilent,
    changed: {
      shown: { ...silentFromNine, onOff: true },
      saved: { automatic_not_disturb: { ...silentFromNine, onOff: true } },
      sent: { setNotDisturb: [{ ...silentFromNine, enabled: true }] },
    },
    missing: {
      shown: neverSilent,
      sent: { setNotDisturb: [{ ...night, enabled: false, repeat: everyDay }] },
    },
  },
  screenBrightness: {
    model: 'Kova Vesk',
    useSetting() {
      const { data, actions } = useAutomaticBrightnessContext();
      return {
        shown: data.automaticBrightness,
        change: () => actions.setAutomaticBrightness({ ...office, enabled: true }),
        apply: actions.setAutomaticBrightnessFromUserSettings,
        reset: actions.resetStore,
      };
    },
    initial: { ...night, enabled: false },
    changed: {
      shown: { ...office, enabled: true },
      saved: { automatic_screen_brightness: { ...office, enabled: true } },
      sent: { setAutomaticScreenBrightness: [{ ...office, enabled: true }] },
    },
    missing: { shown: { ...night, enabled: false } },
    isAlwaysSent: true,
  },
  waterReminder: {
    model: 'Orvalen Tarn',
    useSetting() {
      const { data, actions } = useWaterReminderContext();
      return {
        shown: data.waterReminderSettings,
        change: () => actions.setWaterReminder({ interval: 45, repeat: workDays }),
        apply: actions.setWaterReminderFromUserSettings,
        reset: actions.resetStore,
      };
    },
    initial: null,
    changed: { shown: water, saved: { water_reminder: water }, sent: { setWaterReminderV2: [water] } },
    missing: { shown: usualWater, sent: { setWaterReminderV2: [usualWater] } },
  },
  handWashingReminder: {
    model: 'Kova Vesk',
    useSetting() {
      const { data, actions } = useHandWashingReminderContext();
      return {
        shown: data.handWashingReminderSettings,
        change: () => actions.setHandWashingReminder({ ...office, enabled: true }),
        apply: actions.setHandWashingReminderFromUserSettings,
        reset: actions.resetStore,
      };
    },
    initial: null,
    changed: {
      shown: handWashing,
      saved: { hand_washing_reminder: handWashing },
      sent: { setHandWashingReminder: [handWashing] },
    },
    missing: { shown: noHandWashing, sent: { setHandWashingReminder: [noHandWashing] } },
  },
  reminder: {
    model: 'Orvalen Kova',
    useSetting() {
      const { data, actions } = useReminderContext();
      return {
        shown: data.reminder,
        change: () => actions.saveReminder(alarms),
        apply: actions.saveReminderFromUserSettings,
        reset: actions.resetReminder,
      };
    },
    initial: [],
    changed: {
      shown: alarms,
      saved: { reminders: alarms },
      sent: { setAlarm: [[{ ...alarm, enable: true }]] },
    },
    missing: { shown: [] },
  },
  menstrualCycle: {
    model: 'Orvalen Kova',
    useSetting() {
      const { data, actions } = useMenstrualCycleContext();
      return {
        shown: data.menstrualCycle,
        change: () => actions.saveMenstrualCycle(cycle),
        apply: actions.setMenstrualCycleFromUserSettings,
        reset: actions.resetMenstrualCycle,
      };
    },
    initial: NO_CYCLE,
    changed: {
      shown: cycle,
      saved: { menstrual_cycle: cycle },
      sent: { setMenstrual: [{ ...cycle, lastMenstrualPeriodMonth: 0 }] },
    },
    missing: {
      shown: NO_CYCLE,
      sent: {
        setMenstrual: [{ ...NO_CYCLE, lastMenstrualPeriodMonth: NO_CYCLE.lastMenstrualPeriodMonth - 1 }],
      },
    },
  },
  deviceHighlights: {
    model: 'Kova Vesk',
    useSetting() {
      const { data, actions } = useDeviceHighlightsContext();
      return {
        shown: data.deviceTileHighlightList,
        change: () => actions.setHighlightList([noSleep, tile('Passos', 1), heartRate]),
        apply: actions.setDeviceHighlightsFromUserSettings,
        reset: actions.resetStore,
      };
    },
    initial: null,
    changed: {
      shown: tiles,
      saved: { smartwatch_shortcuts: tiles },
      sent: { setDeviceShortcuts: [[2, 17, 16, 13, 10, 6]] },
    },
    missing: {
      shown: [activities, heartRate, lastExercise, stressTile, tile('Sono', 3), weather, music],
      sent: { setDeviceShortcuts: [[17, 2, 16, 13, 3, 10, 6]] },
    },
  },
  watchDisplay: {
    model: 'Kova Vesk',
    useSetting() {
      const { data, actions } = useWatchDisplayContext();
      return {
        shown: data.watchExerciceList,
        change: () => actions.setWatchSport(plates),
        apply: actions.setWatchSportFromUserSettings,
        reset: actions.resetWatchDisplay,
      };
    },
    initial: [],
    changed: { shown: [9, 2], saved: { exercise_change: plates }, sent: { setSportPlate: [plates] } },
    missing: {
      shown: VESK_DEFAULT_ACTIVITY_TYPES,
      sent: { setSportPlate: [{ ...plates, plates: [...VESK_DEFAULT_ACTIVITY_TYPES] }] },
    },
  },
  smartWorkout: smartWorkoutCase((actions) => actions.setSmartWorkout(false, true, true, false), {
    ...usualWorkout,
    run: false,
    rowing: false,
  }),
  'automatic pause and end': smartWorkoutCase(
    (actions) => actions.setAutomaticPauseAndEndActivity(true, false),
    { ...usualWorkout, pause: true },
  ),
  notification: {
    model: 'Orvalen Kova',
    useSetting() {
      const { data, actions } = useNotificationContext();
      return {
        shown: data.notification,
        change: () => actions.changeNotificationStatus(switches),
        apply: actions.setNotificationsFromUserSettings,
        reset: actions.resetNotification,
      };
    },
    initial: {},
    changed: {
      shown: switches,
      saved: { watch_notifications: switches },
      sent: {
        manageNotifications: [{ ...switches, ALL_APPS: false, ALARM: false, CALENDAR: false }, false],
      },
    },
    missing: { shown: {}, sent: { manageNotifications: [{}, false] } },
  },
};
