/*
 * Puts the native watch module behind one object for the app. Most of its methods are generated
 * from lists of names, and the list a name stands in decides what the caller gets back: nothing, a
 * bare completion, the answer within a time limit, or the answer without one. The methods written
 * out at the end are those that rename, fill in or reshape arguments, or that leave the native
 * side alone on iOS. Codes and event names are handed through beside them.
 */
import { system } from 'ui-kit/base';
import { activityTypes, deletedCategory, deviceConnectStates, swimmingStrokeStyleTypes } from './codes';
import { nativeEvents } from './nativeEvents';
import { type NativeWatchModule, nativeWatchModule } from './nativeWatchModule';
import type { DeletionRecord, WatchNotificationSwitches, WatchSpo2Monitoring } from './records';

type Method = keyof NativeWatchModule;
/**
 * Seen this way, any method can be called by its name; the casts in the helpers below give callers
 * the real signatures back. The method is looked up at each call, so a spy installed after import
 * is still used.
 */
const native: Record<Method, (...args: never[]) => unknown> = nativeWatchModule;

/**
 * Milliseconds, so 20 seconds.
 */
const PATIENCE = 20000;

/** A silent watch, or a module that isn't there, would let a screen wait for ever. */
async function inTime<Answer>(answer: Answer | Promise<Answer>) {
  // Set before `finally` can read it, since a promise runs its executor at once.
  let timer: ReturnType<typeof setTimeout> | undefined;
  // Can only reject, so it never supplies a value to the race.
  const silence = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('O relógio não respondeu')), PATIENCE);
  });
  // `race` also takes a plain value, which wins at once. Losing the race doesn't cancel the native
  // call; its late answer is simply ignored. Clearing the timer on either outcome keeps it from
  // running on for the rest of the 20 seconds.
  return Promise.race([answer, silence]).finally(() => clearTimeout(timer));
}

/** Methods that hand their arguments on unchanged; `answer` makes their result from the native one. */
const forwards = (names: Method[], answer: (result: unknown) => unknown) =>
  Object.fromEntries(names.map((name) => [name, (...args: never[]) => answer(native[name](...args))]));

/** Nothing comes back but, for most, an event. */
const commands = <Name extends Method>(...names: Name[]) =>
  forwards(names, () => undefined) as Pick<NativeWatchModule, Name>;

/** Settled, without a value, once the watch module has accepted the setting. */
const settings = <Name extends Method>(...names: Name[]) =>
  forwards(names, async (accepted) => {
    // Waiting here passes a native rejection on to the caller, while the accepted value is
    // dropped.
    await accepted;
  }) as { [Own in Name]: (...args: Parameters<NativeWatchModule[Own]>) => Promise<void> };

/** The native answer as it is. */
const queries = <Name extends Method>(...names: Name[]) =>
  forwards(names, inTime) as Pick<NativeWatchModule, Name>;

/** The native answer, however long it takes: to a transfer, an exercise, or a question to the user. */
const longQueries = <Name extends Method>(...names: Name[]) =>
  forwards(names, (result) => result) as Pick<NativeWatchModule, Name>;

