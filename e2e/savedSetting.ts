import type { Page } from 'playwright-core';
import type { DeviceModel } from '@/core/constants/deviceModels';
import { press, shows } from './harness';
import { keptBy } from './keptBy';
import { openWithWatch } from './openWithWatch';

export const UNDO_TIME = 3000;

export const flip = (name: string) => (page: Page) => page.getByRole('switch', { name, exact: true }).click();
export const isOn = (name: string) => (page: Page) =>
  page.getByRole('switch', { name, exact: true, checked: true }).waitFor();

export const isOff = (name: string) => (page: Page) =>
  page.getByRole('switch', { name, exact: true, checked: false, includeHidden: true }).waitFor();

export interface Setting {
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

export async function openSettings(model?: DeviceModel) {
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

/** Saved as the user leaves, unless he undoes it or the backend refuses. */
export async function tryToSave(setting: Setting) {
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
}
