// The records that the app and the native watch module hand each other. Unless said otherwise, a time of day is a text
// "HH:mm", and a moment a local date-time with its offset from UTC, as 2024-05-01T10:00:00-03:00.

import type {
  ActionType,
  BrevanoFirmwareUpgradeStatus,
  BrevanoWatchFaceTransferEventStatus,
  PlanType,
} from './codes';
import {
  figure,
  flag,
  measure,
  moment,
  optional,
  type Reader,
  readAs,
  required,
  type Shape,
  type Shaped,
  text,
  unread,
  whole,
} from './shape';

// The connection

export const scannedDevice = {
  /** The watch's Bluetooth address. */
  deviceId: required(text),
  /** The name under which the watch announces itself. */
  name: text,
} as const;
export type ScannedDevice = Shaped<typeof scannedDevice>;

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

export const watchAlarm = {
  enable: flag,
  /** "1" for the first alarm. */
  position: text,
  hour: figure,
  minute: figure,
  /** Seven "0" or "1", Monday first. */
  repeat: text,
  type: figure,
  alarmName: text,
  /** In minutes. Without both the alarm doesn't snooze. */
  snoozeDuration: measure,
  snoozeRepeat: measure,
} as const;
export type WatchAlarm = Shaped<typeof watchAlarm>;

/** A switch for each kind of notification ("ALL_APPS", "CALLS", "SMS"…) and each app title. */
export type WatchNotificationSwitches = Record<string, boolean>;

/** The activities that the watch shows, in their order. */
export type WatchSports = { plates: number[]; paired_model: string | null };

/** The metrics that the watch shows during each activity, in their order. */
export type WatchSportMetrics = { platesParameters: { type: number; props: number[] }[] };

/** The first one is the present weather, the others the forecast. */
export const watchWeather = {
  datetime: moment,
  temperature: figure,
  max: figure,
  min: figure,
  wind: figure,
  humidity: figure,
  visibility: figure,
  uvi: figure,
  rain: figure,
  /** The weather's condition code. */
  icon: figure,
  locationName: text,
} as const;
export type WatchWeather = Shaped<typeof watchWeather>;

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

export const routePoint = {
  latitude: required(figure),
  longitude: required(figure),
  accuracy: figure,
  speed: figure,
  altitude: figure,
} as const;
export type RoutePoint = Shaped<typeof routePoint>;

/** Seconds spent in each zone. */
export const heartRateZones = {
  warmUpTime: figure,
  fatBurningTime: figure,
  aerobicExerciseTime: figure,
  anaerobicExerciseTime: figure,
  extremeExerciseTime: figure,
} as const;

type Split = Record<
  'averageBpm' | 'distanceInKm' | 'minutesPace' | 'secondsPace' | 'secondsDuration',
  number
>;

/** How an exercise of a running plan went. */
export const planResume = {
  planType: figure as Reader<PlanType>,
  activityBpmControl: figure,
  sportPlanActionsResume: [{ type: figure as Reader<ActionType>, time: figure, actionBpmControl: figure }],
} as const;

/** What is measured of swimming only. */
export const swimming = {
  avgFrequency: measure,
  avgSwolf: measure,
  swimmingStrokeCount: measure,
  swimmingStrokeStyle: measure,
  tripsNumber: measure,
  poolSize: measure,
} as const;

/** An exercise as the watch reports it, live or from its memory. */
export const liveActivitySnapshot = {
  /** In live events only. */
  status: measure,
  /** The paired model's activity code. */
  type: measure,
  startDate: optional(text),
  activityOrigin: optional(text),
  secondsDuration: measure,
  calories: measure,
  steps: measure,
  averageBpm: measure,
  minBpm: measure,
  maxBpm: measure,
  /** Beats per minute, one value a minute. */
  bpmList: unread<number[]>,
  heartRateZones: optional(heartRateZones),
  /** Whether the distance and speed by location count, not the watch's own. */
  locationEnabled: optional(flag),
  gpsDistanceInMeters: measure,
  watchDistanceInMeters: measure,
  gpsSpeedKmH: measure,
  watchSpeedKmH: measure,
  altitudeInMeters: measure,
  elevationGainInMeters: measure,
  /** The minutes of the average pace; its seconds stand beside them. */
  minAveragePace: measure,
  secondsAveragePace: measure,
  paceByKm: unread<Split[]>,
  vo2Max: measure,
  aerobicTrainingEffect: measure,
  recoveryTimeDate: optional(text),
  locations: unread<RoutePoint[]>,
  sportPlan: optional(planResume),
  ...swimming,
} as const;
export type LiveActivitySnapshot = Shaped<typeof liveActivitySnapshot>;

// Running plans

