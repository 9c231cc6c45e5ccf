// The records that the app and the native watch module hand each other. Unless said otherwise, a time of day is a text
// "HH:mm", and a moment a local date-time with its offset from UTC, as 2024-05-01T10:00:00-03:00.

import type {
  ActionType,
  BrevanoFirmwareUpgradeStatus,
  BrevanoWatchFaceTransferEventStatus,
  PlanType,
} from './codes';

// The connection

export type ScannedDevice = {
  /** The watch's Bluetooth address. */
  deviceId: string;
  /** The name under which the watch announces itself. */
  name: string;
};

// The watch's settings

export type RepeatDays = {
  sunday: boolean;
  monday: boolean;
  tuesday: boolean;
  wednesday: boolean;
  thursday: boolean;
  friday: boolean;
  saturday: boolean;
};

type Period = { startHour: string; endHour: string };

export type WatchUserInfo = {
  year: number;
  /** 1 to 12. */
  month: number;
  day: number;
  /** Kilograms. */
  weight: number;
  /** Centimetres. */
  height: number;
  /** The first letter of the gender: "m", "f" or "o". */
  gender: string;
};

export type WatchGoals = {
  steps: number;
  /** Kilocalories. */
  calories: number;
  /** Metres. */
  distance: number;
  exerciseTimeInMinutes: number;
  movementTimeInHours: number;
};

export type WatchMovementReminder = Period & {
  onOff: boolean;
  repeat: RepeatDays;
  stepPerHour: number;
  movementHourTimeGoal: number;
  notifyType: number;
};

export type WatchStressMonitoring = Period & {
  enabled: boolean;
  excessiveStressEnabled: boolean;
  /** Minutes. */
  interval: number;
  repeat: RepeatDays;
  /** 0 invalid, 1 allowed, 2 silent, 3 disabled. */
  notifyFlag: number;
};

export type WatchSpo2Monitoring = {
  automaticSpo2Enabled: boolean;
  spo2AlertEnabled: boolean;
  /** The percentage below which the watch alerts. */
  spo2Value: number;
};

export type WatchMaxHeartRate = { enable: boolean; max: number };

/** Which exercises the watch recognises by itself, and whether it pauses and ends them. */
export type WatchAutomaticActivity = {
  walk: boolean;
  run: boolean;
  bicycle: boolean;
  elliptical: boolean;
  rowing: boolean;
  pause: boolean;
  end: boolean;
};

export type WatchMenstrualCycle = {
  enabled: boolean;
  /** Days, as the next one. */
  menstrualPeriodLength: number;
  menstrualCycleLength: number;
  lastMenstrualPeriodDay: number;
  /** 0 to 11. */
  lastMenstrualPeriodMonth: number;
  lastMenstrualPeriodYear: number;
  /** Days ahead, as the next one. */
  reminderMenstrualPeriod: number;
  reminderOvulation: number;
  reminderHour: number;
  reminderMinute: number;
};

export type WatchNotDisturb = Period & { enabled: boolean; repeat?: RepeatDays | null };

export type WatchAutomaticBrightness = Period & { enabled: boolean };

export type WatchWaterReminder = Period & {
  enabled: boolean;
  /** Minutes. */
  interval: number;
  reminderCount: number;
  repeat: RepeatDays;
};

export type WatchHandWashingReminder = Partial<Period> & {
  enabled: boolean;
  /** Minutes. */
  interval: number;
  repeat: RepeatDays;
};

export type WatchAlarm = {
  enable: boolean;
  /** "1" for the first alarm. */
  position: string;
  hour: number;
  minute: number;
  /** Seven "0" or "1", Monday first. */
  repeat: string;
  type: number;
  alarmName: string;
  /** In minutes. Without both the alarm doesn't snooze. */
  snoozeDuration?: number;
  snoozeRepeat?: number;
};

/** A switch for each kind of notification ("ALL_APPS", "CALLS", "SMS"…) and each app title. */
export type WatchNotificationSwitches = Record<string, boolean>;

/** The activities that the watch shows, in their order. */
export type WatchSports = { plates: number[]; paired_model: string | null };

/** The metrics that the watch shows during each activity, in their order. */
export type WatchSportMetrics = { platesParameters: { type: number; props: number[] }[] };

/** The first one is the present weather, the others the forecast. */
export type WatchWeather = {
  datetime: string;
  temperature: number;
  max: number;
  min: number;
  wind: number;
  humidity: number;
  visibility: number;
  uvi: number;
  rain: number;
  /** The weather's condition code. */
  icon: number;
  locationName: string;
};

// Exercises

export type ExerciseStart = {
  /** The paired model's activity code. */
  type: number;
  /** Whether the phone's location records the route. */
  locationEnabled: boolean;
  hrMaxEnabled?: boolean;
  hrMaxValue?: number;
};

export type ExerciseStop = { forceStop?: boolean };

export type RoutePoint = {
  latitude: number;
  longitude: number;
  accuracy: number;
  speed: number;
  altitude: number;
};

