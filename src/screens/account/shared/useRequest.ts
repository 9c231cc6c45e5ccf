import { useState } from 'react';
import { useLatestState } from '@/core/store';

/** Whether an operation fails with the answer or with the whole request, it tells the status alike. */
const statusOf = (failure: unknown) =>
  failure instanceof Object && 'status' in failure ? Number(failure.status) : 0;

/** What a screen asks of the backend, one thing at a time: what is pressed meanwhile does nothing. */
export function useRequest() {
  const [isBusy, setBusy, getBusy] = useLatestState(false);
  const [hasFailed, setFailed] = useState(false);

  /** A failure with a status that isn't among the refusals opens the generic dialog. */
  function send(request: () => Promise<unknown>, refusals: { [status: number]: () => void } = {}) {
    if (getBusy()) return;
    setBusy(true);
    request()
      .catch((failure) => (refusals[statusOf(failure)] ?? (() => setFailed(true)))())
      .finally(() => setBusy(false));
  }

  return { isBusy, send, hasFailed, dismissFailure: () => setFailed(false) };
}
