import { useRef, useState } from 'react';
import { toastCustomError } from 'ui-kit';
import { useSyncHandlerContext, useUserSettingsContext } from '@/container';
import { sleep } from '@/core/async';
import { actionsOf } from '@/core/store';

const LONGEST_PAUSE = 60000;

type Work = (onProgress: () => void) => Promise<boolean>;

/** Waits for work as long as it gets on. It has failed when it is given up, or a minute brings no progress. */
function follow(work: Work) {
  let timer: ReturnType<typeof setTimeout>;
  let giveUp = () => {};
  const outcome = new Promise<boolean>((resolve) => {
    giveUp = () => resolve(false);
    function waitOn() {
      clearTimeout(timer);
      timer = setTimeout(giveUp, LONGEST_PAUSE);
    }
    waitOn();
    work(waitOn).then(resolve, giveUp);
  }).finally(() => clearTimeout(timer));
  return { outcome, giveUp };
}

/** Hands every setting to the watch, one at a time, and tells how far it is. */
export function useFullSettingsSync() {
  const { renewUserSettings } = useUserSettingsContext(actionsOf);
  const { syncUserSettings } = useSyncHandlerContext(actionsOf);
  const [isVisible, setIsVisible] = useState(false);
  const [progress, setProgress] = useState(0);
  const running = useRef<ReturnType<typeof follow>>(undefined);

  async function handOver(onProgress: () => void) {
    const userSettings = await renewUserSettings();
    return syncUserSettings({
      userSettings,
      shouldRunFullSync: true,
      onProgress(done, total) {
        onProgress();
        if (total > 0) setProgress(done / total);
      },
    });
  }

  async function start() {
    if (running.current) return;
    running.current = follow(handOver);
    setIsVisible(true);
    if (await running.current.outcome) await sleep(1000);
    else toastCustomError({ title: 'Não foi possível atualizar as configurações. Tente novamente.' });
    setIsVisible(false);
    await sleep(1000);
    setProgress(0);
    running.current = undefined;
  }

  return { isVisible, progress, start, giveUp: () => running.current?.giveUp() };
}
