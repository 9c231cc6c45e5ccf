import { containerStore, unbuilt } from '@/core/store';

export function __useWatchInfoData() {
  return {
    data: {},
    actions: {
      getCacheFirmwareInfo: unbuilt,
      loadLiveDataCaches: unbuilt,
      loadSyncCaches: unbuilt,
      resetWatchInfo: unbuilt,
    },
  };
}

export const [WatchInfoStoreProvider, useWatchInfoContext] = containerStore(__useWatchInfoData);
