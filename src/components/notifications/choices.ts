import type { WatchNotificationSwitches } from '@/bridge/records';
import { FIXED_APP_KEYS } from '@/core/constants/notificationKeys';
import { switchesOf } from '@/stores/watchSettings/notificationSwitches';

const { ALL_APPS } = FIXED_APP_KEYS;

/**
 * The switches that the user has set himself. What he chose for `ALL_APPS` goes for all that he hasn't set since, also
 * for apps that are listed only later.
 */
export type Choices = Partial<WatchNotificationSwitches>;

export const choose = (choices: Choices | undefined, key: string, isOn: boolean): Choices => ({
  ...(key !== ALL_APPS && choices),
  [key]: isOn,
});

export const withChoices = (initial: WatchNotificationSwitches, choices: Choices) =>
  switchesOf(Object.keys(initial), (key) => choices[key] ?? choices[ALL_APPS] ?? initial[key]);

export const areSameSwitches = (initial: WatchNotificationSwitches, final: WatchNotificationSwitches) =>
  Object.keys(final).every((key) => final[key] === initial[key]);
