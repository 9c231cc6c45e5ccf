/*
 * Checks that reminder settings and alarms reach both the account and the watch. A table of
 * screens goes through the shared save test, each row naming what the user changes and what must
 * be held afterwards. Two further tests cover what the table leaves out: a setting left while
 * another is still waiting to be saved, and an alarm deleted while another is being named.
 */
import type { Page } from 'playwright-core';
import { press } from './harness';
import { flip, isOff, isOn, openSettings, type Setting, tryToSave, UNDO_TIME } from './savedSetting';

/**
 * Keeps the proposed time, which is 15:40 here, so callers look for an alarm of that hour.
 */
async function createAlarm(page: Page) {
  await press(page, 'Criar alarme');
  await press(page, 'Salvar');
  // The dialog gives the focus back as it goes.
  await page.getByRole('dialog').waitFor({ state: 'detached' });
}

/**
 * `holds` and `tells` are matched in part, so a row names just the fields that matter. The order
 * counts too: the first two rows are the ones that the test of two settings takes.
 */
const REMINDERS: Setting[] = [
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
    route: 'MenstrualCycle',
    heading: 'Ciclo menstrual',
    // One key press moves the slider from 28 to 29. The button is found by its old value, so each
    // round also proves that an undone or refused change was put back. The month is kept as 12 but
    // told to the watch as 11, hence a `tells` of its own.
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

it.each(REMINDERS)(
  '$route is saved as the user leaves, unless he undoes it or the backend refuses',
  tryToSave,
);

// No time is forwarded inside the loop, so the first setting is still unsaved when the second is
// changed. Opening each again must show the new value before the account has it.
it('saves two settings that were left one after the other, and shows at once what is being saved', async () => {
  const { page, forward, open, held } = await openSettings();
  for (const setting of REMINDERS.slice(0, 2)) {
    await open(setting);
    await setting.change(page);
    await press(page, 'Voltar');
    await open(setting);
    await setting.isChanged(page);
    await press(page, 'Voltar');
  }
  await forward(UNDO_TIME);
  for (const setting of REMINDERS.slice(0, 2)) expect((await held(setting))[0]).toMatchObject(setting.holds);
});

it('deletes an alarm above an open one, and renames that one', async () => {
  const { page, forward, open } = await openSettings();
  // Undefined until the watch is first told of alarms, then the list it was told last.
  const alarms = () => page.evaluate(() => globalThis.simulator.watch.settings.setAlarm?.[0]);
  await open({ route: 'Reminder', heading: 'Alarme' });
  await createAlarm(page);
  const name = page.getByRole('textbox', { name: 'Nome' });
  await name.fill('Remédio');
  const deletion = page.getByRole('button', { name: 'Excluir alarme das 06:30' });
  await deletion.focus();
  await deletion.click();
  await page.getByText('Excluido com sucesso!').waitFor();
  // The caret goes to the end and the keys come one by one, because `fill` would replace the name.
  await name.press('End');
  await name.pressSequentially(' da vovó');
  await forward(UNDO_TIME);
  await page.waitForFunction(() => globalThis.simulator.watch.settings.setAlarm);
  // An array must match in length, so this single entry also proves that the alarm of 06:30 is
  // gone. The name is the one that stood at the deletion, without what was typed after it.
  expect(await alarms()).toMatchObject([{ position: '1', hour: 15, alarmName: 'Remédio' }]);

  await press(page, 'Voltar');
  await forward(UNDO_TIME);
  // The earlier list stays readable until the next one arrives, so this waits for the full name
  // instead of reading once.
  await page.waitForFunction(
    () => globalThis.simulator.watch.settings.setAlarm?.[0]?.[0]?.alarmName === 'Remédio da vovó',
  );
});
