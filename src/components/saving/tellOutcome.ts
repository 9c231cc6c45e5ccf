import { toastCustomError, toastCustomSuccess } from 'ui-kit';
import { inTime } from '@/core/async';
import { markSession } from '@/core/backend/client';

/** The backend nearly always answers or fails sooner: what takes longer waits for the watch. */
const TIME_TO_CONFIRM = 15000;
const NOT_CONFIRMED = 'O relógio ainda não confirmou a alteração. Verifique se ele está conectado.';

export interface Outcome {
  /** Said when it succeeded; nothing is said without it. */
  success?: string;
  successTime?: number;
  /** Said when it failed without a text for the user. */
  failure: string;
  /** Hears of a failure in the user's place. */
  onError?: () => void;
  /** No watch has a part in it: it may take its time, as an upload does. */
  isWithoutWatch?: boolean;
}

/**
 * Does it and tells the user what became of it, if he is still there. It has failed when it rejects or resolves with
 * false.
 */
export async function tellOutcome(
  operation: () => unknown,
  { success, successTime = 3000, failure, onError, isWithoutWatch = false }: Outcome,
) {
  const hasLeft = markSession();
  try {
    const result = await (isWithoutWatch ? operation() : inTime(operation(), TIME_TO_CONFIRM, NOT_CONFIRMED));
    if (result === false) throw undefined;
    if (success && !hasLeft()) toastCustomSuccess({ title: success, visibilityTime: successTime });
  } catch (reason) {
    if (hasLeft()) return;
    if (onError) onError();
    else toastCustomError({ title: typeof reason === 'string' && reason ? reason : failure });
  }
}
