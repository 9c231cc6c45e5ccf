/** A browser names no kind of network, and not every one a battery: both are good enough unless `simulator.phone` says otherwise. */
export const phoneCondition = {
  isOnWifi: async () => navigator.onLine && (globalThis.simulator?.phone?.isOnWifi ?? true),
  batteryLevel: async () => globalThis.simulator?.phone?.batteryLevel ?? 1,
};
