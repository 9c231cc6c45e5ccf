import { useState } from 'react';
import { containerStore } from '@/core/store';
import { appVersion } from '@/platform/appVersion';

function useAppInfoData() {
  const [version, setVersion] = useState<string>();
  return {
    data: { version },
    actions: { getCacheAppInfo: () => setVersion(appVersion) },
  };
}

export const [AppInfoStoreProvider, useAppInfoContext] = containerStore(useAppInfoData);

export { useAppInfoData as __useAppInfoData };
