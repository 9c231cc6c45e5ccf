import type { ReactTestInstance, ReactTestRendererJSON } from 'react-test-renderer';
import { pass, SECOND } from './clock';

// Without React's test tools the app is drawn as on a phone: a moment after each change, by the clock.
Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
jest.mock('scheduler/unstable_mock', () => jest.requireActual('scheduler'));
jest.mock('simulator/keeper', () => {
  const kept = new Map<string, string>();
  return {
    kept,
    readKept: async (name: string) => JSON.parse(kept.get(name) ?? 'null') ?? undefined,
    async keep(name: string, value: unknown) {
      // Nobody starts the backend anew.
      if (name !== 'backend') kept.set(name, JSON.stringify(value));
    },
  };
});
// Nobody has worn the watches: to bring their records to the backend would take most of the time.
jest.mock('simulator/life/dayOf', () => ({
  dayOf: (date: string) => ({ date, heartRate: [], stress: [], oxygen: [], hours: [], exercises: [] }),
}));
jest.mock('simulator/watch/showToast', () => ({ showToast() {} }));
/** What stays on a phone while the app doesn't run. */
interface Memory {
  storage: Record<string, string>;
  safe: Map<string, string>;
  simulator: Map<string, string>;
}

type PhoneApp = typeof import('./phoneApp');

/** Loads the app anew, as each of its starts does. */
function load(memory?: Memory) {
  let app!: PhoneApp;
  let remembered!: () => Memory;
  jest.isolateModules(() => {
    const { __INTERNAL_MOCK_STORAGE__: storage } = require('@react-native-async-storage/async-storage');
    const { kept: safe } = require('expo-secure-store');
    const { kept: simulator } = require('simulator/keeper');
    Object.assign(storage, memory?.storage);
    for (const [key, text] of memory?.safe ?? []) safe.set(key, text);
    for (const [key, text] of memory?.simulator ?? []) simulator.set(key, text);
    remembered = () => ({ storage: { ...storage }, safe: new Map(safe), simulator: new Map(simulator) });
    app = require('./phoneApp');
  });
  return { app, remembered };
}

/** What a card says in place of a value, where the phone's own settings decide. */
const ON_THE_PHONE = 'Permissão';

/** Some models' intervals are told in hours. */
const inMinutes = (text: string) => text.replace(/^(\d+) horas?$/, (_, hours) => `${60 * hours} min`);

/** What an open screen says: the state of each switch and the value on each card, by their names. */
export type Shown = Record<string, string | undefined>;

const nameOf = (props: Record<string, string>) => props['aria-label'] ?? props.accessibilityLabel ?? '';
const roleOf = (props: Record<string, string>) => props.role ?? props.accessibilityRole;
const isOn = (props: Drawn['props']) => props['aria-checked'] ?? props.accessibilityState?.checked;

type Drawn = ReactTestRendererJSON;

const drawnIn = (tree: Drawn | Drawn[] | string | null): Drawn[] => {
  if (tree === null || typeof tree === 'string') return [];
  if (Array.isArray(tree)) return tree.flatMap(drawnIn);
  return [tree, ...(tree.children ?? []).flatMap((child) => drawnIn(child))];
};

/** Calls the handler that is nearest to what is drawn, as a touch does. */
function fire(element: ReactTestInstance | null, handler: string, event?: unknown) {
  if (!element) throw new Error(`Nothing has ${handler} here.`);
  const handle = element.props[handler];
  if (handle) handle(event);
  else fire(element.parent, handler, event);
}

/** A phone with its watches, in the hands of its user. */
export class Phone {
  private running?: ReturnType<typeof load>;
  private memory?: Memory;

  constructor(readonly name: string) {}

  get isRunning() {
    return this.running !== undefined;
  }

  get app() {
    if (!this.running) throw new Error(`The app of ${this.name} isn't running.`);
    return this.running.app;
  }

  /** Of the watch that it is paired with. */
  get model() {
    return this.app.model();
  }

  startApp() {
    this.running = load(this.memory);
  }

  /** What it still does has no effect any more. */
  endApp() {
    if (!this.running) return;
    this.memory = this.running.remembered();
    this.app.backend.offline = true;
    this.app.drawn.unmount();
    this.running = undefined;
  }

  private drawn(role: string) {
    return drawnIn(this.app.drawn.toJSON()).filter(({ props }) => roleOf(props) === role);
  }

  private find(role: string, isIt: (name: string) => boolean) {
    // The uppermost screen's.
    const found = this.app.drawn.root
      .findAll(({ type, props }) => typeof type === 'string' && roleOf(props) === role && isIt(nameOf(props)))
      .at(-1);
    if (!found)
      throw new Error(`There is no such ${role}, but ${this.drawn(role).map(({ props }) => nameOf(props))}.`);
    return found;
  }

  press(name: string) {
    fire(
      this.find('button', (own) => own === name),
      'onPress',
    );
  }

  has(button: string) {
    return this.drawn('button').some(({ props }) => nameOf(props) === button);
  }

  /** One that shows its value behind its name. */
  pressCard(name: string) {
    fire(
      this.find('button', (own) => own.startsWith(`${name}: `)),
      'onPress',
    );
  }

  flip(name: string) {
    const toggle = this.find('switch', (own) => own === name);
    fire(toggle, 'onValueChange', !isOn(toggle.props));
  }

  /** Without dragging. Backwards, where the steps are negative. */
  async turn(wheel: string | undefined, steps: number) {
    const actionName = steps < 0 ? 'decrement' : 'increment';
    for (let step = 1; step <= Math.abs(steps); step += 1) {
      const slider = this.find('slider', (own) => wheel === undefined || own === wheel);
      fire(slider, 'onAccessibilityAction', { nativeEvent: { actionName } });
      await pass(0);
    }
    await pass(SECOND);
  }

  shown(): Shown {
    const switches = this.drawn('switch').map(({ props }) => [nameOf(props), isOn(props) ? 'on' : 'off']);
    const cards = this.drawn('button').map(({ props }) => nameOf(props).split(': ').map(inMinutes));
    const isValue = ([, value, more]: string[]) => value && value !== ON_THE_PHONE && !more;
    return Object.fromEntries([...switches, ...cards.filter(isValue)]);
  }
}
