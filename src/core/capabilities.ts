import type { ImageSourcePropType } from 'react-native';
import { assets } from '@/assetsV2';
import { FUNCTIONALITY_NAME } from './constants/activities';
import { DEVICE_MODEL, DEVICE_MODELS, type DeviceModel, isDeviceModel } from './constants/deviceModels';

type Feature = {
  /** The title of the feature's card, and the feature's identity: a blank at its end counts. */
  LABEL: string;
  /** The screen that the card opens. */
  ROUTE?: string;
  ICON?: ImageSourcePropType;
  ICON_END?: ImageSourcePropType;
};

const { general, navigation } = assets;

const features = <Name extends string>(table: Record<Name, Feature>) => table;

/** Every feature that a watch can have. */
export const DEVICE = features({
  NOTIFICATION: { LABEL: 'Notificações', ROUTE: 'Notifications', ICON: general.notification },
  GESTURE: { LABEL: 'Levantar o pulso para ligar a tela', ICON: general.gesture },
  MUSIC: { LABEL: 'Controle de música', ICON: general.music },
  FIND_PHONE: { LABEL: 'Localizar telefone', ICON: general.findPhone },
  FIND_PHONE_OVERLAY_PERMISSION: { LABEL: 'Localizar telefone ', ICON: general.findPhone },
  NOT_DISTURB: { LABEL: 'Não perturbe', ICON: general.notDisturb },
  AUTOMATIC_NOT_DISTURB: { LABEL: 'Não perturbe ', ICON: general.notDisturb },
  TIME_FORMAT: { LABEL: 'Formato de hora', ICON: general.timeFormat },
  DISTANCE_UNIT: { LABEL: 'Unidade de distância', ICON: general.distanceUnit },
  SCREEN_TIME: { LABEL: 'Tempo de tela', ICON: general.screentime },
  CAMERA_CONTROL: { LABEL: 'Controle de câmera', ROUTE: 'Camera', ICON: general.cameraControl },
  CAMERA_CONTROL_BY_DEVICE: { LABEL: 'Controle de câmera do dispositivo' },
  SWITCH_WATCH_DISPLAY: {
    LABEL: 'Troca de mostradores',
    ROUTE: 'SwitchWatchDisplay',
    ICON: general.displayGalery,
  },
  DISPLAY_GALERY: { LABEL: 'Galeria de Mostradores', ROUTE: 'DisplayGallery', ICON: general.displayGalery },
  FAVORITE_DISPLAY_GALLERY: { LABEL: 'Seus mostradores' },
  CUSTOM_DISPLAY_GALLERY: { LABEL: 'Álbum de fotos' },
  INTO_WATCH_DISPLAYS: { LABEL: 'Mostradores do relógio' },
  SEDENTARISM: { LABEL: 'Alerta de sedentarismo ', ROUTE: 'Sedentarism', ICON: general.sedentarism },
  MOVEMENT_REMINDER: {
    LABEL: 'Alerta de sedentarismo',
    ROUTE: 'MovementReminder',
    ICON: general.sedentarism,
  },
  AUTOMATIC_HR: { LABEL: 'Batimento automático', ROUTE: 'HeartRateSettings', ICON: general.maxHeartRate },
  AUTOMATIC_SPO2: { LABEL: 'Oxigenação automática', ROUTE: 'AutomaticSpo2', ICON: general.spo2Icon },
  REMINDER: { LABEL: 'Alarme', ROUTE: 'Reminder', ICON: general.reminder, ICON_END: general.reminderEnd },
  MENSTRUAL_CYCLE: { LABEL: 'Ciclo menstrual', ROUTE: 'MenstrualCycle', ICON: general.menstrualCycle },
  SMART_WORKOUT: {
    LABEL: 'Início automático de exercício',
    ROUTE: 'SmartWorkout',
    ICON: general.smartWorkout,
  },
  AUTOMATIC_PAUSE_AND_END_ACTIVITY: {
    LABEL: 'Configurar exercício automático',
    ROUTE: 'AutomaticPauseAndEndActivity',
    ICON: general.smartWorkoutPauseEnd,
  },
  ACTIVITIES_ON_WATCH: {
    LABEL: 'Exercícios no relógio',
    ROUTE: 'ActivitiesOnTheWatch',
    ICON: general.activitiesOnTheWatch,
  },
  ACTIVITIES_PROPERTIES_ON_WATCH: {
    LABEL: 'Definir métricas',
    ROUTE: 'ActivitiesPropertiesOnTheWatch',
    ICON: general.activitiesPropertiesOnTheWatch,
  },
  AGPS_UPDATE: { LABEL: 'Atualizar A-GPS', ROUTE: 'AgpsUpdate', ICON: general.agpsUpdate },
  EPO_GPS_UPDATE: { LABEL: 'Atualizar GPS', ROUTE: 'AgpsUpdate', ICON: general.agpsUpdate },
  MAX_HEART_RATE: { LABEL: 'Batimento máximo', ICON: general.maxHeartRate },
  FIRMWARE_UPDATE: { LABEL: 'Atualizar relógio', ROUTE: 'FirmwareUpdate', ICON: general.firmwareUpdate },
  RESET_WATCH: { LABEL: 'Resetar relógio', ICON: navigation.restart },
  DISCONNECT: { LABEL: 'Desconectar relógio', ICON: general.watchDisconnected },
  WATER_REMINDER: { LABEL: 'Lembrete de água', ROUTE: 'WaterReminder', ICON: general.water },
  HAND_WASHING_REMINDER: {
    LABEL: 'Alerta de lavar as mãos',
    ROUTE: 'HandWashingReminder',
    ICON: general.handWashingIcon,
  },
  AUTOMATIC_STRESS: { LABEL: 'Estresse automático', ICON: general.stress },
  AUTOMATIC_BRIGHTNESS: { LABEL: 'Brilho Automático', ICON: general.automaticBrightness },
  SCREEN_BRIGHTNESS: { LABEL: 'Brilho de tela', ICON: general.automaticBrightness },
  SEARCH_WATCH: { LABEL: 'Procurar relógio', ICON: general.searchGreen },
  DEVICE_HIGHLIGHTS: {
    LABEL: 'Destaques do relógio',
    ROUTE: 'DeviceHighlights',
    ICON: general.deviceHighlight,
  },
  SLEEP_SCORE: { LABEL: 'Score de sono' },
  REM_SLEEP: { LABEL: 'Sono REM' },
  SLEEP_RESPIRATION_RATE: { LABEL: 'Taxa de Respiração de Sono' },
  SYNC_SETTINGS: { LABEL: 'Configuração de sincronização', ICON: general.syncSettings },
  SET_GOALS_ON_WATCH: { LABEL: 'Definir metas no relógio' },
  BT_CALL: { LABEL: 'Chamadas Bluetooth' },
});

