import type { Page } from 'playwright-core';
import { awaitSync } from './awaitSync';
import { openApp, press, shows } from './harness';
import { keptBy } from './keptBy';
import { putOffPrompts } from './putOffPrompts';
import { signIn } from './signIn';

const UNDO_TIME = 3000;

const flip = (name: string) => (page: Page) => page.getByRole('switch', { name, exact: true }).click();
const isOn = (name: string) => (page: Page) =>
  page.getByRole('switch', { name, exact: true, checked: true }).waitFor();

interface Setting {
  route: string;
  heading: string;
  /** What the user does, and what he then finds there. */
  change: (page: Page) => Promise<unknown>;
  isChanged: (page: Page) => Promise<unknown>;
  /** Its key in the settings document, what that holds of the change, and the command that tells the watch. */
  key: string;
  holds: object;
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
];

async function openWithWatch() {
  const app = await openApp({ time: '2026-12-17T15:40:00-03:00' });
  const { page, forward } = app;
  await signIn(page, forward);
  await putOffPrompts(page);
  await press(page, 'Conectar depois');
  await page.evaluate(() => globalThis.simulator.watch.pair('Kova Vesk GPS'));
  await awaitSync(page, forward);

  return {
    ...app,
    async open({ route, heading }: Setting) {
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
    const { page, forward, open, held } = await openWithWatch();
    const before = await held(setting);

    await open(setting);
    await setting.change(page);
    await press(page, 'Voltar');
    await page.getByText(/^Salvando/).waitFor();
    await press(page, 'Desfazer');
    await forward(UNDO_TIME);
    expect(await held(setting)).toEqual(before);

    await page.evaluate(() => globalThis.simulator.backend.disturb({ path: '/user/settings', status: 400 }));
    await open(setting);
    await setting.change(page);
    await press(page, 'Voltar');
    await forward(UNDO_TIME);
    await page.getByText('Serviço indisponível no momento.').waitFor();
    expect(await held(setting)).toEqual(before);

    await open(setting);
    await setting.change(page);
    await press(page, 'Voltar');
    await forward(UNDO_TIME);
    await page.getByText('Salvo com sucesso!').waitFor();
    const [stored, told] = await held(setting);
    expect(stored).toMatchObject(setting.holds);
    expect(told).toMatchObject(setting.holds);
  },
);

it('saves two settings that were left one after the other, and shows at once what is being saved', async () => {
  const { page, forward, open, held } = await openWithWatch();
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
