/*
 * Edits the profile and the goals of a user with a paired watch, and compares what the backend and
 * the watch hold before and after. Leaving a changed screen starts a short time for undoing; the
 * tests move the clock past it to see whether something is saved. Undone and refused edits must
 * leave both sides as they were, and a successful one may change just the edited values. A last
 * test drags a picker wheel in a dialog that has only just opened.
 */
import { join } from 'node:path';
import type { Page } from 'playwright-core';
import { awaitSync } from './awaitSync';
import { failNext } from './failNext';
import { fill, press, shows } from './harness';
import { keptBy } from './keptBy';
import { openWithWatch } from './openWithWatch';

/**
 * Milliseconds to move forward after leaving a changed screen, so that a save still waiting for
 * its turn is sent.
 */
const UNDO_TIME = 3000;
const PICTURES = join(__dirname, '..', 'src', 'assetsV2', 'help');

async function open(page: Page, route: 'EditProfile' | 'SetGoals') {
  await page.evaluate((name) => globalThis.simulator.open(name), route);
  await shows(page, route === 'SetGoals' ? 'Definir objetivos' : 'Editar Perfil');
}

const isClosed = (page: Page, route: string) =>
  page.waitForFunction((name) => globalThis.simulator.currentRoute() !== name, route);

/** Opens the card's dialog, turns its picker one value up, and saves. */
async function raise(page: Page, card: string, unit: string) {
  await press(page, card);
  // One step depends on the picker: weight goes from 63,0 to 63,5, height from 1,68 to 1,69, and
  // steps from 5000 to 5010.
  await page.getByRole('slider', { name: unit }).press('ArrowUp');
  await press(page, 'Salvar');
}

async function rename(page: Page, name: string) {
  await press(page, 'Editar nome');
  await fill(page, 'Nome', name);
  await press(page, 'Salvar');
}

async function choosePicture(page: Page, file: string) {
  // The wait begins before the press, and is awaited after it. Begun later, it could miss the
  // event.
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Alterar foto');
  await (await chooser).setFiles(join(PICTURES, file));
}

/** The address of the user's picture, once it is another one. */
async function nextPicture(page: Page, last?: string) {
  // Gives false until an image with another address is there, then the address itself, which
  // waitForFunction hands back as a handle. Without a last address, the first non-empty one will
  // do.
  const address = await page.waitForFunction((old) => {
    const shown = document.querySelector('[data-testid="brevano-avatar-profile-image"] img');
    return shown instanceof HTMLImageElement && shown.src !== old && shown.src;
  }, last);
  return String(await address.jsonValue());
}

/**
 * Takes one picture of both sides: the first account with its settings document, and the first
 * argument of each setting that the watch got. Tests compare the whole result, so an unwanted
 * change in another field shows up too.
 */
async function held(page: Page) {
  const { accounts } = await keptBy(page, 'backend');
  const { setUserInfo, setGoalsV2, setWalkReminder } = await page.evaluate(
    () => globalThis.simulator.watch.settings,
  );
  const { user, records } = accounts[0];
  return {
    user,
    document: records.settings.document,
    watch: { body: setUserInfo?.[0], goals: setGoalsV2?.[0], reminder: setWalkReminder?.[0] },
  };
}