// What each model can do.

export const DEFAULT: readonly string[] = [
  DEVICE.NOTIFICATION.LABEL,
  DEVICE.TIME_FORMAT.LABEL,
  DEVICE.FIRMWARE_UPDATE.LABEL,
  DEVICE.RESET_WATCH.LABEL,
  DEVICE.DISCONNECT.LABEL,
  DEVICE.SYNC_SETTINGS.LABEL,
];

const WITH_SLEEP: readonly string[] = [
  ...DEFAULT,
  DEVICE.REMINDER.LABEL,
  FUNCTIONALITY_NAME.SLEEP_TAB,
  FUNCTIONALITY_NAME.MONITORING_SLEEP,
  FUNCTIONALITY_NAME.SLEEP_GOAL,
  FUNCTIONALITY_NAME.TRAIN_WITH_US,
  DEVICE.DISTANCE_UNIT.LABEL,
];

const COMMON: readonly string[] = [...WITH_SLEEP, DEVICE.ACTIVITIES_ON_WATCH.LABEL];

export const SELA_GPS: readonly string[] = [
  ...DEFAULT,
  DEVICE.REMINDER.LABEL,
  DEVICE.GESTURE.LABEL,
  FUNCTIONALITY_NAME.BLOOD_PREASURE,
  DEVICE.CAMERA_CONTROL.LABEL,
  DEVICE.SEDENTARISM.LABEL,
];

export const SELA_SPORT: readonly string[] = [
  ...COMMON,
  DEVICE.NOT_DISTURB.LABEL,
  DEVICE.CAMERA_CONTROL.LABEL,
  DEVICE.SWITCH_WATCH_DISPLAY.LABEL,
  DEVICE.SEDENTARISM.LABEL,
  DEVICE.SCREEN_BRIGHTNESS.LABEL,
  DEVICE.GESTURE.LABEL,
];

export const KOVA: readonly string[] = [
  ...COMMON,
  DEVICE.NOT_DISTURB.LABEL,
  DEVICE.MENSTRUAL_CYCLE.LABEL,
  DEVICE.MUSIC.LABEL,
  DEVICE.FIND_PHONE.LABEL,
  DEVICE.SEDENTARISM.LABEL,
  DEVICE.GESTURE.LABEL,
];

