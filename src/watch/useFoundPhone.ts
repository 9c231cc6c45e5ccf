import { useEffect, useRef } from 'react';
import { system } from 'ui-kit/base';
import { useNativeEvent } from '@/bridge/useNativeEvent';
import { alarmSound } from '@/platform/alarmSound';
import { backgroundTimer } from '@/platform/backgroundTimer';
import { crashReporting } from '@/platform/crashReporting';
import { showLocalNotification } from '@/platform/localNotification';

const TIME_BEFORE_REACTION = 2000;

async function ring() {
  if (system.isIos) showLocalNotification('Celular sendo procurado', '').catch(() => {});
  try {
    await alarmSound.play();
  } catch (error) {
    if (error instanceof Error) crashReporting.recordError(error);
    console.log('cannot play the sound file', error);
  }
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
