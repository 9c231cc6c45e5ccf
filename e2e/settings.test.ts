import type { Page } from 'playwright-core';
import type { DeviceModel } from '@/core/constants/deviceModels';
import { press, shows } from './harness';
import { keptBy } from './keptBy';
import { openWithWatch } from './openWithWatch';

const UNDO_TIME = 3000;

const flip = (name: string) => (page: Page) => page.getByRole('switch', { name, exact: true }).click();
const isOn = (name: string) => (page: Page) =>
  page.getByRole('switch', { name, exact: true, checked: true }).waitFor();

const isOff = (name: string) => (page: Page) =>
  page.getByRole('switch', { name, exact: true, checked: false, includeHidden: true }).waitFor();

async function createAlarm(page: Page) {
  await press(page, 'Criar alarme');
  await press(page, 'Salvar');
  // It gives the focus back as it goes.
  await page.getByRole('dialog').waitFor({ state: 'detached' });
}

interface Setting {
  /** A watch that has the setting. */
  model?: DeviceModel;
  route: string;
  heading: string;
  /** What the user does, and what he then finds there. */
  change: (page: Page) => Promise<unknown>;
  isChanged: (page: Page) => Promise<unknown>;
  /** Its key in the settings document, what that holds of the change, and the command that tells the watch. */
  key: string;
  holds: object;
  /** What the watch is told, if that isn't the same. */
  tells?: unknown;
  command: keyof Simulator['watch']['settings'];
}

const SETTINGS: Setting[] = [
  {
    route: 'HandWashingReminder',
    heading: 'Alerta de lavar as mãos',
    change: flip('Ativar função'),
    isChanged: isOn('Ativar função'),
    key: 'hand_washing_reminder',
    holds: { enabled: true, interval: 30, startHour: '08:00', endHour: '20:00' },
    command: 'setHandWashingReminder',
  },
  {
    route: 'StressSettings',
    heading: 'Estresse automático',
    change: flip('Lembrete de estresse'),
    isChanged: isOn('Lembrete de estresse'),
    key: 'stress_monitoring',
    holds: { enabled: true, excessiveStressEnabled: true, notifyFlag: 1 },
    command: 'setStressAutomaticCheck',
  },
  {
    route: 'WaterReminder',
    heading: 'Lembrete de água',
    change: flip('Ativar função'),
    isChanged: isOff('Ativar função'),
    key: 'water_reminder',
    holds: { enabled: false, interval: 60, reminderCount: 8, startHour: '08:00', endHour: '20:00' },
    command: 'setWaterReminderV2',
  },
  {
    route: 'MovementReminder',
    heading: 'Alerta de sedentarismo',
    change: flip('Ativar função'),
    isChanged: isOff('Ativar função'),
    key: 'movement_reminder',
    holds: { onOff: false, startHour: '08:00', endHour: '22:00' },
    command: 'setWalkReminder',
  },
  {
    model: 'Orvalen Kova',
    route: 'Sedentarism',
    heading: 'Alerta de sedentarismo',
    change: flip('Ativar função'),
    isChanged: isOn('Ativar função'),
    key: 'sedentarism_alert',
    holds: { selectedItem: '30' },
    tells: '30',
    command: 'setSedentaryMode',
  },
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
    route: 'MenstrualCycle',
    heading: 'Ciclo menstrual',
    change: async (page) => {
      await press(page, 'Duração do ciclo: 28');
      await page.getByRole('slider', { name: 'dias' }).press('ArrowUp');
      await press(page, 'Salvar');
    },
    isChanged: (page) => page.getByRole('button', { name: 'Duração do ciclo: 29' }).waitFor(),
    key: 'menstrual_cycle',
    holds: { enabled: true, menstrualCycleLength: 29, lastMenstrualPeriodMonth: 12, reminderHour: 20 },
    tells: { enabled: true, menstrualCycleLength: 29, lastMenstrualPeriodMonth: 11, reminderHour: 20 },
    command: 'setMenstrual',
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
  {
    model: 'Orvalen Kova',
    route: 'Reminder',
    heading: 'Alarme',
    change: createAlarm,
    isChanged: isOn('Alarme das 15:40'),
    key: 'reminders',
    holds: [
      { position: '1', enable: 1, hour: 15, repeat: '0000000', type: 0, day: 17, month: 12, year: 2026 },
    ],
    tells: [{ position: '1', enable: true, hour: 15, repeat: '0000000', type: 0 }],
    command: 'setAlarm',
  },
];

