import { system } from 'ui-kit/base';
import { BrevanoCore } from '@/bridge/BrevanoCore';
import type { DeletionRecord, WatchAlarm, WatchNotificationSwitches, WatchUserInfo } from '@/bridge/records';
import { DEVICE_MODEL, type DeviceModel, SDK_OF_MODEL, WATCH_SDK } from '@/core/constants/deviceModels';
import { MOST_ALARMS } from '@/core/constants/mostAlarms';

/** The watch module wants this number with the reads of these histories. */
const HISTORY_SPAN = 3;

const SDK_STARTS = {
  [WATCH_SDK.IDO]: BrevanoCore.initIDOSDK,
  [WATCH_SDK.SMA]: BrevanoCore.initSMASDK,
  [WATCH_SDK.CRP]: BrevanoCore.initCRPSDK,
  [WATCH_SDK.UTERT]: BrevanoCore.initUTERTSDK,
};

let lastPairedDeviceModel: DeviceModel | null = DEVICE_MODEL.NONE;

/** Starts the vendor's SDK that serves the model. */
async function init(model: DeviceModel | null) {
  if (model !== DEVICE_MODEL.NONE) lastPairedDeviceModel = model;
  const sdk = model && SDK_OF_MODEL[model];
  console.log(sdk ? `${sdk}_SDK` : 'IDO_SDK - Por Default');
  return SDK_STARTS[sdk ?? WATCH_SDK.IDO]();
}

/** For when any watch may be meant: it names no model. */
const initEverySdk = () => Promise.allSettled(Object.values(SDK_STARTS).map(async (start) => start()));

/** The account may hold more than the watch, from a model that takes more: those that are to ring go first. */
function fitting(alarms: WatchAlarm[]) {
  const most = lastPairedDeviceModel ? MOST_ALARMS[lastPairedDeviceModel] : alarms.length;
  if (alarms.length <= most) return alarms;
  return [true, false]
    .flatMap((isOn) => alarms.filter(({ enable }) => enable === isOn))
    .slice(0, most)
    .map((alarm, place) => ({ ...alarm, position: String(place + 1) }));
}

/** The commands to the watch. None checks whether a watch is connected. */
export const Smartwatch = {
  init,
  initEverySdk,
  /** The model of the latest start, which neither a disconnection nor a sign-out clears. */
  getLastPairedDeviceModel: () => lastPairedDeviceModel,

  scanDevice: BrevanoCore.scan,
  pairDevice: BrevanoCore.pairDevice,
  disconectDevice: BrevanoCore.disconnectCurrentDevice,
  onBluetoothPermissionChanged: BrevanoCore.onBluetoothPermissionChanged,

  getBatteryStatus: BrevanoCore.getBatteryStatus,
  getFirmwareInfo: BrevanoCore.getFirmwareInfo,
  getLiveData: BrevanoCore.getLiveData,

  // Answered by an event each: its listener must be there before the request goes out.
  syncDataHistory: BrevanoCore.syncDataHistory,
  getHistoryActivityV2: BrevanoCore.getHistoryActivityV2,
  getHistoryActivityMonitor: BrevanoCore.getHistoryActivityMonitor,
  getHistoryCalorie: BrevanoCore.getHistoryCalorie,
  getHistorySleep: BrevanoCore.getHistorySleep,
  getHistoryHeartRate: () => BrevanoCore.getHistoryHeartRate(HISTORY_SPAN),
  getHistoryPedometer: () => BrevanoCore.getHistoryPedometer(HISTORY_SPAN),
  getHistorySpo2: () => BrevanoCore.getHistorySpO2(HISTORY_SPAN),
  getHistoryStress: () => BrevanoCore.getHistoryStress(HISTORY_SPAN),
  getAlarmV3: BrevanoCore.getAlarmV3,
  getSportParameter: BrevanoCore.getSportParameters,
  deleteSavedData: (records: DeletionRecord[]) => BrevanoCore.deletedSavedData(records),

  /** Nobody hears of a failure. */
  setUserInfo(user: WatchUserInfo) {
    BrevanoCore.setUserInfo(user).catch(() => {});
  },
  setGestureControl: BrevanoCore.setGestureControl,
  setFindTelephoneControl: BrevanoCore.setFindTelephoneControl,
  setMusicControl: (enable: boolean) => BrevanoCore.manageMusicOption({ enable }),
  setMenstrualCycle: BrevanoCore.setMenstrual,
  setNotifications: (switches: WatchNotificationSwitches) => BrevanoCore.manageNotifications(switches, false),
  setReminder: (alarms: WatchAlarm[]) => BrevanoCore.setAlarm(fitting(alarms)),
  setTimeFormat: BrevanoCore.set12HourFormat,
  setHeartRateAutomaticCheck: BrevanoCore.setHeartRateAutomaticCheck,
  setHeartRateMax: BrevanoCore.setHeartRateMax,
  setSportPlate: BrevanoCore.setSportPlate,
  setSportParameter: BrevanoCore.setSportParameter,
  setNotDisturb: BrevanoCore.setNotDisturb,
  setAutomaticStress: BrevanoCore.setStressAutomaticCheck,
  setAutomaticSpo2: BrevanoCore.setSpo2AutomaticCheck,
  setDistanceUnit: (distance_unit: string) => BrevanoCore.setDistanceUnit({ distance_unit }),
  setSmartWorkout: BrevanoCore.setAutomaticActivity,
  setGoalsV2: BrevanoCore.setGoalsV2,
  setScreenTime: BrevanoCore.setScreenTime,
  setMovementReminder: BrevanoCore.setWalkReminder,
  setWaterReminderV2: BrevanoCore.setWaterReminderV2,
  setHandWashingReminder: BrevanoCore.setHandWashingReminder,
  setDeviceHighlights: BrevanoCore.setDeviceShortcuts,
  setAutomaticScreenBrightness: BrevanoCore.setAutomaticScreenBrightness,
  setAutomaticRespiratoryRateCheck: BrevanoCore.setAutomaticRespiratoryRateCheck,
  setScreenBrightness: BrevanoCore.screenBrightness,

  startActivityByTypeV2: BrevanoCore.startActivityByTypeV2,
  pauseActivityV2: BrevanoCore.pauseActivityV2,
  resumeActivityV2: BrevanoCore.resumeActivityV2,
  stopActivityV2: BrevanoCore.stopActivityV2,

  updateFirmwareV2: BrevanoCore.updateFirmwareV2,
  updateFirmwareSequential: BrevanoCore.updateFirmwareSequential,
  updateAGPS: BrevanoCore.updateAGPS,
  updateEPOGPS: BrevanoCore.updateEPOGPS,

  getDeviceGoals: BrevanoCore.getDeviceGoals,
  getNotificationListByModel: BrevanoCore.getNotificationListByModel,
  checkIsNotificationServiceEnabled: async () =>
    !system.isIos && BrevanoCore.checkIsNotificationServiceEnabled(),
  checkDrawOverlayPermission: BrevanoCore.checkDrawOverlaysPermission,
  requestDrawOverlayPermission: BrevanoCore.requestDrawOverlaysPermission,
  shareLogs: BrevanoCore.shareLogs,
  syncContactsOnWatch: BrevanoCore.syncContactsOnWatch,
};
