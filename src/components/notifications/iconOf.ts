/*
 * Finds the picture for a row of the notification list. On iOS a small table of exceptions is
 * asked first, then the common table, and a name found in neither gets the picture 'blocks', so a
 * new app needs no entry to be shown.
 */
import { system } from 'ui-kit/base';
import { notifications } from '@/assetsV2/notifications';

/** By a switch's key, or by an app's title in lower case. */
const APP_SERVICE_TO_IMAGE: Readonly<Record<string, keyof typeof notifications>> = {
  BT_CALL: 'phone',
  CALLS: 'phone',
  SMS: 'message',
  CALENDAR: 'calendarApple',
  ALARM: 'alarmSamsung',
  email: 'appleMail',
  outlook: 'outlook',
  facebook: 'facebook',
  x: 'twitter',
  'whatsapp business': 'whatsappBusiness',
  whatsapp: 'whatsapp',
  'whatsapp / wbusiness': 'whatsapp',
  messenger: 'messenger',
  instagram: 'instagram',
  linkedin: 'linkedin',
  skype: 'skype',
  telegram: 'telegram',
  pinterest: 'pinterest',
  slack: 'slack',
  tumblr: 'tumblr',
  youtube: 'youtube',
  snapchat: 'snapchat',
  gmail: 'gmail',
  amazon: 'amazon',
  uber: 'uber',
  'youtube music': 'youtube',
  'google meet': 'googleMeet',
  aliexpress: 'aliexpress',
  shopee: 'shopee',
  '99 taxi': 'app99Taxi',
  'uber eats': 'uberEats',
  ifood: 'ifood',
  rappi: 'rappi',
  'mercado livre': 'mercadoLivre',
  magalu: 'magalu',
  americanas: 'americanas',
  yahoo: 'yahoo',
  tiktok: 'tiktok',
  enjoei: 'enjoei',
  teams: 'teams',
  'google calendar': 'googleCalendar',
  prime: 'primeVideo',
  itaú: 'Itau',
  'microsoft to do': 'MicrosoftToDo',
  nubank: 'NU',
  'google task': 'GoogleTasks',
  shein: 'Shein',
  netflix: 'netflix',
};

/**
 * Holds only what differs: ALARM gives 'alarm' here and 'alarmSamsung' elsewhere, while SMS isn't
 * listed and falls through to 'message' on both.
 */
const ON_IOS: typeof APP_SERVICE_TO_IMAGE = { ALARM: 'alarm' };

/**
 * The match is exact: 'instagram' finds its picture, 'Instagram' would get 'blocks', so app titles
 * must come in lower case.
 */
export const iconOf = (iconName: string) =>
  notifications[(system.isIos && ON_IOS[iconName]) || APP_SERVICE_TO_IMAGE[iconName] || 'blocks'];
