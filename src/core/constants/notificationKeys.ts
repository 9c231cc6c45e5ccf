import { system } from 'ui-kit/base';
import { checkFeatureByDevice, DEVICE } from '../capabilities';

// The notification switches that stand for no app. Watch and settings document know them by these keys.

export const FIXED_PHONE_KEYS = { BT_CALL: 'BT_CALL', CALLS: 'CALLS', SMS: 'SMS' } as const;

export const FIXED_APP_KEYS = {
  CALENDAR: 'CALENDAR',
  ALARM: 'ALARM',
  ALL_APPS: 'ALL_APPS',
  OTHERS: 'OTHERS',
} as const;

/** Whether a watch rings as a headset does: the phone's Bluetooth settings decide on it, and no switch of ours. */
export const takesCallsByBluetooth = (model: string | null) =>
  !system.isIos && checkFeatureByDevice(model, DEVICE.BT_CALL.LABEL);
