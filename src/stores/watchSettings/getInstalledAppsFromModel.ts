import { system } from 'ui-kit/base';
import { hasTrait } from '@/core/capabilities';
import { APP_LIST } from '@/core/constants/appList';
import { isAppInstalled } from '@/platform/isAppInstalled';
import { modelNamed } from '@/watch/modelNamed';
import { Smartwatch } from '@/watch/Smartwatch';

export interface InstalledApp {
  title: string;
  /** The key of its switch. */
  service: string;
  iconName: string;
}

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
export async function getInstalledAppsFromModel(name?: string | null) {
  const apps: InstalledApp[] = [];
  const model = modelNamed(name);
  if (!model || hasTrait(model, 'lacksAppNotifications')) return apps;
  for (const title of await Smartwatch.getNotificationListByModel(model)) {
    const iconName = title.toLowerCase();
    if (await isOnPhone(iconName)) apps.push({ title, service: title, iconName });
  }
  return apps;
}
