import { useEffect, useEffectEvent, useState } from 'react';
import { useNotificationContext } from '@/container';
import { actionsOf } from '@/core/store';
import type { InstalledApp } from '@/stores/watchSettings/getInstalledAppsFromModel';

type Options = {
  onSettled?: () => void;
  /** A change of it is a moment to look for apps that have been installed meanwhile. */
  refreshOn?: unknown;
};

/** The phone's apps that the model can show; undefined until they are known, and when they can't be listed. */
export function useInstalledApps(model: string | null, { onSettled, refreshOn }: Options = {}) {
  const { getInstalledAppsFromModel } = useNotificationContext(actionsOf);
  const [answer, setAnswer] = useState<{ model: string | null; apps?: InstalledApp[] }>();
  const tellSettled = useEffectEvent(() => onSettled?.());

  // biome-ignore lint/correctness/useExhaustiveDependencies: refreshOn only says when
  useEffect(() => {
    const stay = new AbortController();
    getInstalledAppsFromModel(model)
      .catch(() => undefined)
      .then((apps) => {
        if (stay.signal.aborted) return;
        setAnswer({ model, apps });
        tellSettled();
      });
    return () => stay.abort();
  }, [model, refreshOn, getInstalledAppsFromModel]);

  const isSettled = answer?.model === model;
  return { isSettled, apps: isSettled ? answer.apps : undefined };
}