/** The native watch module as the app uses it. */
export const BrevanoCore = {
  deviceConnectStates,
  deletedCategory,
  nativeEvents,
  activityTypes,
  swimmingStrokeStyleTypes,

  ...commands(
    'scan',
    'pairDevice',
    'disconnectCurrentDevice',
    'getBatteryStatus',
    'getFirmwareInfo',
    'getLiveData',
    'vibrateDevice',
    'syncDataHistory',
    'getHistoryActivityV2',
    'getHistoryActivityMonitor',
    'getHistoryCalorie',
    'getHistoryHeartRate',
    'getHistoryPedometer',
    'getHistorySpO2',
    'getHistoryStress',
    'getHistorySleep',
    'getAlarmV3',
    'screenBrightness',
    'getSportParameters',
    'setWatchDial',
    'syncWeather',
    'startActivityByTypeV2',
    'pauseActivityV2',
    'resumeActivityV2',
    'stopActivityV2',
    'changeWatchFace',
    'changeWatchPhotoV2',
    'updateFirmwareV2',
    'updateFirmwareSequential',
    'updateAGPS',
    'updateEPOGPS',
    'openCameraMode',
    'closeCameraMode',
    'openNativeCamera',
    'showBatteryOptimizationsActivity',
    'showToast',
  ),

  ...settings(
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
    'setAutomaticRespiratoryRateCheck',
    'setWalkReminder',
    'setWaterReminderV2',
    'setHandWashingReminder',
    'setMenstrual',
    'setAutomaticActivity',
    'setAlarm',
    'setDeviceShortcuts',
    'setSportPlate',
    'setSportParameter',
  ),

  ...queries(
    'initIDOSDK',
    'initSMASDK',
    'initCRPSDK',
    'initUTERTSDK',
    'getDeviceGoals',
    'getNotificationListByModel',
    'checkIsNotificationServiceEnabled',
    'finishRunningPlanByDate',
    'getCurrentRunningPlan',
    'setVoiceAssistant',
    'getListWatchFace',
    'setWatchFaceByName',
    'deleteWatchFaceByName',
    'getLastDeviceLocation',
    'deleteDeviceLocation',
    'isIgnoringBatteryOptimizations',
    'checkIosBackgroundLocationPermission',
    'haveHCpermissionsBeenRequested',
    'getHCpermissionsStatus',
  ),

  ...longQueries(
    'syncRunningPlanWithDevice',
    'startRunningPlanActivity',
    'pauseRunningPlanActivity',
    'resumeRunningPlanActivity',
    'stopRunningPlanActivity',
    'requestHCpermissions',
    'shareLogs',
  ),

  // Written out because the native method has another name, and the lists can only keep names as
  // they are. The result is dropped, as with the settings.
  async setSpo2AutomaticCheck(monitoring: WatchSpo2Monitoring) {
    await nativeWatchModule.setAutomaticSpo2Monitoring(monitoring);
  },

  // A generated method would pass a missing `days` on as missing; here the default fills it in, so
  // the native side is given both arguments.
  async setSedentaryMode(interval: string, days = '') {
    await nativeWatchModule.setSedentaryMode(interval, days);
  },

  // `second` becomes true when it is left out or undefined; an explicit false goes through.
  async manageNotifications(switches: WatchNotificationSwitches, second = true) {
    await nativeWatchModule.manageNotifications(switches, second);
  },

  /** Deletes records of one kind, that of the first. */
  deletedSavedData(records: DeletionRecord[]) {
    // Undefined for an empty list, which then returns without a native call.
    const [first] = records;
    if (!first) return;
    // The native side takes bare times and a single kind: two records of kind 2 become `[time,
    // time], 2`. The kinds of later records aren't looked at, so a caller with a mixed list has to
    // split it by kind first.
    nativeWatchModule.deletedSavedData(
      records.map(({ registered_at }) => registered_at),
      first.category,
    );
  },

  onBluetoothPermissionChanged() {
    // `isIos` is read at each call, not once at load, which lets the tests switch platform.
    if (!system.isIos) nativeWatchModule.onBluetoothPermissionChanged();
  },

  syncContactsOnWatch() {
    if (!system.isIos) nativeWatchModule.syncContactsOnWatch();
  },

  async checkDrawOverlaysPermission() {
    // On iOS this is true without asking, so callers can treat the permission as given on both
    // platforms. Elsewhere the native answer has the usual time limit.
    return system.isIos || inTime(nativeWatchModule.checkDrawOverlaysPermission());
  },

  requestDrawOverlaysPermission() {
    return system.isIos ? undefined : nativeWatchModule.requestDrawOverlaysPermission();
  },
};
