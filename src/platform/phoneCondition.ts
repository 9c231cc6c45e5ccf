import { getBatteryLevelAsync } from 'expo-battery';
import { getNetworkStateAsync, NetworkStateType } from 'expo-network';

/** What the phone needs for work that mustn't break off. */
export const phoneCondition = {
  async isOnWifi() {
    const network = await getNetworkStateAsync().catch(() => undefined);
    return network?.isConnected === true && network.type === NetworkStateType.WIFI;
  },
  /** From 0 to 1. A phone that can't tell counts as full: nobody could do anything about it. */
  async batteryLevel() {
    const level = await getBatteryLevelAsync().catch(() => -1);
    return level < 0 ? 1 : level;
  },
};