const PREMIUM: readonly string[] = [
  ...COMMON,
  DEVICE.AUTOMATIC_NOT_DISTURB.LABEL,
  DEVICE.MENSTRUAL_CYCLE.LABEL,
  DEVICE.MUSIC.LABEL,
  DEVICE.FIND_PHONE.LABEL,
  DEVICE.DISPLAY_GALERY.LABEL,
  DEVICE.CUSTOM_DISPLAY_GALLERY.LABEL,
  DEVICE.INTO_WATCH_DISPLAYS.LABEL,
  DEVICE.MOVEMENT_REMINDER.LABEL,
  DEVICE.SMART_WORKOUT.LABEL,
  DEVICE.AUTOMATIC_PAUSE_AND_END_ACTIVITY.LABEL,
  DEVICE.WATER_REMINDER.LABEL,
  DEVICE.AUTOMATIC_HR.LABEL,
  DEVICE.AUTOMATIC_STRESS.LABEL,
  DEVICE.HAND_WASHING_REMINDER.LABEL,
  DEVICE.DEVICE_HIGHLIGHTS.LABEL,
  DEVICE.MAX_HEART_RATE.LABEL,
  DEVICE.ACTIVITIES_PROPERTIES_ON_WATCH.LABEL,
  DEVICE.SLEEP_SCORE.LABEL,
  DEVICE.REM_SLEEP.LABEL,
  DEVICE.CAMERA_CONTROL_BY_DEVICE.LABEL,
];

export const KOVA_VESK: readonly string[] = [...PREMIUM, DEVICE.AUTOMATIC_SPO2.LABEL];

export const KOVA_VESK_GPS: readonly string[] = [
  ...PREMIUM,
  DEVICE.EPO_GPS_UPDATE.LABEL,
  DEVICE.SLEEP_RESPIRATION_RATE.LABEL,
  DEVICE.SET_GOALS_ON_WATCH.LABEL,
  DEVICE.BT_CALL.LABEL,
];

export const KOVA_GPS: readonly string[] = [
  ...COMMON,
  DEVICE.NOT_DISTURB.LABEL,
  DEVICE.MENSTRUAL_CYCLE.LABEL,
  DEVICE.MUSIC.LABEL,
  DEVICE.FIND_PHONE.LABEL,
  DEVICE.DISPLAY_GALERY.LABEL,
  DEVICE.FAVORITE_DISPLAY_GALLERY.LABEL,
  DEVICE.AGPS_UPDATE.LABEL,
  DEVICE.SMART_WORKOUT.LABEL,
  DEVICE.MOVEMENT_REMINDER.LABEL,
  DEVICE.GESTURE.LABEL,
  DEVICE.SLEEP_SCORE.LABEL,
];

export const TARN: readonly string[] = [
  ...WITH_SLEEP,
  DEVICE.AUTOMATIC_NOT_DISTURB.LABEL,
  DEVICE.GESTURE.LABEL,
  DEVICE.DISPLAY_GALERY.LABEL,
  DEVICE.FAVORITE_DISPLAY_GALLERY.LABEL,
  DEVICE.CAMERA_CONTROL.LABEL,
  DEVICE.MOVEMENT_REMINDER.LABEL,
  DEVICE.AUTOMATIC_HR.LABEL,
  DEVICE.SCREEN_TIME.LABEL,
  DEVICE.WATER_REMINDER.LABEL,
];

export const KOVA_VESK_PIRO: readonly string[] = [
  ...DEFAULT,
  DEVICE.DISPLAY_GALERY.LABEL,
  DEVICE.MENSTRUAL_CYCLE.LABEL,
  DEVICE.SEDENTARISM.LABEL,
  DEVICE.MUSIC.LABEL,
  DEVICE.FIND_PHONE_OVERLAY_PERMISSION.LABEL,
  DEVICE.AUTOMATIC_STRESS.LABEL,
  DEVICE.REM_SLEEP.LABEL,
  DEVICE.CAMERA_CONTROL.LABEL,
  DEVICE.CAMERA_CONTROL_BY_DEVICE.LABEL,
  DEVICE.DISTANCE_UNIT.LABEL,
  DEVICE.CUSTOM_DISPLAY_GALLERY.LABEL,
  DEVICE.FAVORITE_DISPLAY_GALLERY.LABEL,
];

