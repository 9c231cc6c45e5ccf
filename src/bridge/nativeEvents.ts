/*
 * Ties each native event's name to the shape that its payload must have, and derives from the same
 * table the types that listeners are given. The emitter passes every payload through
 * `readPayload`, which picks the shape by the event's name and lets `readAs` check and convert it
 * before a listener runs. A payload that doesn't fit throws there, so the emitter records the
 * error and the listener isn't called; a `getNativeEventData` that awaits it goes on waiting until
 * a readable one comes or its time limit ends. Nothing here keeps state between events.
 */
import {
  activityMonitorDay,
  calorieDay,
  firmwareUpdateStatus,
  liveActivitySnapshot,
  pedometerDay,
  planActionStatus,
  readingsDay,
  scannedDevice,
  spo2Day,
  watchAlarm,
  watchFaceTransfer,
  watchSleepRecord,
} from './records';
import { figure, nullable, optional, readAs, required, type Shape, type Shaped, text, unread } from './shape';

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

/** Some watches tell a bare state, or nothing, in place of the record. */
const exerciseOr =
  <Other>() =>
  (told: unknown) =>
    told !== null && typeof told === 'object' ? readAs(liveActivitySnapshot, told) : (told as Other | null);

/**
 * The type argument counts at compile time only: with `never`, listeners are typed to get a
 * snapshot or null. The reading is the same as for "activity-started-v2", so null goes through
 * without an error, and an object is read as a snapshot.
 */
const exercise = exerciseOr<never>();
/**
 * Shared by "activity-error", which may also come as null, and "running-plan-activity-error",
 * which may not. The code is required, so a record without it fails to read and reaches no
 * listener. It keeps the type it came with, unlike a `figure`, which turns "12" into 12; whoever
 * compares it has to convert it first.
 */
const errorCode = { errorCode: required(unread<number | string>) } as const;
/**
 * Shared by the two events that report success, so a change here alters both. As the value may be
 * 1 or "1", a strict comparison with a number misses the text unless it is converted before.
 */
const agpsKind = { type: required(unread<number | string>) } as const;

/** What comes with each event that the app listens to; nothing where nobody looks at it. */
const payloads = {
  'scanned-device': scannedDevice,
  /** A `deviceConnectStates` code. */
  'connect-state-changed': { state: required(figure) },
  'battery-status': { battery: required(text) },
  'firmware-info': { version: required(text) },
  'firmware-status-v2': firmwareUpdateStatus,
  'face-info': watchFaceTransfer,
  /** "1" rings the phone, anything else stops it. */
  'find-phone': { status: text },

  'open-camera-mode': unread,
  'device-requested-camera-mode': unread,
  'take-a-picture': unread,

  'sync-started': unread,
  'sync-progress': unread,
  'sync-finished': unread,
  'history-activity-v2': { historyactivity: [liveActivitySnapshot] },
  'history-activity-monitor': { historyActivityMonitor: [activityMonitorDay] },
  'history-calorie': { historyCalorie: [calorieDay] },
  'history-heart-rate': { historyheartrate: [readingsDay] },
  'history-pedometer': nullable({ historypedometer: optional([pedometerDay]) }),
  'history-sleep': nullable({ historysleep: optional([watchSleepRecord]) }),
  'history-spo2': nullable({ historyspo2: optional([spo2Day]) }),
  'history-stress': { historystress: [readingsDay] },
  'history-reminders': { lembretes: [watchAlarm] },
  'sport-parameters': { sportType: required(figure), parameters: [figure] },

  /** An exercise's code of error, as a number or a text of digits. */
  'activity-error': nullable(errorCode),
  /** A bare state code is taken as a repetition. */
  'activity-started-v2': exerciseOr<number | string>(),
  'activity-status-v2': exercise,
  'activity-update-v2': exercise,
  'activity-completed-v2': exercise,
  'running-plan-activity-error': errorCode,
  'running-plan-activity-started': liveActivitySnapshot,
  'running-plan-activity-update': liveActivitySnapshot,
  'running-plan-activity-completed': liveActivitySnapshot,
  'running-plan-action-status': planActionStatus,

  'agps-update-start': unread,
  /** Percent, as a number or a text of digits. */
  'agps-update-progress': { progress: required(unread<number | string>) },
  'agps-update-fail': unread,
  /** 1 for the online file, 0 or 3 for the offline one; as a number or its text. */
  'agps-update-success': agpsKind,
  'agps-update-user-success': agpsKind,
} as const satisfies Record<string, Shape>;

/**
 * One member for each key of `payloads`, so an event can be listened to only once it has an entry
 * there: "heart-rate" is among the names above but has no shape, and `addListener` doesn't accept
 * it. "connect-state-changed" gives `{ state: number }`. This relies on `as const satisfies` on
 * the table, which checks the shapes but keeps the literal keys; annotated as `Record<string,
 * Shape>` instead, the table would let any string pass as a name.
 */
export type NativeEvents = { [Name in keyof typeof payloads]: Shaped<(typeof payloads)[Name]> };

/** The payload as the app knows it; fails where it can't be that. */
export const readPayload = <Name extends keyof NativeEvents>(name: Name, payload: unknown) =>
  readAs(payloads[name] as Shape, payload) as NativeEvents[Name];
