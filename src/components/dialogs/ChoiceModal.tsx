/*
 * Wraps the kit's choice dialog so that the app's close event reaches it through its own
 * `closeCallback` while it is visible.
 */
import type { ComponentProps } from 'react';
import { BrevanoChoiceModal } from 'ui-kit';
import { useCloseOnAppEvent } from './useCloseOnAppEvent';

export type ChoiceModalProps<Value> = ComponentProps<typeof BrevanoChoiceModal<Value>>;

/** The app's dialog of radio cards. */
export function ChoiceModal<Value>(props: ChoiceModalProps<Value>) {
  useCloseOnAppEvent(props);
  return <BrevanoChoiceModal {...props} />;
}