const planAction = {
  actionType: figure as Reader<ActionType>,
  timeInSeconds: required(figure),
  /** The heart rate to keep to, in beats per minute. */
  lowHeart: figure,
  highHeart: figure,
} as const;

const dayPlan = {
  /** "YYYY-MM-DD". */
  date: required(moment),
  title: text,
  distanceInMeters: figure,
  actionNumCount: figure,
  /** Absent or empty on a day of rest. */
  actionContent: optional(whole(planAction)),
  /** The exercise recorded for that day, once there is one. */
  exerciseId: optional(text),
} as const;
export type DayPlan = Shaped<typeof dayPlan>;

export const runningSportPlan = {
  plannedStartDate: required(moment),
  planType: figure as Reader<PlanType>,
  dayPlanContent: whole(dayPlan),
  dayNumCount: figure,
} as const;
export type RunningSportPlan = Shaped<typeof runningSportPlan>;

/** The action that the runner is at. */
export const planActionStatus = {
  actionType: figure as Reader<ActionType>,
  currentLap: figure,
  totalLaps: figure,
  lowHeart: figure,
  highHeart: figure,
} as const;
export type PlanActionStatus = Shaped<typeof planActionStatus>;

// What the watch keeps of the last days, one entry a day. A record without its time or its measure is none.

/** A day of readings: averaged ones, and further ones that are only of use today. */
export type WatchHistoryDay<Averaged, Other = Averaged> = {
  date: string;
  items: { avgValues: Averaged[]; otherValues: Other[] };
};

function historyDay<Averaged extends Shape, Other extends Shape>(averaged: Averaged, other: Other) {
  const shape: Shape = { date: moment, items: { avgValues: [averaged], otherValues: [other] } };
  return (told: unknown) => readAs(shape, told) as WatchHistoryDay<Shaped<Averaged>, Shaped<Other>>;
}

const reading = { timestamp: moment, value: required(figure) } as const;
export type Reading = Shaped<typeof reading>;

const readingWithRange = { ...reading, max: measure, min: measure } as const;

function averagedReading(told: unknown) {
  const { timestamp, value, max = value, min = value } = readAs(readingWithRange, told);
  return { timestamp, value, max, min };
}
export type AveragedReading = Shaped<typeof averagedReading>;

const calorieReading = {
  timestamp: moment,
  restCaloriesValue: figure,
  activityCaloriesValue: figure,
} as const;
export type CalorieReading = Shaped<typeof calorieReading>;

const movementReading = {
  timestamp: moment,
  activityCaloriesValue: figure,
  exerciseTimeValue: figure,
  stepCountValue: figure,
} as const;
export type MovementReading = Shaped<typeof movementReading>;

/** Of heart rate or stress. */
export const readingsDay = historyDay(averagedReading, reading);
export type HeartRateDay = Shaped<typeof readingsDay>;
export type StressDay = HeartRateDay;

export const calorieDay = historyDay(calorieReading, calorieReading);
export type CalorieDay = Shaped<typeof calorieDay>;

export const activityMonitorDay = historyDay(movementReading, movementReading);
export type ActivityMonitorDay = Shaped<typeof activityMonitorDay>;

export const pedometerDay = {
  date: moment,
  /** Steps. */
  pedometer: required(figure),
  /** Kilocalories. */
  calorie: figure,
  /** Metres. */
  distance: figure,
} as const;
export type PedometerDay = Shaped<typeof pedometerDay>;

export const spo2Day = { date: moment, items: [{ date: moment, spo2Value: required(figure) }] } as const;
export type Spo2Day = Shaped<typeof spo2Day>;

export const watchSleep = {
  lightSleepMinutes: figure,
  deepSleepMinutes: figure,
  remSleepMinutes: figure,
  wakeUpMinutes: figure,
  totalSleepMinutes: figure,
  sleepScore: figure,
  breathQuality: figure,
  awrrStatus: figure,
  /** The stages: 1 awake, 2 light, 3 deep, 4 REM. */
  items: [{ startItem: moment, endItem: moment, typeItem: figure }],
  /** Breaths per minute. */
  respiratoryRateItems: [{ date: moment, value: required(figure) }],
} as const;

export const watchSleepRecord = { date: moment, sleep: required(watchSleep) } as const;
export type WatchSleepRecord = Shaped<typeof watchSleepRecord>;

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

export const firmwareUpdateStatus = {
  status: required(figure) as Reader<BrevanoFirmwareUpgradeStatus>,
  /** The percentage of the phase. */
  info: unread<number | string>,
} as const;
export type FirmwareUpdateStatus = Shaped<typeof firmwareUpdateStatus>;

export const watchFaceTransfer = {
  status: required(figure) as Reader<BrevanoWatchFaceTransferEventStatus>,
  progress: measure,
} as const;
export type WatchFaceTransfer = Shaped<typeof watchFaceTransfer>;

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
