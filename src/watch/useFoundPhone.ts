/*
 * Waits a moment after the watch's find-phone event, then rings for status '1' and silences the
 * alarm for any other; on iOS a notification is shown as well.
 */
import { useEffect, useRef } from 'react';
import { system } from 'ui-kit/base';
import { useNativeEvent } from '@/bridge/useNativeEvent';
import { alarmSound } from '@/platform/alerts/alarmSound';
import { showLocalNotification } from '@/platform/alerts/localNotification';
import { soundAlarm } from '@/platform/alerts/soundAlarm';
import { soon } from '@/platform/soon';

const TIME_BEFORE_REACTION = 2000;

function ring() {
  if (system.isIos) showLocalNotification('Celular sendo procurado', '').catch(() => {});
  void soundAlarm();
}

/** Lets the watch ring the phone, and silence it again. */
export function useFoundPhone() {
  const callOffLast = useRef<() => void>(undefined);

  useNativeEvent('find-phone', ({ status }) => {
    callOffLast.current = soon(TIME_BEFORE_REACTION, status === '1' ? ring : alarmSound.stop);
  });

  // Read at unmount, so that it calls off the latest reaction still pending.
  useEffect(() => () => callOffLast.current?.(), []);
}
