/*
 * Registers the tests that drive the app on one platform. They act through the names on the
 * screen, the events of the phone and the global `simulator`, and wait by moving a faked clock on.
 * Their order matters: the later ones need the sign-in, and the restart expects the steps that
 * pairing brought. `phone` is the current run, which the restart replaces.
 */
import type { RouteName } from '@/core/routes';
import { EVERY_SCREEN, SCREEN_PARAMS } from '../test/everyScreen';
import type { Platform } from './definitions';
import { installApp } from './installApp';

/** One user's way through the app, from its installation on: each test begins where the last one ended. */
export function tryTheApp(platform: Platform) {
  let start: Awaited<ReturnType<typeof installApp>>;
  let phone: ReturnType<typeof start>;

  beforeAll(async () => {
    // The clock is faked before the app starts, so that the app's timers hang on it. Microtasks
    // stay real and run without time being moved on.
    jest.useFakeTimers({
      now: Date.parse('2026-12-17T15:40:00-03:00'),
      doNotFake: ['nextTick', 'queueMicrotask'],
    });
    start = await installApp(platform);
    phone = start();
  });

  // Emptying the list while comparing it makes a problem fail the test it appeared in, and not
  // those after it.
  afterEach(() => expect(phone.problems.splice(0)).toEqual([]));

  const arriveAt = (route: RouteName) =>
    phone.until(route, () => globalThis.simulator?.currentRoute?.() === route);

  async function openAll(routes: RouteName[]) {
    for (const route of routes) {
      simulator.open(route, SCREEN_PARAMS[route]);
      await arriveAt(route);
      // Timers set on opening get half a second to fire, so that what they report counts in this
      // test.
      await phone.forward(500);
    }
  }

  it('starts, and opens every screen of a signed-out user', async () => {
    await arriveAt('Login');
    await openAll(EVERY_SCREEN.signedOut);
  });

  it('signs in', async () => {
    simulator.open('Login');
    await phone.press('Continuar com e-mail');
    await arriveAt('LoginEmailEntry');
    await phone.write('Email', 'demo@orvalen.example');
    await phone.press('Continuar');
    await arriveAt('LoginPasswordEntry');
    await phone.write('Senha', 'Orvalen2026');
    await phone.press('Continuar');
    await phone.press('Conectar depois');
    await arriveAt('Home');
  });

  // `Passos: 0` doesn't match, so this waits until steps have really arrived.
  const showsSteps = () =>
    phone.until("Today's steps", () => phone.names().some((name) => /^Passos: [1-9]/.test(name)));

  it("shows a watch's steps on the home tab", async () => {
    // Awaited only at the end: faked time passes only while the phone's steps below run, and the
    // prompt has to be pressed meanwhile.
    const pairing = simulator.watch.pair('Kova Vesk GPS');
    await phone.press('Atualizar depois');
    await showsSteps();
    await pairing;
  });

  it('is rung by the watch while it is in the background, and comes back', async () => {
    phone.emit('appStateDidChange', { app_state: 'background' });
    // No time passes: Android holds back an app's timers there.
    simulator.watch.ringPhone();
    // Moves the clock by nothing, but lets waiting promises go on, so that the ringing can reach
    // the player.
    await phone.forward(0);
    expect(phone.calls.includes('ExpoAudio.AudioPlayer.play')).toBe(true);
    simulator.watch.ringPhone(false);
    phone.emit('appStateDidChange', { app_state: 'active' });
    await phone.forward(60000);
    await arriveAt('Home');
  });

  it('is ended, and starts anew as it was', async () => {
    // Uses the same installation, so the user and the watch have to come back from what the last
    // run stored.
    phone = start();
    await arriveAt('Home');
    await showsSteps();
    await phone.until('The watch', () => phone.names().includes('Conectado'));
  });

  it('follows a link, and finds back', async () => {
    phone.emit('url', { url: 'orvalensmartwatches://DeviceLocation/[]/true' });
    await arriveAt('DeviceLocation');
    await phone.forward(1000);
    if (platform === 'android') phone.emit('hardwareBackPress');
    else await phone.press('Voltar');
    await arriveAt('Home');
  });

  it("opens every screen of a watch's owner", () => openAll(EVERY_SCREEN.ofAWatch));

  it('opens every other screen of a signed-in user', () => openAll(EVERY_SCREEN.signedIn));
}
