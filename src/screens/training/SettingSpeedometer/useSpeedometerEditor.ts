import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { toastCustomError } from 'ui-kit';
import { useCloseScreen, useRequest, useSaveOnLeaving } from '@/components';
import { endUndoOffer } from '@/components/saving/offerUndo';
import { useUserSettingsContext } from '@/container';
import { sleep } from '@/core/async';
import { actionsOf } from '@/core/store';
import { timeSince } from '@/core/time';
import { editableOf, withValue } from './defaultData';

/** Milliseconds in which a second tap is meant for the same value, though another has taken its place. */
const DOUBLE_TAP = 300;

/** The user's choice can be edited once it has been read: what he adds to an unread one would replace it. */
export function useSpeedometerEditor() {
  const stored = useUserSettingsContext(({ data }) => data.speedometer);
  const { getSpeedometer, patchSpeedometer } = useUserSettingsContext(actionsOf);
  const [isRead, setIsRead] = useState(false);
  const [edited, setEdited] = useState<string[]>();
  const lastRemoval = useRef(0);
  const isFocused = useIsFocused();
  const closeScreen = useCloseScreen();

  async function readNewest() {
    // Who comes back at once finds what he changed a moment ago: its saving begins now, before the reading.
    endUndoOffer();
    await sleep(0);
    return getSpeedometer();
  }
  const { send } = useRequest(readNewest, {
    onAnswer({ read }) {
      setIsRead(read);
      if (read) return;
      toastCustomError({ title: 'Não foi possível carregar a configuração.' });
      closeScreen();
    },
  });
  const begin = useEffectEvent(() => {
    if (!isRead) send();
  });
  useEffect(() => {
    if (isFocused) begin();
  }, [isFocused]);

  const chosen = edited ?? editableOf(stored);

  return {
    chosen,
    isRead,
    add: (type: string) => setEdited(withValue(chosen, type)),
    remove(place: number) {
      if (timeSince(lastRemoval.current) < DOUBLE_TAP) return;
      lastRemoval.current = Date.now();
      setEdited(chosen.filter((_, other) => other !== place));
    },
    leave: useSaveOnLeaving({ getChanges: () => edited, save: patchSpeedometer, isWithoutWatch: true }),
  };
}
