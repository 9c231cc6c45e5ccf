/*
 * Tells which setters a sync runs for a model, and in which order. Three shared lists build on
 * each other by spreading, and each model adds its own setters behind them, so a setter put into a
 * shared list reaches all the models built on it and moves what comes after. The sync's tests
 * compare the commands in their exact order, and a change of order shows there. A second, shorter
 * list names what is sent even when the full list isn't due.
 */
import { DEVICE_MODEL, type DeviceModel } from '@/core/constants/deviceModels';
import type { SettingsCallback } from './useSettingsCallbacks';

/**
 * Nine setters, of which five show as commands to the watch in the sync's tests: notifications,
 * heart rate, time format, sedentary alert and goals. The other four still count as steps of the
 * progress: SELA_GPS has 9 + 2 = 11.
 */
const OF_EVERY_MODEL: SettingsCallback[] = [
  'setNotificationsFromUserSettings',
  'setHeartRateAutomaticCheckFromUserSettings',
  'setTimeFormatFromUserSettings',
  'setSedentarismAlertFromUserSettings',
  'setGoalsFromUserSettings',
  'setFavoriteDisplayFromUserSettings',
  'setHighlightCardOrderFromUserSettings',
  'setConfigurationCardOrderFromUserSettings',
  'setQuickActivityFromUserSettings',
];

/**
 * SELA_GPS and KOVA_VESK_PIRO don't build on this one. The latter adds the units by itself, and so
 * goes without the watch's sports.
 */
const OF_MOST_MODELS: SettingsCallback[] = [
  ...OF_EVERY_MODEL,
  'setUnitsFromUserSettings',
  'setWatchSportFromUserSettings',
];

/**
 * 11 + 12 = 23 setters. KOVA_VESK uses this very array, while KOVA_VESK_GPS spreads it into a copy
 * with two more: changing it in place at run time would reach the first but not the second. It
 * holds the automatic "Não perturbe" and must not get the other one as well, since both end in the
 * same command, setNotDisturb.
 */
const OF_KOVA_VESK: SettingsCallback[] = [
  ...OF_MOST_MODELS,
  'setMenstrualCycleFromUserSettings',
  'setMusicControlFromUserSettings',
  'setFindPhoneFromUserSettings',
  'setMovementReminderFromUserSettings',
  'setSmartWorkoutFromUserSettings',
  'setAutomaticStressMonitoringFromUserSettings',
  'setWaterReminderFromUserSettings',
  'setAutomaticNotDisturbFromUserSettings',
  'setAutomaticSpo2MonitoringFromUserSettings',
  'setHandWashingReminderFromUserSettings',
  'setDeviceHighlightsFromUserSettings',
  'setMaxActivityHeartRateFromUserSettings',
];

/**
 * The settings that each model has, in the order in which it gets them. A watch has one "Não perturbe", which has hours
 * of its own or lasts all day: it gets only the one that it has, or the other would overwrite that.
 */
export const SETTINGS_OF_MODELS: Record<DeviceModel, SettingsCallback[]> = {
  [DEVICE_MODEL.SELA_GPS]: [...OF_EVERY_MODEL, 'saveReminderFromUserSettings', 'setGestureFromUserSettings'],
  [DEVICE_MODEL.SELA_SPORT]: [
    ...OF_MOST_MODELS,
    'setNotDisturbFromUserSettings',
    'saveReminderFromUserSettings',
    'setGestureFromUserSettings',
  ],
  [DEVICE_MODEL.KOVA]: [
    ...OF_MOST_MODELS,
    'setNotDisturbFromUserSettings',
    'saveReminderFromUserSettings',
    'setMenstrualCycleFromUserSettings',
    'setMusicControlFromUserSettings',
    'setFindPhoneFromUserSettings',
    'setGestureFromUserSettings',
  ],
  [DEVICE_MODEL.KOVA_VESK]: OF_KOVA_VESK,
  [DEVICE_MODEL.KOVA_VESK_GPS]: [
    ...OF_KOVA_VESK,
    'setRespiratoryRateMonitoringControlFromUserSettings',
    'sendAllContacts2Device',
  ],
  [DEVICE_MODEL.KOVA_VESK_PIRO]: [
    ...OF_EVERY_MODEL,
    'setUnitsFromUserSettings',
    'setMenstrualCycleFromUserSettings',
    'setMusicControlFromUserSettings',
    'setMovementReminderFromUserSettings',
    'setFindPhoneFromUserSettings',
    'setAutomaticSpo2MonitoringFromUserSettings',
    'setAutomaticStressMonitoringFromUserSettings',
  ],
  [DEVICE_MODEL.KOVA_GPS]: [
    ...OF_MOST_MODELS,
    'setNotDisturbFromUserSettings',
    'saveReminderFromUserSettings',
    'setMenstrualCycleFromUserSettings',
    'setMusicControlFromUserSettings',
    'setFindPhoneFromUserSettings',
    'setMovementReminderFromUserSettings',
    'setSmartWorkoutFromUserSettings',
    'setGestureFromUserSettings',
  ],
  [DEVICE_MODEL.TARN]: [
    ...OF_MOST_MODELS,
    'saveReminderFromUserSettings',
    'setMovementReminderFromUserSettings',
    'setMusicControlFromUserSettings',
    'setScreenTimeFromUserSettings',
    'setAutomaticNotDisturbFromUserSettings',
    'setWaterReminderFromUserSettings',
    'setAutomaticSpo2MonitoringFromUserSettings',
    'setGestureFromUserSettings',
  ],
};

/** What a partial push sends too. The others only reach the app's stores then. */
export const ALWAYS_SENT: SettingsCallback[] = [
  'setHeartRateAutomaticCheckFromUserSettings',
  'setAutomaticStressMonitoringFromUserSettings',
  'setAutomaticSpo2MonitoringFromUserSettings',
  'setGoalsFromUserSettings',
  'setMusicControlFromUserSettings',
  'setFindPhoneFromUserSettings',
];
