import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useUserSettingsContext } from '@/container';
import { sleep, startAll } from '@/core/async';
import type { UserSettings } from '@/core/backend/WatchSettings';
import { actionsOf } from '@/core/store';

const NEXT_TRY = 3000;

/**
 * Whether a step shows the user's own settings. When his document couldn't be read after the connection it shows
 * defaults, which must not take their place: it is asked for until it comes, and handed to the step's store.
 */
export function useOwnSettings(apply: (settings: UserSettings, sendToWatch: boolean) => unknown) {
  const { getUserSettings } = useUserSettingsContext(actionsOf);
  const [state, setState] = useState<'reading' | 'read' | 'unreadable'>('reading');
  const isWanted = useIsFocused() && state !== 'read';

  useEffect(() => {
    if (!isWanted) return;
    const stay = new AbortController();
    async function read() {
      const settings = await getUserSettings().catch(() => undefined);
      if (stay.signal.aborted) return;
      setState(settings ? 'read' : 'unreadable');
      if (settings) return startAll([() => apply(settings, false)]);
      await sleep(NEXT_TRY);
      if (!stay.signal.aborted) await read();
    }
    startAll([read]);
    return () => stay.abort();
  }, [isWanted, getUserSettings, apply]);

  return state;
}
