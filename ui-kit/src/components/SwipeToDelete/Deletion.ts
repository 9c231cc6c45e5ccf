import type { AccessibilityProps } from 'react-native';

export type Deletion = {
  /** Tells a screen reader what it deletes. */
  name: string;
  onDelete: () => void;
};

/** For a card's main button: a phone's screen reader neither swipes the card nor finds what lies unseen behind it. */
export const offerToScreenReader = (deletion?: Deletion): AccessibilityProps | undefined =>
  deletion && {
    accessibilityActions: [{ name: 'delete', label: deletion.name }],
    onAccessibilityAction: ({ nativeEvent }) => nativeEvent.actionName === 'delete' && deletion.onDelete(),
  };