/** An exercise as the watch reports it, live or from its memory. */
export type LiveActivitySnapshot = {
  /** In live events only. */
  status?: number;
  /** The paired model's activity code. */
  type?: number;
  startDate?: string;
  activityOrigin?: string;
  secondsDuration?: number;
  calories?: number;
  steps?: number;
  averageBpm?: number;
  minBpm?: number;
  maxBpm?: number;
  /** Beats per minute, one value a minute. */
  bpmList?: number[];
  /** Seconds spent in each zone. */
  heartRateZones?: {
    warmUpTime: number;
    fatBurningTime: number;
    aerobicExerciseTime: number;
    anaerobicExerciseTime: number;
    extremeExerciseTime: number;
  };
  /** Whether the distance and speed by location count, not the watch's own. */
  locationEnabled?: boolean;
  gpsDistanceInMeters?: number;
  watchDistanceInMeters?: number;
  gpsSpeedKmH?: number;
  watchSpeedKmH?: number;
  altitudeInMeters?: number;
  elevationGainInMeters?: number;
  /** The minutes of the average pace; its seconds stand beside them. */
  minAveragePace?: number;
  secondsAveragePace?: number;
  paceByKm?: {
    averageBpm: number;
    distanceInKm: number;
    minutesPace: number;
    secondsPace: number;
    secondsDuration: number;
  }[];
  vo2Max?: number;
  aerobicTrainingEffect?: number;
  recoveryTimeDate?: string;
  locations?: RoutePoint[];
  sportPlan?: {
    planType: PlanType;
    activityBpmControl: number;
    sportPlanActionsResume: { type: ActionType; time: number; actionBpmControl: number }[];
  };
  // Of swimming only.
  avgFrequency?: number;
  avgSwolf?: number;
  swimmingStrokeCount?: number;
  swimmingStrokeStyle?: number;
  tripsNumber?: number;
  poolSize?: number;
};

// Running plans

export type PlanAction = {
  actionType: ActionType;
  timeInSeconds: number;
  /** The heart rate to keep to, in beats per minute. */
  lowHeart: number;
  highHeart: number;
};

export type DayPlan = {
  /** "YYYY-MM-DD". */
  date: string;
  title: string;
  distanceInMeters: number;
  actionNumCount: number;
  /** Absent or empty on a day of rest. */
  actionContent?: PlanAction[];
  /** The exercise recorded for that day, once there is one. */
  exerciseId?: string;
};

export type RunningSportPlan = {
  plannedStartDate: string;
  planType: PlanType;
  dayPlanContent: DayPlan[];
  dayNumCount: number;
};

/** The action that the runner is at. */
export type PlanActionStatus = {
  actionType: ActionType;
  currentLap: number;
  totalLaps: number;
  lowHeart: number;
  highHeart: number;
};

// What the watch keeps of the last days, one entry a day

/** A day of readings: averaged ones, and further ones that are only of use today. */
export type WatchHistoryDay<Averaged, Other = Averaged> = {
  date: string;
  items: { avgValues: Averaged[]; otherValues: Other[] };
};

export type AveragedReading = { timestamp: string; value: number; max: number; min: number };
export type Reading = { timestamp: string; value: number };
export type CalorieReading = { timestamp: string; restCaloriesValue: number; activityCaloriesValue: number };
export type MovementReading = {
  timestamp: string;
  activityCaloriesValue: number;
  exerciseTimeValue: number;
  stepCountValue: number;
};

export type HeartRateDay = WatchHistoryDay<AveragedReading, Reading>;
export type StressDay = WatchHistoryDay<AveragedReading, Reading>;
export type CalorieDay = WatchHistoryDay<CalorieReading>;
export type ActivityMonitorDay = WatchHistoryDay<MovementReading>;
export type PedometerDay = {
  date: string;
  /** Steps. */
  pedometer: number;
  /** Kilocalories. */
  calorie: number;
  /** Metres. */
  distance: number;
};
export type Spo2Day = { date: string; items: { date: string; spo2Value: number }[] };

export type WatchSleep = {
  lightSleepMinutes: number;
  deepSleepMinutes: number;
  remSleepMinutes: number;
  wakeUpMinutes: number;
  totalSleepMinutes: number;
  sleepScore: number;
  breathQuality: number;
  awrrStatus: number;
  /** The stages: 1 awake, 2 light, 3 deep, 4 REM. */
  items: { startItem: string; endItem: string; typeItem: number }[];
  /** Breaths per minute. */
  respiratoryRateItems: { date: string; value: number }[];
};
export type WatchSleepRecord = { date: string; sleep: WatchSleep };

/** A record that the backend already holds; `category` is a `deletedCategory` code. */
export type DeletionRecord = { category: number; registered_at: string };

// Files for the watch

export type FirmwareFile = { fileUrl: string; md5: string };

export type WatchFaceFile = {
  imageUrl: string;
  /** The name under which the watch keeps the face. */
  fileName: string;
};

/** A face that shows the user's photo. */
export type CustomWatchFace = {
  /** 0, 1 or 2. */
  slotPosition: number;
  slug: string;
  timePosition: string;
  timeColor: string;
  userImageUrl: string;
  previewImageUrl: string;
};

/** `info` is the percentage of the phase. */
export type FirmwareUpdateStatus = { status: BrevanoFirmwareUpgradeStatus; info?: number | string };

export type WatchFaceTransfer = { status: BrevanoWatchFaceTransferEventStatus; progress?: number };

// The phone

/** Where a watch was last connected. */
export type DeviceLocationEntry = {
  /** The model. */
  name: string;
  /** Six upper-case hexadecimal pairs joined by ":". */
  macAddress: string;
  lastPairDate: string;
  /** Whether it is the watch paired now. */
  isCurrentDevice: boolean;
  city: string;
  prettyAddress: string;
  latitude: number;
  longitude: number;
};

export type HealthDataPermission = { permissionLabel: string; authorized: boolean };
