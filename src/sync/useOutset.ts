import { markSession } from '@/core/backend/client';
import { DEBUG } from '@/core/consoleFormats';
import { PAIRSTATE } from '@/core/constants/watchState';
import { Logger } from '@/core/logger';
import { asError, reasonOf } from '@/core/reasonOf';
import { actionsOf } from '@/core/store';
import { crashReporting } from '@/platform/services/crashReporting';
import { markPairing } from '@/watch/markPairing';
import { usePairingContext } from '@/watch/pairing';

/** Answers what takes down the watch and the user with whom a long piece of work begins; nothing without a watch. */
export function useOutset() {
  const { getLink } = usePairingContext(actionsOf);

  return () => {
    const link = getLink();
    const { model } = link;
    if (!model) return;
    const hasLeft = markSession();
    const wasUnpaired = markPairing();
    const isAbandoned = () => hasLeft() || wasUnpaired() || getLink().model !== model;
    return {
      model,
      wasConnected: link.pairState === PAIRSTATE.CONNECTED,
      /** The sync's user has left since, or its watch was unpaired. */
      isAbandoned,
      /** Not even the connection has changed since, be it for a moment. */
      isUnchanged: () => !hasLeft() && getLink() === link,
      /** For a failure that the work survives. `name` is what the crash report goes by. */
      reporting: (line: string, name?: string) => (failure: unknown) => {
        if (isAbandoned()) return;
        Logger.log(DEBUG.BgRed, `${line}${reasonOf(failure)}`);
        crashReporting.recordError(asError(failure), name);
      },
    };
  };
}

export type Outset = NonNullable<ReturnType<ReturnType<typeof useOutset>>>;
