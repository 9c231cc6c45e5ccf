/*
 * Lets the user choose which apps may notify the watch, as the fourth step of the first pairing.
 * Confirming and skipping both write to the first-time settings, which useHandOver later passes
 * on. The step counts as loading until the apps are settled and the user's settings are no longer
 * being read, though not beyond LONGEST_WAIT.
 */
import { useRef, useState } from 'react';
import { NotificationsComponent } from '@/components';
import { areSameSwitches } from '@/components/notifications/choices';
import type { NotificationsComponentHandle } from '@/components/notifications/NotificationsComponent';
import { useFirstTimeSettingsContext, useNotificationContext, useUserSettingsContext } from '@/container';
import { startAll } from '@/core/async';
import { actionsOf } from '@/core/store';
import { useHasLasted } from '@/core/timers';
import { SettingsStep } from '../shared/SettingsStep';
import { useOwnSettings } from '../shared/useOwnSettings';

/** For the phone's apps and the user's settings, in milliseconds. */
const LONGEST_WAIT = 5000;

export function FirstPairingNotificationSettings() {
  const { data, actions } = useNotificationContext();
  const { setFirstTimeNotificationSettingsData: handOver } = useFirstTimeSettingsContext(actionsOf);
  const { setNotificationsInUserSettings } = useUserSettingsContext(actionsOf);
  const ownSettings = useOwnSettings(actions.setNotificationsFromUserSettings);
  const [areAppsSettled, setAppsSettled] = useState(false);
  // Turns true after five seconds and ends the loading, so that an app list or settings that never
  // come can't block the step.
  const isOverdue = useHasLasted(true, LONGEST_WAIT);
  const list = useRef<NotificationsComponentHandle>(null);
  // Without stored switches the list is told to begin with all of them on.
  const hasSwitches = Object.keys(data.notification).length > 0;

  function confirm() {
    if (!list.current) return;
    const { initialNotificationEnabled: initial, finalNotificationEnabled: final } =
      list.current.getNotificationEnabledData();
    // Edited switches are handed over in any case. Untouched ones need settings that were read, or
    // mere defaults would pass for the user's choice.
    if (ownSettings === 'read' || !areSameSwitches(initial, final)) handOver(final);
  }

  function skip() {
    // Stored switches win on a skip, and whatever was toggled on the list is dropped.
    if (hasSwitches) return handOver(data.notification);
    // Only after a successful read does an empty store mean that the user has no switches yet.
    if (!list.current || ownSettings !== 'read') return;
    // The initial switches, not the final ones, since a skip must not carry over what was toggled
    // before it.
    const allOn = list.current.getNotificationEnabledData().initialNotificationEnabled;
    // Not awaited, so a slow account doesn't hold up the step.
    startAll([() => setNotificationsInUserSettings(allOn)]);
    handOver(allOn);
  }

  return (
    <SettingsStep
      step={4}
      title="Notificações"
      explanation="Ative e desative os aplicativos que você deseja receber notificações. Você só receberá notificações caso o aplicativo esteja permitido no seu celular"
      isLoading={!isOverdue && (!areAppsSettled || ownSettings === 'reading')}
      onConfirm={confirm}
      onSkip={skip}
    >
      <NotificationsComponent
        ref={list}
        shouldAllBeOnByDefault={!hasSwitches}
        onAppsSettled={() => setAppsSettled(true)}
      />
    </SettingsStep>
  );
}