it('edits the profile: undone, refused and saved, with half a kilogram that nobody touches', async () => {
  const { page, forward, picture } = await openWithWatch();
  // The first settings know half kilograms, the profile whole ones.
  await page.evaluate(() => globalThis.simulator.open('FirstPairingPersonalInfo'));
  await raise(page, 'Peso: 63,0kg', 'kg');
  await press(page, 'Avançar');
  await page.evaluate(() => globalThis.simulator.open('FirstPairingSyncingData'));
  // The weight reaches the watch with this sync, so the state to compare with can't be read
  // earlier.
  await awaitSync(page, forward);
  const before = await held(page);
  expect([before.user.weight, before.watch.body?.weight]).toEqual([63.5, 63.5]);

  await open(page, 'EditProfile');
  await page.getByRole('button', { name: 'Peso(kg): 63,5kg' }).waitFor();
  await picture('edit-profile');
  await press(page, 'Voltar');
  await isClosed(page, 'EditProfile');
  // count() doesn't wait. It is asked after the screen has closed, when a needless save would have
  // shown its message.
  expect(await page.getByText('Salvando...', { exact: true }).count()).toBe(0);

  await open(page, 'EditProfile');
  await rename(page, 'Nina');
  await press(page, 'Voltar');
  await press(page, 'Desfazer');
  await isClosed(page, 'EditProfile');
  // An undone edit could still be sent late, so the time for undoing has to pass before the
  // comparison.
  await forward(UNDO_TIME);
  expect(await held(page)).toEqual(before);

  await open(page, 'EditProfile');
  await rename(page, 'Marina D.');
  await raise(page, 'Altura(m): 1,68m', 'm');
  // Limited to PUT, so that a request that just reads the user doesn't use up the failure.
  await failNext(page, '/user', 'PUT');
  await press(page, 'Voltar');
  await forward(UNDO_TIME);
  await page.getByText('Não foi possível salvar. Tente novamente.').waitFor();
  expect(await held(page)).toEqual(before);

  // The screen is still open after the refused save and keeps the new name and height. They aren't
  // typed again, yet the save below must bring them.
  await failNext(page, '/awsS3');
  await choosePicture(page, 'email.png');
  await page.getByText('Serviço indisponível no momento.').waitFor();
  // The same file once more: the failed upload must not keep it from being chosen again.
  await choosePicture(page, 'email.png');
  const firstPicture = await nextPicture(page);
  await press(page, 'Voltar');
  await page.getByText('Salvando...', { exact: true }).waitFor();
  // Chosen while the first save is still waiting. The stored profile must end with this picture
  // and not with the earlier one.
  await choosePicture(page, 'whatsapp.png');
  const lastPicture = await nextPicture(page, firstPicture);
  await forward(UNDO_TIME);
  await page.getByText('Salvo com sucesso!').waitFor();
  await isClosed(page, 'EditProfile');
  // The watch may get its record later than the message appears, so held would read too early
  // without this wait.
  await page.waitForFunction(() => globalThis.simulator.watch.settings.setUserInfo?.[0].height === 169);
  const { user, watch } = await held(page);
  expect(user).toMatchObject({
    name: 'Marina D.',
    height: 169,
    weight: 63.5,
    birthday: before.user.birthday,
    profile_picture: lastPicture,
  });
  // Just the height differs. The weight must still be 63.5, although the profile's own picker
  // counts in whole kilograms.
  expect(watch.body).toEqual({ ...before.watch.body, height: 169 });
});

it('edits the goals: undone, refused and saved', async () => {
  const { page, forward, picture } = await openWithWatch();
  const before = await held(page);
  await open(page, 'SetGoals');
  await picture('set-goals');
  await raise(page, 'Passos: 5000', 'Passos');
  await press(page, 'Voltar');
  await press(page, 'Desfazer');
  await forward(UNDO_TIME);
  expect(await held(page)).toEqual(before);

  await failNext(page, '/user/settings');
  // No new edit comes before this press, so the save that fails here is for the goal raised above.
  await press(page, 'Voltar');
  await forward(UNDO_TIME);
  await page.getByText('Serviço indisponível no momento.').waitFor();
  await isClosed(page, 'SetGoals');
  expect(await held(page)).toEqual(before);

  await open(page, 'SetGoals');
  // The card shows 5000 again after the refused save, and pressing it by that name checks this as
  // well.
  await raise(page, 'Passos: 5000', 'Passos');
  await press(page, 'Voltar');
  await forward(UNDO_TIME);
  await page.getByText('Salvo com sucesso!').waitFor();
  await isClosed(page, 'SetGoals');
  // One new goal changes two records on the watch, the goal and the hourly steps of the walk
  // reminder. Both must be there before held reads them.
  await page.waitForFunction(() => {
    const { setWalkReminder, setGoalsV2 } = globalThis.simulator.watch.settings;
    return setWalkReminder?.[0].stepPerHour === 418 && setGoalsV2?.[0].steps === 5010;
  });
  const { document, watch } = await held(page);
  expect(document?.steps_goal).toBe('5010');
  // The backend keeps the reminder as JSON text and the goal as a string, unlike the numbers on
  // the watch.
  expect(JSON.parse(document?.movement_reminder ?? '')).toMatchObject({ stepPerHour: 418 });
  expect(watch.goals).toEqual({ ...before.watch.goals, steps: 5010 });
});

it('lets a wheel be dragged where the finger has just opened its dialog', async () => {
  const { page, forward } = await openWithWatch({ viewport: { width: 360, height: 640 } });
  await open(page, 'SetGoals');
  const opener = page.getByRole('button', { name: /^Sono/ });
  const { x = 0, y = 0 } = (await opener.boundingBox()) ?? {};
  await opener.click({ position: { x: 10, y: 10 } });
  await forward(350);
  const wheel = page.getByRole('slider', { name: 'Minutos' });
  const chosen = await wheel.getAttribute('aria-valuenow');
  // The mouse hasn't moved since the click, so it goes down on whatever the dialog now has at that
  // place. From y + 10 to y - 90 it then drags 100 pixels upwards.
  await page.mouse.down();
  await page.mouse.move(x + 10, y - 90, { steps: 10 });
  await page.mouse.up();
  // Lets the wheel come to rest before its value is compared.
  await forward(1000);
  expect(await wheel.getAttribute('aria-valuenow')).not.toBe(chosen);
});
