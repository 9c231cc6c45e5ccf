import type { ImageSourcePropType } from 'react-native';
import { assets } from '@/assetsV2';
import { FUNCTIONALITY_NAME } from './constants/activities';
import { DEVICE_MODEL } from './constants/deviceModels';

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

const FEATURES_BY_MODEL = new Map<string | null, readonly string[]>([
  [DEVICE_MODEL.SELA_GPS, SELA_GPS],
  [DEVICE_MODEL.SELA_SPORT, SELA_SPORT],
  [DEVICE_MODEL.KOVA, KOVA],
  [DEVICE_MODEL.KOVA_VESK, KOVA_VESK],
  [DEVICE_MODEL.KOVA_VESK_GPS, KOVA_VESK_GPS],
  [DEVICE_MODEL.KOVA_GPS, KOVA_GPS],
  [DEVICE_MODEL.TARN, TARN],
  [DEVICE_MODEL.KOVA_VESK_PIRO, KOVA_VESK_PIRO],
]);

/** Whether a watch of the model has the feature. */
export const checkFeatureByDevice = (model: string | null, feature: string) =>
  (FEATURES_BY_MODEL.get(model) ?? DEFAULT).includes(feature);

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
