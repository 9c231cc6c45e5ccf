import { hideKeyboard } from 'ui-kit/base';

/** When a form may be sent, and what sends it. */
export type WayOn = { canContinue: boolean; onContinue: () => void };

export function leadOn({ canContinue, onContinue }: WayOn) {
  if (!canContinue) return;
  // What the answer has to say may lie beneath it.
  hideKeyboard();
  onContinue();
}

/** The properties of a form's last field: its Enter does what the form's button does. */
export const lastField = (wayOn: WayOn) => ({ blurOnSubmit: false, onSubmitEditing: () => leadOn(wayOn) });