const FEATURES_BY_MODEL: Readonly<Record<DeviceModel, readonly string[]>> = {
  [DEVICE_MODEL.SELA_GPS]: SELA_GPS,
  [DEVICE_MODEL.SELA_SPORT]: SELA_SPORT,
  [DEVICE_MODEL.KOVA]: KOVA,
  [DEVICE_MODEL.KOVA_VESK]: KOVA_VESK,
  [DEVICE_MODEL.KOVA_VESK_GPS]: KOVA_VESK_GPS,
  [DEVICE_MODEL.KOVA_GPS]: KOVA_GPS,
  [DEVICE_MODEL.TARN]: TARN,
  [DEVICE_MODEL.KOVA_VESK_PIRO]: KOVA_VESK_PIRO,
};

/** Whether a watch of the model has the feature. */
export const checkFeatureByDevice = (model: string | null, feature: string) =>
  (isDeviceModel(model) ? FEATURES_BY_MODEL[model] : DEFAULT).includes(feature);

/** What a watch does differently from most others. What has a card on the device tab is a feature instead. */
export type Trait =
  // Its connection.
  /** It also connects as a headset does, and takes longer for it. */
  | 'connectsAsHeadset'
  /** It asks its wearer whether to connect. */
  | 'asksToConnect'
  /** Lost during an exercise, it is looked for five minutes and not 15 seconds. */
  | 'returnsLate'
  /** It can be found by its vibration. */
  | 'vibratesWhenSought'
  /** It shows no notifications of single apps. */
  | 'lacksAppNotifications'

  // Exercises.
  /** They begin and end by the watch's own button. */
  | 'exercisesByButton'
  /** It needs the whole countdown to begin. The others are told as it ends. */
  | 'startsSlowly'
  /** It begins only when its own countdown is over. */
  | 'countsDownItself'
  /** It warns when the heart beats faster than the user has set. */
  | 'warnsOfHeartRate'
  /** It also notices elliptical trainer and rowing machine by itself. */
  | 'noticesMachines'
  /** It knows how far a ride or a hike went only by the route. */
  | 'measuresRidesByRoute'
  | 'measuresHikesByRoute'
  /** It leads through a running plan. */
  | 'hasRunningPlans'
  /** Its exercises can belong to a running plan. */
  | 'recordsRunningPlans'
  /** Until its user chooses exercises for it, it gets those of `DEFAULT_PLATES`. The others keep theirs. */
  | 'takesDefaultPlates'
  /** After the first pairing nobody is asked which exercises it should offer. */
  | 'skipsExerciseChoice'

  // Health.
  | 'explainsAwakeTime'
  /** The history of its blood oxygen leads to the settings of the measuring. */
  | 'hasSpo2Settings'
  | 'lacksHourlyCalories'
  | 'lacksDistanceGoal'
  /** For exercise and for hours in movement. */
  | 'hasTimeGoals'

  // Settings.
  /** It holds its alarms itself, and is asked for them. Those of the others lie in the settings document. */
  | 'keepsAlarms'
  /** It is told how often to remind within a period; the others how many times from an hour on. */
  | 'remindsOfWaterInPeriod'
  /** "Não perturbe" can be set for single days. */
  | 'isQuietByDay'
  | 'lacksSedentarismDays'
  | 'lacksStressReminder'
  | 'lacksSpo2Alert'
  | 'lacksCycleReminder'
  | 'lacksOvulationReminder'
  /** The others offer the menstrual cycle to everybody. */
  | 'hidesCycleFromMen'
  /** It reminds of moving by a fixed number of steps. The others count with the user's goal. */
  | 'remindsOfFixedSteps'
  /** Its shutter works in the phone's own camera app; the others' in the app's camera screen. */
  | 'drivesPhoneCamera'
  /** The home tab's cards with settings can be put in order. */
  | 'ordersSettingsCards'

  // Watch faces and firmware.
  /** It doesn't tell which faces it holds. */
  | 'hidesFaces'
  /** The device tab has a card of its user's favourites. */
  | 'showsFavoriteFaces'
  /** It names a face after its number. */
  | 'numbersFaces'
  /** It always holds the gallery's fixed faces. */
  | 'holdsFixedFaces'
  /** The size of its firmware is told file by file. */
  | 'listsFirmwareFiles'
  /** It gets its firmware file by file; the others in one. */
  | 'takesFirmwareFiles';

const OF_BOTH_PREMIUM: readonly Trait[] = [
  'connectsAsHeadset',
  'warnsOfHeartRate',
  'recordsRunningPlans',
  'takesDefaultPlates',
  'hasSpo2Settings',
  'hasTimeGoals',
  'keepsAlarms',
  'remindsOfWaterInPeriod',
  'lacksOvulationReminder',
  'drivesPhoneCamera',
  'ordersSettingsCards',
  'listsFirmwareFiles',
];

