const isPlain = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;

function taken(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(taken);
  if (!isPlain(value) || '_isReanimatedSharedValue' in value) return value;
  if ('held' in value) return taken(value.held);
  return Object.fromEntries(Object.entries(value).map(([name, inner]) => [name, taken(inner)]));
}

interface Held {
  held: unknown;
  /** An ordinary function, of which the other thread holds only a name. */
  isOrdinary?: boolean;
}
type Worklet = { __closure: { held: Record<string, Held> }; __initData: { held: { code: Held } } };

/** Packages guard such calls by the thread that they are on. */
const OF_A_PACKAGE = /^(async )?function (\w+_)?reactNative[A-Z]\w*_/;

/** The ordinary function that an animation calls, if so: on a phone that ends the app. */
function findOrdinaryCall({ __closure, __initData }: Worklet) {
  const code = String(__initData.held.code.held);
  const ordinary = Object.entries(__closure.held).filter(([, { isOrdinary }]) => isOrdinary);
  const called = ordinary.find(([name]) => new RegExp(`(?<![.\\w])${name}\\(`).test(code));
  return called && !OF_A_PACKAGE.test(code) ? `${called[0]} in ${code}` : undefined;
}

function createShareable(_thread: number, first: unknown) {
  let current = taken(first);
  return {
    _isReanimatedSharedValue: true,
    get value() {
      return current;
    },
    set value(next) {
      current = next;
    },
    get: () => current,
    set(next: unknown) {
      current = typeof next === 'function' ? next(current) : next;
    },
    getSync: () => current,
    modify() {},
    addListener() {},
    removeListener() {},
  };
}

/** Does what is known, and answers anything else in the same way. */
const thread = (known: Record<string, unknown>, other: (value: unknown) => unknown) =>
  new Proxy(known, { get: (_, name: string) => known[name] ?? other });

/**
 * The second thread, on which animations would run. Here none does: what both threads share stays as the app's own
 * thread made it.
 */
export const makeWorkletModules = (report: (problem: string) => void) => ({
  WorkletsModule: {
    installTurboModule() {
      Object.defineProperty(globalThis, '__shareableGuestUnpacker', {
        configurable: true,
        get: () => (_thread: number, shared: unknown) => shared,
        // The app would put its own here, for values that lie on the other thread.
        set() {},
      });
      const known = {
        getStaticFeatureFlag: () => false,
        createShareable,
        runOnUISync() {},
        runOnRuntimeSync() {},
        createSerializableNonWorkletFunction: (held: unknown) => ({ held, isOrdinary: true }),
        createSerializableWorklet(held: Worklet) {
          const call = findOrdinaryCall(held);
          if (call) report(`An animation calls an ordinary function: ${call}`);
          return { held };
        },
      };
      return Reflect.set(
        globalThis,
        '__workletsModuleProxy',
        thread(known, (value) => ({ held: value })),
      );
    },
  },
  ReanimatedModule: {
    installTurboModule() {
      const known = { getStaticFeatureFlag: () => false, getSettledUpdates: () => [] };
      return Reflect.set(
        globalThis,
        '__reanimatedModuleProxy',
        thread(known, () => 1),
      );
    },
  },
});
