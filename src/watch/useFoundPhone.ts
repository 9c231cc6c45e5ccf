import { useEffect, useRef } from 'react';
import { system } from 'ui-kit/base';
import { useNativeEvent } from '@/bridge/useNativeEvent';
import { alarmSound } from '@/platform/alarmSound';
import { backgroundTimer } from '@/platform/backgroundTimer';
import { showLocalNotification } from '@/platform/localNotification';
import { soundAlarm } from '@/platform/soundAlarm';

const TIME_BEFORE_REACTION = 2000;

function ring() {
  if (system.isIos) showLocalNotification('Celular sendo procurado', '').catch(() => {});
  void soundAlarm();
}

/** Lets the watch ring the phone, and silence it again. */
export function useFoundPhone() {
  const lastTimer = useRef<ReturnType<typeof backgroundTimer.setTimeout>>(undefined);

  useNativeEvent('find-phone', ({ status }) => {
    lastTimer.current = backgroundTimer.setTimeout(
      status === '1' ? ring : alarmSound.stop,
      TIME_BEFORE_REACTION,
    );
  });

  useEffect(() => () => backgroundTimer.clearTimeout(lastTimer.current), []);
}