const TRAITS_BY_MODEL: Readonly<Record<DeviceModel, readonly Trait[]>> = {
  [DEVICE_MODEL.SELA_GPS]: [
    'asksToConnect',
    'lacksAppNotifications',
    'exercisesByButton',
    'measuresRidesByRoute',
    'skipsExerciseChoice',
  ],
  [DEVICE_MODEL.SELA_SPORT]: ['measuresRidesByRoute'],
  [DEVICE_MODEL.KOVA]: ['measuresRidesByRoute'],
  [DEVICE_MODEL.KOVA_VESK]: [...OF_BOTH_PREMIUM, 'takesFirmwareFiles'],
  [DEVICE_MODEL.KOVA_VESK_GPS]: [...OF_BOTH_PREMIUM, 'noticesMachines', 'hasRunningPlans', 'isQuietByDay'],
  [DEVICE_MODEL.KOVA_GPS]: ['hasTimeGoals', 'ordersSettingsCards', 'showsFavoriteFaces', 'numbersFaces'],
  [DEVICE_MODEL.TARN]: [
    'vibratesWhenSought',
    'startsSlowly',
    'measuresRidesByRoute',
    'measuresHikesByRoute',
    'skipsExerciseChoice',
    'explainsAwakeTime',
    'hasSpo2Settings',
    'lacksDistanceGoal',
    'remindsOfFixedSteps',
    'showsFavoriteFaces',
    'hidesFaces',
    'holdsFixedFaces',
  ],
  [DEVICE_MODEL.KOVA_VESK_PIRO]: [
    'returnsLate',
    'startsSlowly',
    'countsDownItself',
    'hasSpo2Settings',
    'lacksHourlyCalories',
    'lacksSedentarismDays',
    'lacksStressReminder',
    'lacksSpo2Alert',
    'lacksCycleReminder',
    'lacksOvulationReminder',
    'hidesCycleFromMen',
    'hidesFaces',
  ],
};

/** Without a watch there is none. */
export const hasTrait = (model: string | null, trait: Trait) =>
  isDeviceModel(model) && TRAITS_BY_MODEL[model].includes(trait);

export const modelsWith = (trait: Trait): readonly string[] =>
  DEVICE_MODELS.filter((model) => hasTrait(model, trait));

export const COMMON_BT_DEVICE = modelsWith('connectsAsHeadset');

/** The features whose cards are closed while a sync runs. */
export const OPTIONS_LOCKED_BY_SYNC: readonly string[] = [
  DEVICE.NOT_DISTURB.LABEL,
  DEVICE.TIME_FORMAT.LABEL,
  DEVICE.DISTANCE_UNIT.LABEL,
  DEVICE.GESTURE.LABEL,
  DEVICE.FIRMWARE_UPDATE.LABEL,
  DEVICE.MUSIC.LABEL,
  DEVICE.FIND_PHONE.LABEL,
  DEVICE.FIND_PHONE_OVERLAY_PERMISSION.LABEL,
  DEVICE.SWITCH_WATCH_DISPLAY.LABEL,
  DEVICE.AUTOMATIC_NOT_DISTURB.LABEL,
  DEVICE.AUTOMATIC_BRIGHTNESS.LABEL,
  DEVICE.SCREEN_BRIGHTNESS.LABEL,
  DEVICE.NOTIFICATION.LABEL,
  DEVICE.SEDENTARISM.LABEL,
  DEVICE.MOVEMENT_REMINDER.LABEL,
  DEVICE.REMINDER.LABEL,
  DEVICE.CAMERA_CONTROL.LABEL,
  DEVICE.WATER_REMINDER.LABEL,
  DEVICE.AUTOMATIC_HR.LABEL,
  DEVICE.AUTOMATIC_STRESS.LABEL,
  DEVICE.MENSTRUAL_CYCLE.LABEL,
  DEVICE.SMART_WORKOUT.LABEL,
  DEVICE.ACTIVITIES_ON_WATCH.LABEL,
  DEVICE.AGPS_UPDATE.LABEL,
  DEVICE.AUTOMATIC_SPO2.LABEL,
  DEVICE.HAND_WASHING_REMINDER.LABEL,
  DEVICE.DEVICE_HIGHLIGHTS.LABEL,
  DEVICE.MAX_HEART_RATE.LABEL,
  DEVICE.ACTIVITIES_PROPERTIES_ON_WATCH.LABEL,
];
