import { makeAnswers } from './answers';
import { type Definitions, type Platform, readDefinitions } from './definitions';
import { makeExpo } from './expoModules';
import { makeNativeModules } from './nativeModules';
import { makePermissions } from './permissions';
import { runBundle } from './runBundle';
import { makeScreen, type View } from './screen';
import { makeWorkletModules } from './worklets';

/** What packages look for and do without: it belongs to Expo's own app, to another phone, or to the maker's module. */
const DISPENSABLE = [
  'EXDevLauncher',
  'ExpoGo',
  'ExpoUpdates',
  'IntentAndroid',
  'NativeModulesProxy',
  'NativeUnimoduleProxy',
  'PlatformLocalStorage',
  'RNBrevanoWareCore',
  'RNC_AsyncSQLiteDBStorage',
  'RNEdgeToEdge',
  'forceTouchAvailable',
];

const { queueMicrotask } = globalThis;

/** Puts the testers' build on a phone, and answers what starts it. What it stores is there at the next start. */
export async function installApp(platform: Platform) {
  const definitions = await readDefinitions(platform);
  const answers = makeAnswers(platform);
  return () => startApp(platform, definitions, answers);
}

/** The app gets the test file's globals, so it runs once at a time. */
function startApp(platform: Platform, definitions: Definitions, answers: ReturnType<typeof makeAnswers>) {
  // What the last run still waits for ended with it. That sets the clock back, too.
  const now = Date.now();
  jest.clearAllTimers();
  jest.setSystemTime(now);

  const problems: string[] = [];
  const calls: string[] = [];
  /** What is wrong on a screen is found again whenever that is drawn. */
  const report = (problem: string) => void (problems.includes(problem) || problems.push(problem));
  const note = (call: string) => void calls.push(call);

  /** Reports whatever is looked for and isn't there. */
  const strict = <Members extends object>(owner: string, members: Members, needed = /./) =>
    new Proxy(members, {
      get(_, name) {
        const isNeeded = typeof name === 'string' && needed.test(name) && !DISPENSABLE.includes(name);
        if (isNeeded && !(name in members)) report(`No package defines ${name} of ${owner}.`);
        return Reflect.get(members, name);
      },
    });

  const expo = makeExpo(definitions, answers.expoModules, note, strict);
  const viewNames = new Set([...definitions.views, ...expo.viewNames]);
  const hasView = (name: string) => viewNames.has(name.replace(/^RCT/, ''));
  const screen = makeScreen(report, hasView);

  const nativeModules = makeNativeModules(
    definitions,
    {
      ...answers.nativeModules,
      NativeMicrotasksCxx: { queueMicrotask },
      NativeDOMCxx: { linkRootNode: screen.makeRoot },
      PermissionsAndroid: makePermissions(definitions, report),
      ...makeWorkletModules(report),
    },
    note,
  );
  const strictModules = Object.entries(nativeModules).map(([name, methods]) => [name, strict(name, methods)]);

  const emitter = runBundle(platform, {
    expo,
    nativeModules: strict('the native modules', Object.fromEntries(strictModules)),
    renderer: strict('the renderer', screen.renderer),
    hasView,
    report,
  });

  const forward = (milliseconds: number) => jest.advanceTimersByTimeAsync(milliseconds);
  const nameOf = (view: View) =>
    String(view.props.accessibilityLabel ?? (view.name === 'RCTText' ? screen.textOf(view) : ''));

  /** Lets time pass until something is there. */
  async function until<Value>(what: string, look: () => Value | undefined | false) {
    for (let passed = 0; passed < 60000; passed += 100) {
      const found = look();
      if (found) return found;
      await forward(100);
    }
    const names = screen.views().map(nameOf).filter(Boolean);
    throw new Error(`${what} never came. In front there is: ${names.slice(-30).join(', ')}`);
  }
  const find = (name: string, kind = /./) =>
    until(name, () => screen.views().findLast((view) => nameOf(view) === name && kind.test(view.name)));

  return {
    /** What the app wrote as a warning or an error, what it threw, and what it looked for in vain. */
    problems,
    /** What the app asked of native modules, as `module.method`. */
    calls,
    forward,
    until,
    async press(name: string) {
      const view = await find(name);
      // What is just opening takes no press.
      await forward(600);
      const touch = { identifier: 0, pageX: 100, pageY: 100, target: view.tag, timestamp: Date.now() };
      const payload = { ...touch, changedTouches: [touch], targetTouches: [touch] };
      screen.raise(view, 'topTouchStart', { ...payload, touches: [touch] });
      await forward(60);
      screen.raise(view, 'topTouchEnd', { ...payload, touches: [] });
    },
    async write(name: string, text: string) {
      const field = await find(name, /TextInput/);
      screen.raise(field, 'topFocus', {});
      screen.raise(field, 'topChange', { text, eventCount: 1 });
      await forward(100);
    },
    /** Every name and text that a user finds, the foremost last. */
    names: () => screen.views().map(nameOf),
    /** Reports an event, as the phone or one of its modules does. */
    emit: (event: string, ...values: unknown[]) => emitter()?.emit(event, ...values),
  };
}
