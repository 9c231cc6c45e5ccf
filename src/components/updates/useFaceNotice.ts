import { toastCustomSuccess } from 'ui-kit';
import { useEvaluationContext } from '@/container';
import { actionsOf } from '@/core/store';

/** Tells that a face was sent or deleted. Once that was read it counts towards asking for a rating. */
export function useFaceNotice() {
  const { bumpDisplayCounter } = useEvaluationContext(actionsOf);
  return (title: string) => toastCustomSuccess({ title, visibilityTime: 3000, onHide: bumpDisplayCounter });
}
