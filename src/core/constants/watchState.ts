/** The connection of the watch, as the app sees it. */
export const PAIRSTATE = {
  DISCONNECTED: 'DISCONNECTED',
  SEARCHING: 'SEARCHING',
  CONNECTED: 'CONNECTED',
  DFU: 'DEVICE_FIRMWARE_UPDATE',
  DISCONNECTED_ON_ACTIVITY: 'DISCONNECTED_ON_ACTIVITY',
  DISCONNECTED_BLUETOOTH_OFF: 'DISCONNECTED_BLUETOOTH_OFF',
  UNKNOWN: 'UNKNOWN',
} as const;

/** The state texts of a watch's switch. */
export const SWITCH_STATUS = { ON: 'ON', OFF: 'OFF', DISABLED: '-' } as const;
