import type { KeyboardEvent } from 'react';
import type { AccessibilityProps, Role } from 'react-native';

/** The key that presses a control of this role. A browser knows it only for its own elements, such as buttons. */
const KEYS: { [role in Role]?: string } = { link: 'Enter', checkbox: ' ', radio: ' ', switch: ' ', tab: ' ' };

/** What a control needs beyond its own properties to be told and worked like any other. */
export function controlProps({ role = 'button', ...state }: AccessibilityProps) {
  return {
    // A phone's button can be selected, a browser's only pressed.
    ...(role === 'button' && { 'aria-selected': undefined, 'aria-pressed': state['aria-selected'] }),
    // A browser's `Pressable` drops `aria-disabled`: a blocked control that answers a press with the reason needs it.
    accessibilityDisabled: state['aria-disabled'],
    onKeyDown(event: KeyboardEvent<HTMLElement>) {
      if (event.key !== KEYS[role] || event.target !== event.currentTarget) return;
      // Space would scroll the page.
      event.preventDefault();
      if (!event.repeat) event.currentTarget.click();
    },
  };
}
