/*
 * Pairs simulated watches from the sign-in to the home tab, by scan and by QR code, with lost
 * connections, hasty taps and steps in the browser's history. openChoiceOfModel brings a signed-in
 * user to the list of models and returns the helpers for the rest, which belong in the order of
 * the app's own screens: findByScan or findByCode, then setUp, then finish. All of them share one
 * page, whose time is moved on with forward. Which settings the watch has received in the end
 * tells whether a whole sync took place.
 */
import type { DeviceModel } from '@/core/constants/deviceModels';
import { PermissionResult } from '@/platform/permissions/permissionResult';
import type { PermissionResults } from '@/platform/permissions/phonePermissions';
import { awaitSync } from './awaitSync';
import { openApp, shows } from './harness';
import { signIn } from './signIn';

const { GRANTED, DENIED } = PermissionResult;

/**
 * Time given to a screen to finish opening before it is tapped. A tap that comes sooner may be
 * ignored, as the test of the twice-tapped arrow shows.
 */
const OPENING_TIME = 400;
const SEARCH_TIME = 20000;

/** A signed-in user at the choice of a model, who has granted each permission on its screen. */
async function openChoiceOfModel() {
  const permissions = {
    NOTIFICATIONS: DENIED,
    BLUETOOTH_CONNECT: DENIED,
    BLUETOOTH_SCAN: DENIED,
    LOCATION: DENIED,
    CAMERA: DENIED,
  };
  const { page, forward, restart } = await openApp({ phone: { permissions } });
  const route = () => page.evaluate(() => globalThis.simulator.currentRoute());

  // Differs from the harness's press in letting OPENING_TIME pass between the button's arrival and
  // the click.
  async function press(name: string | RegExp) {
    const button = page.getByRole('button', { name, exact: true });
    await button.waitFor();
    await forward(OPENING_TIME);
    await button.click();
  }

  /** Lets the time pass until the screen has come by itself. */
  async function awaitRoute(name: string) {
    // The route is asked before each step of one second, so a screen that is already there costs
    // no time. The error comes once 71 steps have passed: at 70000 there is still one more, at
    // 71000 it throws.
    for (let passed = 0; (await route()) !== name; passed += 1000) {
      if (passed > 70000) throw new Error(`${await route()} never led to ${name}.`);
      await forward(1000);
    }
  }

  /** The phone's answer is ready when the screen's button asks. */
  async function grant(heading: string, answers: PermissionResults, button = 'Continuar') {
    await shows(page, heading);
    // Merged into the phone's permissions, so the answers given on earlier screens remain. It has
    // to happen before the button is pressed, because that is when the app asks.
    await page.evaluate((own) => Object.assign(globalThis.simulator.phone?.permissions ?? {}, own), answers);
    await press(button);
  }

  async function findByScan(label: string) {
    await press(label);
    await shows(page, 'Procurando relógio');
    await forward(SEARCH_TIME);
    await press(/D4:3B:0A/);
  }

  async function findByCode(label: string, model: DeviceModel) {
    await press(label);
    await grant('Permissão para utilizar câmera', { CAMERA: GRANTED }, 'Continuar com permissão');
    // This button belongs to the screen that scans, so the code is held up only once that screen
    // is there.
    await page.getByRole('button', { name: 'Conectar manualmente' }).waitFor();
    await page.evaluate((own) => globalThis.simulator.watch.showQrCode(own), model);
  }

  /** From the success to the beginning of the first sync. */
  async function setUp({ hasExercises }: { hasExercises: boolean }) {
    await awaitRoute('DeviceConnectedSuccessfully');
    await awaitRoute('FirstPairingGoals');
    // The step for exercises appears only for some models: a SelaSport goes through four steps, a
    // SelaGPS through three.
    const exercises = hasExercises ? ['Configurações de exercícios'] : [];
    for (const step of [
      'Configurar seus objetivos',
      'Configurações pessoais',
      ...exercises,
      'Notificações',
    ]) {
      await shows(page, step);
      await press('Avançar');
    }
    await shows(page, 'Sincronizando dados');
  }

  /** From the first sync to the home tab. */
  async function finish({ pages }: { pages: number }) {
    // With no pages the app goes straight home. Otherwise each page takes one press: four for a
    // SelaSport, three for a Tarn.
    await awaitRoute(pages > 0 ? 'Onboarding' : 'Home');
    for (let turned = 0; turned < pages; turned += 1) await press('Avançar');
    await shows(page, 'Destaques');
  }

  async function restartAndSync() {
    await restart();
    // Without the simulated phone its permissions are gone too, so the location is granted through
    // the browser's context below. The connection is restored because a test may have dropped it,
    // and awaitSync needs a watch that answers.
    await page.evaluate(() => {
      globalThis.simulator.phone = undefined;
      globalThis.simulator.watch.restoreConnection();
    });
    await page.context().grantPermissions(['geolocation']);
    await awaitSync(page, forward);
  }

  await signIn(page, forward);
  await press('Iniciar conexão');
  await grant('Permissão de notificação', { NOTIFICATIONS: GRANTED });
  await grant('Permissão de bluetooth', { BLUETOOTH_CONNECT: GRANTED, BLUETOOTH_SCAN: GRANTED });
  await grant('Permissão de Localização', { LOCATION: GRANTED });
  await shows(page, 'Selecionar dispositivo');

  return {
    page,
    route,
    press,
    awaitRoute,
    grant,
    findByScan,
    findByCode,
    setUp,
    finish,
    restartAndSync,
    // Only the names of the settings that have reached the watch, not their values.
    toldToWatch: () => page.evaluate(() => Object.keys(globalThis.simulator.watch.settings)),
  };
}

