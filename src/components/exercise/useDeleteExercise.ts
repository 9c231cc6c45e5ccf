/*
 * Ties the deletion of one exercise to the shared undo flow, with texts and a callback that the
 * caller may replace.
 */
import { useExerciseContext } from '@/container';
import { startAll } from '@/core/async';
import { actionsOf } from '@/core/store';
import { LATEST_COUNT } from '@/exercise/useExerciseHistory';
import { useDeleteWithUndo } from '../saving/useDeleteWithUndo';

/** Deletes a past exercise from the account, unless the user undoes that. */
export function useDeleteExercise() {
  const { deleteExercise, getLatestActivity } = useExerciseContext(actionsOf);
  const { deleteWithUndo } = useDeleteWithUndo();
  return (id: string, { deletedTitle = 'Excluido com sucesso', onDeleted = () => {} } = {}) =>
    deleteWithUndo({
      title: 'Excluindo',
      deletedTitle,
      // The order matters: when the deletion fails, neither the callback nor the reload runs. The
      // reload isn't awaited.
      async remove() {
        await deleteExercise(id);
        onDeleted();
        startAll([() => getLatestActivity(LATEST_COUNT)]);
      },
    });
}
