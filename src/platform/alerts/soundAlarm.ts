import { crashReporting } from '../services/crashReporting';
import { alarmSound } from './alarmSound';

/** Plays the alarm until `alarmSound.stop`. Whatever else tells of the same thing goes on when it can't be played. */
export async function soundAlarm() {
  try {
    await alarmSound.play();
  } catch (error) {
    if (error instanceof Error) crashReporting.recordError(error);
    console.log('cannot play the sound file', error);
  }
}
