import { type NativeModule, NativeModules } from 'react-native';
import type { PermissionResult } from '@/platform/permissions/permissionResult';
import type { PlanType } from './codes';
import type {
  CustomWatchFace,
  DayPlan,
  DeviceLocationEntry,
  ExerciseStart,
  ExerciseStop,
  FirmwareFile,
  HealthDataPermission,
  RunningSportPlan,
  WatchAlarm,
  WatchAutomaticActivity,
  WatchAutomaticBrightness,
  WatchFaceFile,
  WatchGoals,
  WatchHandWashingReminder,
  WatchMaxHeartRate,
  WatchMenstrualCycle,
  WatchMovementReminder,
  WatchNotDisturb,
  WatchNotificationSwitches,
  WatchSpo2Monitoring,
  WatchSportMetrics,
  WatchSports,
  WatchStressMonitoring,
  WatchUserInfo,
  WatchWaterReminder,
  WatchWeather,
} from './records';

/**
 * What the app asks of the maker's native watch module. Methods without a result are answered, if at all, by an event
 * (`NativeEvents`).
 */
export type NativeWatchModule = NativeModule & {
  // Each starts the vendor's SDK that serves a model.
  initIDOSDK(): Promise<unknown>;
  initSMASDK(): Promise<unknown>;
  initCRPSDK(): Promise<unknown>;
  initUTERTSDK(): Promise<unknown>;

  /** Reports each watch in reach by "scanned-device". */
  scan(): void;
  /** Reports the connection by "connect-state-changed". */
  pairDevice(deviceId: string, name: string): void;
  disconnectCurrentDevice(): void;
  /** Android only. */
  onBluetoothPermissionChanged(): void;

  /** "battery-status" */
  getBatteryStatus(): void;
  /** "firmware-info" */
  getFirmwareInfo(): void;
  getLiveData(): void;
  vibrateDevice(): void;

  /** "sync-started", "sync-progress" any number of times, "sync-finished" */
  syncDataHistory(): void;
  /** "history-activity-v2" */
  getHistoryActivityV2(): void;
  /** "history-activity-monitor" */
  getHistoryActivityMonitor(): void;
  /** "history-calorie" */
  getHistoryCalorie(): void;
  /** "history-heart-rate" */
  getHistoryHeartRate(span: number): void;
  /** "history-pedometer" */
  getHistoryPedometer(span: number): void;
  /** "history-spo2" */
  getHistorySpO2(span: number): void;
  /** "history-stress" */
  getHistoryStress(span: number): void;
  /** "history-sleep" */
  getHistorySleep(): void;
  /** "history-reminders" */
  getAlarmV3(): void;
  /** Deletes the watch's records of these moments; `category` is a `deletedCategory` code. */
  deletedSavedData(registeredAt: string[], category: number): void;

  setUserInfo(user: WatchUserInfo): Promise<unknown>;
  setGoalsV2(goals: WatchGoals): Promise<unknown>;
  getDeviceGoals(): Promise<WatchGoals>;
  set12HourFormat(twelveHours: boolean): Promise<unknown>;
  setDistanceUnit(unit: { distance_unit: string }): Promise<unknown>;
  /** Seconds. */
  setScreenTime(seconds: number): Promise<unknown>;
  screenBrightness(percent: number): void;
  setAutomaticScreenBrightness(brightness: WatchAutomaticBrightness): Promise<unknown>;
  setNotDisturb(notDisturb: WatchNotDisturb): Promise<unknown>;
  setGestureControl(enabled: boolean): Promise<unknown>;
  setFindTelephoneControl(enabled: boolean): Promise<unknown>;
  manageMusicOption(music: { enable: boolean }): Promise<unknown>;
  setHeartRateAutomaticCheck(
    enabled: boolean,
    startHour: string,
    endHour: string,
    minutes: number,
  ): Promise<unknown>;
  setHeartRateMax(alert: WatchMaxHeartRate): Promise<unknown>;
  setStressAutomaticCheck(monitoring: WatchStressMonitoring): Promise<unknown>;
  setAutomaticSpo2Monitoring(monitoring: WatchSpo2Monitoring): Promise<unknown>;
  setAutomaticRespiratoryRateCheck(monitoring: { enabled: boolean }): Promise<unknown>;
  setWalkReminder(reminder: WatchMovementReminder): Promise<unknown>;
  /** The interval is "30", "60", "90", "120" or "never"; the days are seven "0" or "1", Sunday first. */
  setSedentaryMode(interval: string, days: string): Promise<unknown>;
  setWaterReminderV2(reminder: WatchWaterReminder): Promise<unknown>;
  setHandWashingReminder(reminder: WatchHandWashingReminder): Promise<unknown>;
  setMenstrual(cycle: WatchMenstrualCycle): Promise<unknown>;
  setAutomaticActivity(recognition: WatchAutomaticActivity): Promise<unknown>;
  setAlarm(alarms: WatchAlarm[]): Promise<unknown>;
  /** `BrevanoTileType` codes, in their order. */
  setDeviceShortcuts(tiles: number[]): Promise<unknown>;
  setSportPlate(sports: WatchSports): Promise<unknown>;
  setSportParameter(metrics: WatchSportMetrics): Promise<unknown>;
  /** "sport-parameters" */
  getSportParameters(activity: number): void;
  /** The built-in face 1, 2 or 3. */
  setWatchDial(face: number): void;

  manageNotifications(switches: WatchNotificationSwitches, second: boolean): Promise<unknown>;
  /** The titles of the apps whose notifications the model can show. */
  getNotificationListByModel(model: string | null): Promise<string[]>;
  checkIsNotificationServiceEnabled(): Promise<boolean>;
  syncWeather(weather: WatchWeather[]): void;

  /** "activity-started-v2" or "activity-error", then "activity-status-v2" and "activity-update-v2" */
  startActivityByTypeV2(start: ExerciseStart): void;
  /** "activity-status-v2" */
  pauseActivityV2(): void;
  /** "activity-status-v2" */
  resumeActivityV2(): void;
  /** "activity-completed-v2" */
  stopActivityV2(stop?: ExerciseStop): void;

  syncRunningPlanWithDevice(plan: RunningSportPlan): Promise<unknown>;
  finishRunningPlanByDate(date: string): Promise<unknown>;
  getCurrentRunningPlan(): Promise<{ plannedStartDate: string | null }>;
  // Answered by the events whose names begin with "running-plan-".
  startRunningPlanActivity(day: DayPlan, plannedStartDate: string, planType: PlanType): unknown;
  pauseRunningPlanActivity(): unknown;
  resumeRunningPlanActivity(): unknown;
  stopRunningPlanActivity(stop?: ExerciseStop): unknown;
  setVoiceAssistant(enabled: boolean): Promise<unknown>;

  /** The faces on the watch, in its order. */
  getListWatchFace(): Promise<{ fileNameList: string[] }>;
  setWatchFaceByName(fileName: string): Promise<unknown>;
  deleteWatchFaceByName(fileName: string): Promise<unknown>;
  /** "face-info" */
  changeWatchFace(face: WatchFaceFile): void;
  /** "face-info" */
  changeWatchPhotoV2(face: CustomWatchFace): void;

  /** "firmware-status-v2" */
  updateFirmwareV2(file: FirmwareFile): void;
  /** "firmware-status-v2" */
  updateFirmwareSequential(files: FirmwareFile[]): void;
  /** `kind` is 0 for the offline file, 1 for the online one. Answered by the events "agps-update-…". */
  updateAGPS(fileUrl: string, kind: number, startedByUser: boolean): void;
  /** Answered by the events "agps-update-…". */
  updateEPOGPS(): void;

  /** "open-camera-mode", then "take-a-picture" at each press of the watch's shutter */
  openCameraMode(): void;
  closeCameraMode(): void;
  /** Opens the module's own camera screen. */
  openNativeCamera(): void;

  getLastDeviceLocation(): Promise<DeviceLocationEntry[]>;
  deleteDeviceLocation(macAddress: string): unknown;
  /** Reads the phone's contacts itself. */
  syncContactsOnWatch(): void;

  isIgnoringBatteryOptimizations(): Promise<{ isIgnoringBatteryOptimizations: boolean }>;
  showBatteryOptimizationsActivity(): void;
  checkIosBackgroundLocationPermission(): Promise<PermissionResult>;
  checkDrawOverlaysPermission(): Promise<boolean>;
  requestDrawOverlaysPermission(): unknown;
  haveHCpermissionsBeenRequested(): Promise<boolean>;
  requestHCpermissions(): Promise<HealthDataPermission[]>;
  getHCpermissionsStatus(): Promise<HealthDataPermission[]>;

  /**
   * Packs the module's logs into an archive of that name and answers its path, if there is one. With `share` it offers
   * the archive to other apps instead, and answers what the user is to be told, if anything.
   */
  shareLogs(archiveName: string, share: boolean): Promise<string | null | undefined>;
  showToast(toast: { message: string }): void;
};

// Watches in software, loaded when they are first asked for. No release contains them.
const loadSimulator = process.env.EXPO_PUBLIC_TRIAL ? () => import('simulator/watch') : undefined;

async function answerOfStandIn(method: keyof NativeWatchModule, args: never[]) {
  // In a release nothing answers.
  if (!loadSimulator) return new Promise(() => {});
  const { simulatedWatch } = await loadSimulator();
  const answer: (...given: never[]) => unknown = simulatedWatch[method];
  return answer(...args);
}

type Methods = Partial<Record<keyof NativeWatchModule, (...args: never[]) => unknown>>;

/** Stands where the phone has no watch module; it makes its methods as they are asked for. */
const standIn = new Proxy<Methods>(
  {},
  {
    get(methods, method: keyof NativeWatchModule) {
      methods[method] ??= (...args) => answerOfStandIn(method, args);
      return methods[method];
    },
  },
) as NativeWatchModule;

/** The maker's native watch module. */
export const nativeWatchModule: NativeWatchModule = NativeModules.RNBrevanoWareCore ?? standIn;