/** The steps give a watch the first of these, only a whole sync the others. */
const SET_UP = expect.arrayContaining(['manageNotifications', 'set12HourFormat', 'setUserInfo']);

describe('from the sign-in to the home tab', () => {
  it.each([
    { sdk: 'IDO', label: 'SelaSport', hasExercises: true, pages: 4 },
    { sdk: 'SMA', label: 'SelaGPS', hasExercises: false, pages: 0 },
    { sdk: 'CRP', label: 'Tarn', hasExercises: false, pages: 3 },
  ])('pairs a $label ($sdk) that a scan finds', async (watch) => {
    // The row of the table also serves as the argument of setUp and finish, each of which picks
    // the field it needs.
    const app = await openChoiceOfModel();
    await app.findByScan(watch.label);
    await app.setUp(watch);
    await app.finish(watch);
    expect(await app.toldToWatch()).toEqual(SET_UP);
  });

  it('pairs a Vesk (UTERT) by its QR code', async () => {
    const app = await openChoiceOfModel();
    await app.findByCode('Vesk', 'Vesk');
    await app.setUp({ hasExercises: true });
    await app.finish({ pages: 0 });
    expect(await app.toldToWatch()).toEqual(SET_UP);
  });

  it('recovers when the watch goes out of reach while it connects, and again in its first sync', async () => {
    const app = await openChoiceOfModel();
    const { page } = app;
    await app.findByScan('Kova');
    await shows(page, 'Conectando relógio');
    // Dropped while the connecting screen is up, so the attempt itself has to fail and offer
    // another.
    await page.evaluate(() => globalThis.simulator.watch.dropConnection());
    await app.awaitRoute('FailedConnectDevice');
    await app.press('Tentar novamente');
    await shows(page, 'Conectando relógio');
    await page.evaluate(() => globalThis.simulator.watch.restoreConnection());

    await app.setUp({ hasExercises: true });
    // This time the pairing has succeeded and only the sync is hit. The user must still get to the
    // home tab.
    await page.evaluate(() => globalThis.simulator.watch.dropConnection());
    await app.finish({ pages: 5 });
    // The negation says that at least one of the three settings is missing, not that all of them
    // are.
    expect(await app.toldToWatch()).not.toEqual(SET_UP);

    // The next sync, at the next start, brings the watch what it has missed.
    await app.restartAndSync();
    expect(await app.toldToWatch()).toEqual(SET_UP);
  });
});

