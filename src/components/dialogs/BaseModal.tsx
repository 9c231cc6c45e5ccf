/*
 * Passes its props unchanged to the kit's modal and gives each dialog built on it the app-wide
 * close event as well.
 */
import type { ComponentProps } from 'react';
import { BrevanoBaseModal } from 'ui-kit';
import { useCloseOnAppEvent } from './useCloseOnAppEvent';

type BaseModalProps = ComponentProps<typeof BrevanoBaseModal>;

/** The frame of the app's dialogs. */
export function BaseModal(props: BaseModalProps) {
  useCloseOnAppEvent(props);
  return <BrevanoBaseModal {...props} />;
}
