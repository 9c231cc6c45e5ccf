import { useRef } from 'react';
import { startAll } from '@/core/async';
import { useCloseScreen } from '../leaving/useCloseScreen';
import { GENERAL_MESSAGES, NOT_SAVED } from '../messages';
import { offerUndo } from './offerUndo';
import { type Outcome, tellOutcome } from './tellOutcome';

export interface SaveOnLeaving<Changes> extends Pick<Outcome, 'successTime' | 'onError' | 'isWithoutWatch'> {
  title?: 'Salvando...' | 'Salvando';
  /** What there is to save as the user leaves; undefined when nothing has changed. */
  getChanges: () => Changes | undefined;
  /** Answers the store's promise. */
  save: (changes: Changes) => unknown;
  onUndo?: () => unknown;
  /** The screen is there until `save` or `onUndo` closes it. */
  staysOpen?: boolean;
}

/**
 * The way out of a screen that saves when its user leaves: the action of its header's back button, and of the phone's
 * through `useBlockBackButtonOnFocus`.
 */
export function useSaveOnLeaving<Changes>({
  title = 'Salvando...',
  getChanges,
  save,
  onUndo,
  staysOpen = false,
  ...told
}: SaveOnLeaving<Changes>) {
  const closeScreen = useCloseScreen();
  const isSaving = useRef(false);

  async function saveUnlessUndone(changes: Changes) {
    isSaving.current = true;
    if (await offerUndo(title)) startAll([() => onUndo?.()]);
    else
      await tellOutcome(() => save(changes), {
        success: GENERAL_MESSAGES.savedSuccessfully,
        failure: NOT_SAVED,
        ...told,
      });
    isSaving.current = false;
  }

  return () => {
    if (isSaving.current) return;
    const changes = getChanges();
    if (changes !== undefined) startAll([() => saveUnlessUndone(changes)]);
    if (changes === undefined || !staysOpen) closeScreen();
  };
}
