/**
 * Plays the alarm from its start, on one audio element that all calls share.
 */
const sound = new Audio(require('./alarm.mp3'));

export const alarmSound = {
  async play() {
    sound.currentTime = 0;
    await sound.play();
  },
  stop: () => sound.pause(),
};
