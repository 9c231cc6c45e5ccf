import { startAll } from '@/core/async';
import { useLatestState } from '@/core/store';
import { offerUndo } from './offerUndo';
import { tellOutcome } from './tellOutcome';

interface Deletion {
  title: string;
  /** Answers the store's promise. */
  remove: () => unknown;
  /** Said afterwards, where the title hasn't said already that it is deleted. */
  deletedTitle?: string;
  /**
   * Puts back into its place what the list dropped at once. Without it the item stays in the list until it is deleted,
   * and no other deletion begins meanwhile.
   */
  onUndo?: () => unknown;
}

/** Deletes what the user wants gone from a list, once he can't undo it any more. */
export function useDeleteWithUndo() {
  const [isDeleting, setIsDeleting, getIsDeleting] = useLatestState(false);

  async function removeUnlessUndone({ title, remove, deletedTitle, onUndo }: Deletion) {
    setIsDeleting(true);
    const isUndone = await offerUndo(title);
    // Whoever was told that it is deleted doesn't wait for it.
    if (isUndone || !deletedTitle) setIsDeleting(false);
    if (isUndone) return onUndo?.();
    await tellOutcome(remove, {
      success: deletedTitle,
      failure: 'Não foi possível excluir. Tente novamente.',
    });
    if (deletedTitle) setIsDeleting(false);
  }

  function deleteWithUndo(deletion: Deletion) {
    if (deletion.onUndo || !getIsDeleting()) startAll([() => removeUnlessUndone(deletion)]);
  }

  return { isDeleting, deleteWithUndo };
}
