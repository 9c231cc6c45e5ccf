import { system } from 'ui-kit/base';
import { buildSettings } from '@/core/buildSettings';
import { redirectApp } from '@/core/redirectApp';

/** Opens the app's page in the phone's app store. */
export function openStorePage() {
  const address = system.isIos ? buildSettings.APP_STORE_URL : buildSettings.PLAY_STORE_URL;
  if (address) redirectApp(address).catch(() => {});
}
