import { type ComponentProps, useEffect, useEffectEvent } from 'react';
import { BrevanoBaseModal } from 'ui-kit';
import { appEventEmitter, CLOSE_MODAL_APP_EVENT } from './appEvents';

export type BaseModalProps = ComponentProps<typeof BrevanoBaseModal>;

/** The frame of the app's dialogs. While one is open it can also be closed by the app itself. */
export function BaseModal(props: BaseModalProps) {
  const { isVisible } = props;
  const close = useEffectEvent(() => props.closeCallback?.());

  useEffect(() => {
    if (!isVisible) return;
    const subscription = appEventEmitter.addListener(CLOSE_MODAL_APP_EVENT, () => close());
    return () => subscription.remove();
  }, [isVisible]);

  return <BrevanoBaseModal {...props} />;
}