async function openSettings(model?: DeviceModel) {
  const app = await openWithWatch({ model });
  const { page } = app;
  return {
    ...app,
    async open({ route, heading }: Pick<Setting, 'route' | 'heading'>) {
      await page.evaluate((name) => globalThis.simulator.open(name as never), route);
      await shows(page, heading);
    },
    /** What the account and the watch hold of a setting. */
    async held({ key, command }: Setting) {
      const { accounts } = await keptBy(page, 'backend');
      const told = await page.evaluate((name) => globalThis.simulator.watch.settings[name], command);
      return [JSON.parse(accounts[0].records.settings.document?.[key] ?? 'null'), told?.[0]];
    },
  };
}

it.each(SETTINGS)(
  '$route is saved as the user leaves, unless he undoes it or the backend refuses',
  async (setting) => {
    const { page, forward, open, held } = await openSettings(setting.model);
    const expectNothingSaved = async () =>
      expect([(await held(setting))[0]]).not.toMatchObject([setting.holds]);

    await open(setting);
    await setting.change(page);
    await press(page, 'Voltar');
    await page.getByText(/^Salvando/).waitFor();
    await press(page, 'Desfazer');
    await forward(UNDO_TIME);
    await expectNothingSaved();

    await page.evaluate(() => globalThis.simulator.backend.disturb({ path: '/user/settings', status: 400 }));
    await open(setting);
    await setting.change(page);
    await press(page, 'Voltar');
    await forward(UNDO_TIME);
    await page.getByText('Serviço indisponível no momento.').waitFor();
    await expectNothingSaved();

    await open(setting);
    await setting.change(page);
    await press(page, 'Voltar');
    await forward(UNDO_TIME);
    await page.getByText('Salvo com sucesso!').waitFor();
    const [stored, told] = await held(setting);
    expect(stored).toMatchObject(setting.holds);
    expect([told]).toMatchObject([setting.tells ?? setting.holds]);
  },
);

it('saves two settings that were left one after the other, and shows at once what is being saved', async () => {
  const { page, forward, open, held } = await openSettings();
  for (const setting of SETTINGS.slice(0, 2)) {
    await open(setting);
    await setting.change(page);
    await press(page, 'Voltar');
    await open(setting);
    await setting.isChanged(page);
    await press(page, 'Voltar');
  }
  await forward(UNDO_TIME);
  for (const setting of SETTINGS.slice(0, 2)) expect((await held(setting))[0]).toMatchObject(setting.holds);
});

it('deletes an alarm above an open one, and renames that one', async () => {
  const { page, forward, open } = await openSettings();
  const alarms = () => page.evaluate(() => globalThis.simulator.watch.settings.setAlarm?.[0]);
  await open({ route: 'Reminder', heading: 'Alarme' });
  await createAlarm(page);
  const name = page.getByRole('textbox', { name: 'Nome' });
  await name.fill('Remédio');
  const deletion = page.getByRole('button', { name: 'Excluir alarme das 06:30' });
  await deletion.focus();
  await deletion.click();
  await page.getByText('Excluido com sucesso!').waitFor();
  await name.press('End');
  await name.pressSequentially(' da vovó');
  await forward(UNDO_TIME);
  await page.waitForFunction(() => globalThis.simulator.watch.settings.setAlarm);
  expect(await alarms()).toMatchObject([{ position: '1', hour: 15, alarmName: 'Remédio' }]);

  await press(page, 'Voltar');
  await forward(UNDO_TIME);
  await page.waitForFunction(
    () => globalThis.simulator.watch.settings.setAlarm?.[0]?.[0]?.alarmName === 'Remédio da vovó',
  );
});
