import { system } from 'ui-kit/base';
import { buildSettings } from '@/core/buildSettings';
import { openPage } from './openPage';

/** Opens the app's page in the phone's app store. */
export const openStorePage = () =>
  openPage(system.isIos ? buildSettings.APP_STORE_URL : buildSettings.PLAY_STORE_URL);
