/*
 * Lets the user choose which notifications reach the watch, and saves the choice on leaving. The
 * switches live inside the list component; this screen reads them through a ref only when it needs
 * to know what changed. It then passes on both the wanted switches and those first seen, so that
 * the save can tell the user's changes from others.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import {
  NotificationsComponent,
  SettingsScreen,
  useGoBackIfDisconnected,
  useSaveOnLeaving,
} from '@/components';
import { areSameSwitches } from '@/components/notifications/choices';
import type { NotificationsComponentHandle } from '@/components/notifications/NotificationsComponent';
import { endUndoOffer } from '@/components/saving/offerUndo';
import { useNotificationContext } from '@/container';
import { DEVICE } from '@/core/capabilities';
import { actionsOf } from '@/core/store';

export function Notifications() {
  const navigation = useNavigation();
  const { changeNotificationStatus } = useNotificationContext(actionsOf);
  const list = useRef<NotificationsComponentHandle>(null);

  // Undefined means nothing to save: the list isn't mounted, or the switches are as they were at
  // first.
  function getChanges() {
    const switches = list.current?.getNotificationEnabledData();
    if (!switches) return;
    const { initialNotificationEnabled: seen, finalNotificationEnabled: wanted, areAllDecided } = switches;
    // After a decision on all, `seen` is empty, so that no switch counts as one the user left
    // alone.
    return areSameSwitches(seen, wanted) ? undefined : { seen: areAllDecided ? {} : seen, wanted };
  }

  const leave = useSaveOnLeaving({
    title: 'Salvando',
    getChanges,
    save: ({ wanted, seen }) => changeNotificationStatus(wanted, seen),
  });
  // Who comes back at once finds what he changed a moment ago.
  useEffect(endUndoOffer, []);
  useGoBackIfDisconnected();

  return (
    <SettingsScreen
      title={DEVICE.NOTIFICATION.LABEL}
      text="Ative e desative os aplicativos que você deseja receber notificações. Você só receberá notificações caso o aplicativo esteja permitido no seu celular"
      onLeave={leave}
      onInfoButtonPress={() => navigation.navigate('NotificationHelp')}
    >
      <NotificationsComponent ref={list} />
    </SettingsScreen>
  );
}
