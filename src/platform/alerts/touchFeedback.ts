import {
  AndroidHaptics,
  ImpactFeedbackStyle,
  impactAsync,
  NotificationFeedbackType,
  notificationAsync,
  performAndroidHapticsAsync,
} from 'expo-haptics';
import { system } from 'ui-kit/base';

const KINDS = {
  rigid: { android: AndroidHaptics.Long_Press, ios: () => impactAsync(ImpactFeedbackStyle.Rigid) },
  impactLight: { android: AndroidHaptics.Context_Click, ios: () => impactAsync(ImpactFeedbackStyle.Light) },
  impactMedium: { android: AndroidHaptics.Virtual_Key, ios: () => impactAsync(ImpactFeedbackStyle.Medium) },
  notificationError: {
    android: AndroidHaptics.Reject,
    ios: () => notificationAsync(NotificationFeedbackType.Error),
  },
};

/** Lets the user feel a touch, where the phone can and its settings allow it. */
export function touchFeedback(kind: keyof typeof KINDS) {
  const { android, ios } = KINDS[kind];
  (system.isIos ? ios() : performAndroidHapticsAsync(android))
    // Older phones don't know every kind.
    .catch(() => performAndroidHapticsAsync(AndroidHaptics.Long_Press))
    .catch(() => {});
}
