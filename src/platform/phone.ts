import { brand, modelName, osName, osVersion } from 'expo-device';
import { system } from 'ui-kit/base';
import { expo } from '../../app.json';

/** The phone that the app runs on, for those who are to help its user. */
export const phone = {
  brand: brand ?? '',
  /** Such as "iPhone SE"; a browser tells none. */
  model: modelName ?? '',
  system: osName ?? '',
  systemVersion: osVersion ?? '',
  appId: system.isIos ? expo.ios.bundleIdentifier : expo.android.package,
};
