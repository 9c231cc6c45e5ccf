/*
 * Guards the lists by which a sync hands settings to a watch. Each setter is paired with a
 * predicate that tells whether the app offers its setting for a model, mostly by the feature check
 * of a card. For each setter the test collects the models that offer it but whose list lacks it,
 * and expects none. It looks one way: a list may name a setter that no card offers.
 */
import { checkFeatureByDevice, DEVICE, hasTrait } from '@/core/capabilities';
import { DEVICE_MODEL, type DeviceModel } from '@/core/constants/deviceModels';
import { getIncludedHighlights, HIGHLIGHTS } from '@/core/constants/homeCards';
import { SETTINGS_OF_MODELS } from './settingsOfModels';
import type { SettingsCallback } from './useSettingsCallbacks';

/**
 * Takes the card first and the model later, so that the table below can hold one predicate per
 * setter.
 */
const ofCard =
  ({ LABEL }: { LABEL: string }) =>
  (model: DeviceModel) =>
    checkFeatureByDevice(model, LABEL);

const everyModel = () => true;

/**
 * Typed as a full record: a new SettingsCallback doesn't compile until it is told here who offers
 * it.
 */
const OFFERED_BY: Record<SettingsCallback, (model: DeviceModel) => boolean> = {
  setNotificationsFromUserSettings: ofCard(DEVICE.NOTIFICATION),
  setGestureFromUserSettings: ofCard(DEVICE.GESTURE),
  setMusicControlFromUserSettings: ofCard(DEVICE.MUSIC),
  setFindPhoneFromUserSettings: ofCard(DEVICE.FIND_PHONE),
  setNotDisturbFromUserSettings: ofCard(DEVICE.NOT_DISTURB),
  setAutomaticNotDisturbFromUserSettings: ofCard(DEVICE.AUTOMATIC_NOT_DISTURB),
  setTimeFormatFromUserSettings: ofCard(DEVICE.TIME_FORMAT),
  setUnitsFromUserSettings: ofCard(DEVICE.DISTANCE_UNIT),
  setScreenTimeFromUserSettings: ofCard(DEVICE.SCREEN_TIME),
  setAutomaticBrightnessFromUserSettings: ofCard(DEVICE.AUTOMATIC_BRIGHTNESS),
  setDeviceHighlightsFromUserSettings: ofCard(DEVICE.DEVICE_HIGHLIGHTS),
  setSedentarismAlertFromUserSettings: ofCard(DEVICE.SEDENTARISM),
  setMovementReminderFromUserSettings: ofCard(DEVICE.MOVEMENT_REMINDER),
  setWaterReminderFromUserSettings: ofCard(DEVICE.WATER_REMINDER),
  setHandWashingReminderFromUserSettings: ofCard(DEVICE.HAND_WASHING_REMINDER),
  // Models that keep their alarms themselves show the card too, but their lists do without this
  // setter, as with KOVA_VESK.
  saveReminderFromUserSettings: (model) => ofCard(DEVICE.REMINDER)(model) && !hasTrait(model, 'keepsAlarms'),
  setMenstrualCycleFromUserSettings: ofCard(DEVICE.MENSTRUAL_CYCLE),
  setHeartRateAutomaticCheckFromUserSettings: ofCard(DEVICE.AUTOMATIC_HR),
  setAutomaticStressMonitoringFromUserSettings: ofCard(DEVICE.AUTOMATIC_STRESS),
  setSmartWorkoutFromUserSettings: ofCard(DEVICE.SMART_WORKOUT),
  setWatchSportFromUserSettings: ofCard(DEVICE.ACTIVITIES_ON_WATCH),
  setMaxActivityHeartRateFromUserSettings: ofCard(DEVICE.MAX_HEART_RATE),
  // Their histories lead to them.
  setAutomaticSpo2MonitoringFromUserSettings: (model) =>
    getIncludedHighlights(model).includes(HIGHLIGHTS.SPO2),
  setRespiratoryRateMonitoringControlFromUserSettings: ofCard(DEVICE.SLEEP_RESPIRATION_RATE),
  // No settings of the watch.
  setGoalsFromUserSettings: everyModel,
  setQuickActivityFromUserSettings: everyModel,
  setFavoriteDisplayFromUserSettings: everyModel,
  setHighlightCardOrderFromUserSettings: everyModel,
  setConfigurationCardOrderFromUserSettings: everyModel,
  sendAllContacts2Device: ofCard(DEVICE.BT_CALL),
};

// A change that the watch has missed is made up for only by what its list names.
it.each(Object.entries(OFFERED_BY))('%s is in the list of each model that offers it', (name, isOfferedBy) => {
  // DEVICE_MODEL also has a null member, for which there is no list to look in.
  const models = Object.values(DEVICE_MODEL).filter((model) => model !== null);
  const lacking = models.filter(
    (model) => isOfferedBy(model) && !SETTINGS_OF_MODELS[model].includes(name as SettingsCallback),
  );
  // Compared with an empty list instead of a count, so that a failure names the models.
  expect(lacking).toEqual([]);
});
