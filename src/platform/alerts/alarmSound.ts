/*
 * Plays the alarm through one player, made at the first `play` and kept for later ones.
 */
import type { AudioPlayer } from 'expo-audio';

let player: AudioPlayer | undefined;
let isWanted = false;

/** The sound by which a phone is found. */
export const alarmSound = {
  async play() {
    isWanted = true;
    const { createAudioPlayer, setAudioModeAsync } = await import('expo-audio');
    await setAudioModeAsync({ playsInSilentMode: true, shouldPlayInBackground: true });
    player ??= createAudioPlayer(require('./alarm.mp3'));
    await player.seekTo(0);
    // A `stop` may have come during the awaits above; then nothing must sound.
    if (isWanted) player.play();
  },
  stop() {
    isWanted = false;
    player?.pause();
  },
};
