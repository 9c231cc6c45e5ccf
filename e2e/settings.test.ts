/*
 * Puts the watch's general settings through the shared save test, one row for each screen. A row
 * says how the user changes the setting, under which key the account keeps it and which command
 * carries it to the watch. Where the two store it in different shapes, the row describes both.
 */
import { flip, isOff, isOn, type Setting, tryToSave } from './savedSetting';

/**
 * Fields that the change doesn't touch are listed as well, to show that they survive it. Two rows
 * share the key `smart_workout` and the same command but flip different switches: one expects
 * `walk` to stay true, the other `pause` to stay false. Turning off automatic oxygenation takes
 * its alert along, which is why that row looks at the alert's switch.
 */
const SETTINGS: Setting[] = [
  {
    route: 'AutomaticNotDisturb',
    heading: 'Não perturbe',
    change: flip('Ativar função'),
    isChanged: isOn('Ativar função'),
    key: 'automatic_not_disturb',
    holds: { onOff: true, startHour: '22:00', endHour: '08:00' },
    tells: { enabled: true, startHour: '22:00', endHour: '08:00' },
    command: 'setNotDisturb',
  },
  {
    route: 'AutomaticPauseAndEndActivity',
    heading: 'Exercício automático',
    change: flip('Pausa automática'),
    isChanged: isOn('Pausa automática'),
    key: 'smart_workout',
    holds: { pause: true, end: false, walk: true },
    command: 'setAutomaticActivity',
  },
  {
    route: 'AutomaticSpo2',
    heading: 'Oxigenação Automática',
    change: flip('Oxigenação automática'),
    isChanged: isOff('Ativar alerta'),
    key: 'automatic_oxygenation',
    holds: { automaticSpo2Enabled: false, spo2AlertEnabled: false, spo2Value: 75 },
    command: 'setAutomaticSpo2Monitoring',
  },
  {
    route: 'AutomaticBrightness',
    heading: 'Brilho automático',
    change: flip('Ativar função'),
    isChanged: isOn('Ativar função'),
    key: 'automatic_screen_brightness',
    holds: { enabled: true, startHour: '22:00', endHour: '08:00' },
    command: 'setAutomaticScreenBrightness',
  },
  {
    route: 'HeartRateSettings',
    heading: 'Batimentos',
    change: flip('Batimento automático'),
    isChanged: isOff('Batimento automático'),
    key: 'heart_beat',
    holds: { enabled: false, startHour: '00:00', endHour: '23:59', interval: 5 },
    tells: false,
    command: 'setHeartRateAutomaticCheck',
  },
  {
    route: 'SleepRespirationRateSettings',
    heading: 'Freq. respiratória',
    change: flip('Freq. respiratória automática'),
    isChanged: isOff('Freq. respiratória automática'),
    key: 'sleep_respiratory_rate',
    holds: { enabled: false },
    command: 'setAutomaticRespiratoryRateCheck',
  },
  {
    route: 'SmartWorkout',
    heading: 'Exercício automático',
    change: flip('Remo'),
    isChanged: isOff('Remo'),
    key: 'smart_workout',
    holds: { rowing: false, elliptical: true, walk: true, run: true, pause: false },
    command: 'setAutomaticActivity',
  },
  {
    route: 'MaxActivityHeartRate',
    heading: 'Batimento máximo',
    change: flip('Ativar notificação'),
    isChanged: isOff('Ativar notificação'),
    key: 'maximum_heart_rate',
    holds: { enabled: false, frequency: 185 },
    tells: { enable: false, max: 185 },
    command: 'setHeartRateMax',
  },
  {
    route: 'Notifications',
    heading: 'Notificações',
    change: flip('SMS'),
    isChanged: isOn('SMS'),
    key: 'watch_notifications',
    holds: { ALL_APPS: false, SMS: true, ALARM: false },
    command: 'manageNotifications',
  },
  {
    model: 'selaSport',
    route: 'ActivitiesOnTheWatch',
    heading: 'Exercícios no relógio',
    change: flip('Bike'),
    isChanged: isOff('Bike'),
    key: 'exercise_change',
    // Walking and running.
    holds: { plates: [1, 2], paired_model: 'selaSport' },
    command: 'setSportPlate',
  },
  {
    route: 'DeviceHighlights',
    heading: 'Destaques do relógio',
    // Runs three times in one session, and the button that leads past the explanation needn't be
    // there each time. `isVisible` answers at once without waiting, which works because the
    // heading has already been awaited. Afterwards the account's list need only contain the entry
    // for Sono, while the watch's numbers must match in length and order.
    async change(page) {
      const explained = page.getByRole('button', { name: 'Editar destaques' });
      if (await explained.isVisible()) await explained.click();
      await flip('Sono')(page);
    },
    isChanged: isOff('Sono'),
    key: 'smartwatch_shortcuts',
    holds: expect.arrayContaining([expect.objectContaining({ label: 'Sono', isEnabled: false })]),
    tells: [14, 2, 13, 10, 6, 1, 9],
    command: 'setDeviceShortcuts',
  },
];

// A `tells` of false is compared as it is: only a missing one falls back to `holds`.
it.each(SETTINGS)(
  '$route is saved as the user leaves, unless he undoes it or the backend refuses',
  tryToSave,
);
