import { system } from 'ui-kit/base';
import { APP_LIST } from '@/core/constants/appList';
import { DEVICE_NAME, IDO_DEVICE_MODEL } from '@/core/constants/deviceModels';
import { isAppInstalled } from '@/platform/isAppInstalled';
import { Smartwatch } from '@/watch/Smartwatch';

export interface InstalledApp {
  title: string;
  /** The key of its switch. */
  service: string;
  iconName: string;
}

const MODELS_WITH_APPS = [...IDO_DEVICE_MODEL, DEVICE_NAME.TARN, DEVICE_NAME.KOVA_VESK_PIRO];

/** The titles that `APP_LIST` has under other names; one of those is enough. */
const OTHER_NAMES = new Map([
  ['whatsapp / wbusiness', ['whatsapp', 'whatsapp business']],
  ['itaú', ['itau']],
]);

async function isOnPhone(name: string) {
  // iOS doesn't tell which apps it has.
  if (system.isIos) return true;
  for (const listedName of OTHER_NAMES.get(name) ?? [name]) {
    const pkgName = APP_LIST[listedName]?.pkgName;
    if (pkgName && (await isAppInstalled(pkgName))) return true;
  }
  return false;
}

/** The apps on this phone whose notifications the model can show, in the watch module's order. */
export async function getInstalledAppsFromModel(model?: string | null) {
  const apps: InstalledApp[] = [];
  if (!model || !MODELS_WITH_APPS.includes(model)) return apps;
  for (const title of await Smartwatch.getNotificationListByModel(model)) {
    const name = title.toLowerCase();
    if (await isOnPhone(name)) apps.push({ title, service: title, iconName: name });
  }
  return apps;
}
