import { useEffect, useEffectEvent } from 'react';
import { appEventEmitter, CLOSE_MODAL_APP_EVENT } from './appEvents';

/** While one of the app's dialogs is open it can also be closed by the app itself. */
export function useCloseOnAppEvent({
  isVisible,
  closeCallback,
}: {
  isVisible: boolean;
  closeCallback?: () => void;
}) {
  const close = useEffectEvent(() => closeCallback?.());

  useEffect(() => {
    if (!isVisible) return;
    const subscription = appEventEmitter.addListener(CLOSE_MODAL_APP_EVENT, () => close());
    return () => subscription.remove();
  }, [isVisible]);
}
