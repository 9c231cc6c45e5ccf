import type {
  ActivityMonitorDay,
  CalorieDay,
  FirmwareUpdateStatus,
  HeartRateDay,
  LiveActivitySnapshot,
  PedometerDay,
  PlanActionStatus,
  ScannedDevice,
  Spo2Day,
  StressDay,
  WatchAlarm,
  WatchFaceTransfer,
  WatchSleepRecord,
} from './records';

/** Everything that the native watch module reports, by name. */
export const nativeEvents = {
  scannedDevice: 'scanned-device',
  connectStateChanged: 'connect-state-changed',
  heartRate: 'heart-rate',
  openCameraMode: 'open-camera-mode',
  deviceRequestedCameraMode: 'device-requested-camera-mode',
  takeAPicture: 'take-a-picture',
  updateFirmwareProgressChange: 'update-firmware-progress-change',
  updateFirmwareSuccess: 'update-firmware-success',
  updateFirmwareFail: 'update-firmware-fail',
  updateFirmwareStart: 'update-firmware-start',
  updateFirmwareStatusV2: 'firmware-status-v2',
  pedometer: 'pedometer',
  calories: 'calories',
  distance: 'distance',
  time: 'time',
  activityStarted: 'activity-started',
  activityError: 'activity-error',
  activityStartedV2: 'activity-started-v2',
  activitySync: 'activity-sync',
  activityCompleted: 'activity-completed',
  activityCompletedV2: 'activity-completed-v2',
  activityStatus: 'activity-status',
  activityStatusV2: 'activity-status-v2',
  activityUpdateV2: 'activity-update-v2',
  pedometerActivity: 'pedometer-activity',
  caloriesActivity: 'calories-activity',
  distanceActivity: 'distance-activity',
  heartRateActivity: 'heart-rate-activity',
  historyActivity: 'history-activity',
  historyActivityV2: 'history-activity-v2',
  historyActivityMonitor: 'history-activity-monitor',
  historyCalorie: 'history-calorie',
  historyPedometer: 'history-pedometer',
  historySleep: 'history-sleep',
  historyHeartRate: 'history-heart-rate',
  historySpO2: 'history-spo2',
  historyStress: 'history-stress',
  todayStressResume: 'today-resume-stress',
  deviceInfo: 'device-info',
  firmwareInfo: 'firmware-info',
  findDevice: 'find-device',
  batteryStatus: 'battery-status',
  statusDevice: 'status-device',
  findPhone: 'find-phone',
  bloodPressure: 'blood-pressure',
  cyclingCalorie: 'cycling-calorie',
  cyclingHeartRate: 'cycling-heartrate',
  applicationInstalled: 'application-installed',
  faceInfo: 'face-info',
  syncStarted: 'sync-started',
  syncProgress: 'sync-progress',
  syncFinished: 'sync-finished',
  connectedBluetoothDevices: 'connected-bluetooth-devices',
  agpsUpdateSuccess: 'agps-update-success',
  agpsUpdateFail: 'agps-update-fail',
  agpsUpdateStart: 'agps-update-start',
  agpsUpdateProgress: 'agps-update-progress',
  agpsUpdateUserSuccess: 'agps-update-user-success',
  agpsUpdateUserFail: 'agps-update-user-fail',
  historyReminders: 'history-reminders',
  sportParameters: 'sport-parameters',
  runningPlanActivityError: 'running-plan-activity-error',
  runningPlanActivityStarted: 'running-plan-activity-started',
  runningPlanActivityCompleted: 'running-plan-activity-completed',
  runningPlanActionStatus: 'running-plan-action-status',
  runningPlanActivityUpdate: 'running-plan-activity-update',
} as const;

/** What comes with each event that the app listens to; `unknown` where nobody looks at it. */
export type NativeEvents = {
  'scanned-device': ScannedDevice;
  /** A `deviceConnectStates` code. */
  'connect-state-changed': { state: number };
  'battery-status': { battery: string };
  'firmware-info': { version: string };
  'firmware-status-v2': FirmwareUpdateStatus;
  'face-info': WatchFaceTransfer;
  /** "1" rings the phone, anything else stops it. */
  'find-phone': { status: string };

  'open-camera-mode': unknown;
  'device-requested-camera-mode': unknown;
  'take-a-picture': unknown;

  'sync-started': unknown;
  'sync-progress': { progress: number } | null;
  'sync-finished': unknown;
  'history-activity-v2': { historyactivity: LiveActivitySnapshot[] };
  'history-activity-monitor': { historyActivityMonitor: ActivityMonitorDay[] };
  'history-calorie': { historyCalorie: CalorieDay[] };
  'history-heart-rate': { historyheartrate: HeartRateDay[] };
  'history-pedometer': { historypedometer?: PedometerDay[] } | null;
  'history-sleep': { historysleep?: WatchSleepRecord[] } | null;
  'history-spo2': { historyspo2?: Spo2Day[] } | null;
  'history-stress': { historystress: StressDay[] };
  'history-reminders': { lembretes: WatchAlarm[] };
  'sport-parameters': { sportType: number; parameters: number[] };

  /** An exercise's code of error, as a number or a text of digits. */
  'activity-error': { errorCode: number | string } | null;
  /** A record starts the exercise; a bare state code is taken as a repetition. */
  'activity-started-v2': LiveActivitySnapshot | number | string | null;
  'activity-status-v2': LiveActivitySnapshot | null;
  'activity-update-v2': LiveActivitySnapshot | null;
  'activity-completed-v2': LiveActivitySnapshot | null;
  'running-plan-activity-error': { errorCode: number | string };
  'running-plan-activity-started': LiveActivitySnapshot;
  'running-plan-activity-update': LiveActivitySnapshot;
  'running-plan-activity-completed': LiveActivitySnapshot;
  'running-plan-action-status': PlanActionStatus;

  'agps-update-start': unknown;
  /** Percent, as a number or a text of digits. */
  'agps-update-progress': { progress: number | string };
  'agps-update-fail': unknown;
  /** 1 for the online file, 0 or 3 for the offline one; as a number or its text. */
  'agps-update-success': { type: number | string };
  'agps-update-user-success': { type: number | string };
};