/** The QR code of the Vesk, a pixel for each of its squares. */
const VESK_CODE =
  'data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAACUAAAAlAQMAAAD/ULJAAAAABlBMVEX///8AAABVwtN+AAAACXBIWXMAAAPoAAAD6AG1e1JrAAAAq0lEQVQI12NgwAH4XwTZNzBwaD5WaGDgXtO/DkiuW6wHJJd9ALI59JKB4vyvVu1vYGBg1gESPI+WTm9gYJ7BUd/AwLkuxALIFun52sDA+HHdRAYGTqcrQNPY11qxNTBwNes5AsliS0cGBq6p12yBmv/KbQKqn2m2sIGBb43GH6AI/+QOoPlPY8F2iXcwMHCvV/wLtH1h1wUguVSAHSiuLXYUqOad3UxcfmAAAFQtN0YdmkSHAAAAAElFTkSuQmCC';

it("reads the code that a watch shows to the computer's camera", async () => {
  const app = await openChoiceOfModel();
  // Puts a canvas with the code in place of the camera's picture. getUserMedia is replaced before
  // "Vesk" is pressed, so the app gets this stream when it asks for the camera.
  await app.page.evaluate((code) => {
    const picture = new Image();
    picture.src = code;
    const canvas = Object.assign(document.createElement('canvas'), { width: 370, height: 370 });
    navigator.mediaDevices.getUserMedia = () =>
      picture.decode().then(() => {
        const context = canvas.getContext('2d');
        // The picture is enlarged from one pixel per square; smoothing would blur the edges
        // between the squares.
        if (context) context.imageSmoothingEnabled = false;
        context?.drawImage(picture, 0, 0, canvas.width, canvas.height);
        return canvas.captureStream();
      });
  }, VESK_CODE);
  await app.press('Vesk');
  await app.grant('Permissão para utilizar câmera', { CAMERA: GRANTED }, 'Continuar com permissão');
  await app.awaitRoute('ConnectingDevice');
});

it('skips no step when the arrow is tapped again while the next one opens', async () => {
  const { page, forward } = await openApp();
  await signIn(page, forward);
  await page.evaluate(() => globalThis.simulator.open('FirstPairingGoals'));
  const arrow = page.getByRole('button', { name: 'Avançar' });
  // A trial click waits until the arrow could be clicked, but doesn't click it, so the position
  // measured next is that of an arrow at rest.
  await arrow.click({ trial: true });
  const { x, y } = (await arrow.boundingBox()) ?? { x: 0, y: 0 };
  // From here the app's time moves only through forward. The second click therefore falls while
  // the next screen is still opening, however slow the machine is.
  await page.clock.pauseAt(await page.evaluate(() => Date.now() + 1000));

  await page.mouse.click(x + 10, y + 10);
  await shows(page, 'Configurações pessoais');
  // Clicked by position, as a finger would that stays in place. A locator would look for the arrow
  // anew.
  await page.mouse.click(x + 10, y + 10);
  await forward(OPENING_TIME);
  expect(await page.evaluate(() => globalThis.simulator.currentRoute())).toBe('FirstPairingPersonalInfo');
  // Once the opening time has passed, the same spot works again and leads on by one step.
  await page.mouse.click(x + 10, y + 10);
  await shows(page, 'Configurações de exercícios');
});

describe("the browser's history", () => {
  /** Takes a step in it, which the app has to take back. */
  async function expectToStay({ page, route }: Awaited<ReturnType<typeof openChoiceOfModel>>, step: number) {
    const before = await route();
    await page.waitForURL(new RegExp(`/${before}$`));
    await page.evaluate(
      (delta) =>
        new Promise((resolve) => {
          // The first popstate is the test's own step, the second the app's way back. The inner
          // listener is added while the first event is being handled, so it hears only the next
          // one. If the app doesn't take the step back, the promise stays open and the test runs
          // into its time limit.
          addEventListener('popstate', () => addEventListener('popstate', resolve), { once: true });
          history.go(delta);
        }),
      step,
    );
    expect(await route()).toBe(before);
  }

  it('leads neither out of an attempt nor, from home, into a pairing that is over', async () => {
    const app = await openChoiceOfModel();
    await app.findByScan('Tarn');
    // A watch that never answers ends the attempt in failure with no dropped connection.
    await app.page.evaluate(() => globalThis.simulator.watch.staySilent());
    await app.awaitRoute('FailedConnectDevice');
    await expectToStay(app, -2);

    await app.press('Voltar para o início');
    await shows(app.page, 'Destaques');
    await expectToStay(app, -1);
    // Back and forward are both tried, since the finished pairing could lie on either side of
    // home.
    await expectToStay(app, 1);
  });
});
