import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { runInNewContext } from 'node:vm';
import type { Platform } from './definitions';

const BUILD = join(__dirname, '..', 'dist', 'phone');

/** Of Node's globals, those that a phone's JavaScript has as well, and what tests need. */
const KEPT =
  /^((set|clear)(Timeout|Interval)|TextEncoder|atob|btoa|global|expect|it|describe|(before|after)(Each|All)|jest.*)$/;
/** What belongs to the engine in Node, but not on a phone. */
const UNKNOWN_TO_PHONES = ['console', 'WebAssembly', 'SharedArrayBuffer', 'Atomics'];
/** All that a phone's engine knows of languages. */
const KNOWN_OF_INTL = ['Collator', 'DateTimeFormat', 'NumberFormat', 'getCanonicalLocales'];

function forgetNode() {
  const engine: string[] = runInNewContext('Object.getOwnPropertyNames(globalThis)');
  for (const name of Object.getOwnPropertyNames(globalThis))
    if (UNKNOWN_TO_PHONES.includes(name) || !(engine.includes(name) || KEPT.test(name)))
      Reflect.deleteProperty(globalThis, name);
  for (const name of Object.getOwnPropertyNames(Intl))
    if (!KNOWN_OF_INTL.includes(name)) Reflect.deleteProperty(Intl, name);
}

interface Phone {
  expo: object;
  nativeModules: object;
  renderer: object;
  hasView: (name: string) => boolean;
  report: (problem: string) => void;
}

type Emitter = { emit(event: string, ...values: unknown[]): void };

/** Runs the testers' build, as a phone runs it: among globals that React Native expects there. Answers what hears events. */
export function runBundle(platform: Platform, { expo, nativeModules, renderer, hasView, report }: Phone) {
  const { fileMetadata } = JSON.parse(readFileSync(join(BUILD, 'metadata.json'), 'utf8'));
  const bundle = readFileSync(join(BUILD, fileMetadata[platform].bundle), 'utf8');
  const callable = new Map<string, () => Emitter>();

  forgetNode();
  Error.stackTraceLimit = 10;
  Object.assign(globalThis, {
    expo,
    nativeModuleProxy: nativeModules,
    nativeFabricUIManager: renderer,
    nativePerformanceNow: Date.now,
    nativeLoggingHook(text: string, level: number) {
      if (level > 1) report(text);
    },
    requestAnimationFrame: (draw: (now: number) => void) => setTimeout(() => draw(Date.now()), 16),
    cancelAnimationFrame: clearTimeout,
    HermesInternal: { hasPromise: () => true, getRuntimeProperties: () => ({ Build: 'Release' }) },
    RN$Bridgeless: true,
    RN$enableMicrotasksInReact: true,
    RN$useAlwaysAvailableJSErrorHandling: true,
    RN$handleException(error: Error) {
      report(String(error.stack));
      return true;
    },
    RN$registerCallableModule: callable.set.bind(callable),
    // Packages look here whether their views are linked.
    RN$LegacyInterop_UIManager_getConstants: () =>
      new Proxy({}, { get: (_, view) => (hasView(String(view)) ? {} : undefined) }),
    RN$LegacyInterop_UIManager_getConstantsForViewManager() {},
    RN$LegacyInterop_UIManager_getDefaultEventTypes: () => ({}),
    __nativeComponentRegistry__hasComponent: hasView,
  });

  // biome-ignore lint/security/noGlobalEval: only so do its globals become the phone's.
  const runScript = eval;
  runScript(`${bundle}\n//# sourceURL=${platform}.bundle`);
  const { RN$AppRegistry } = globalThis as unknown as {
    RN$AppRegistry: { runApplication(name: string, parameters: object): void };
  };
  RN$AppRegistry.runApplication('main', { rootTag: 1, initialProps: {}, fabric: true });
  return () => callable.get('RCTDeviceEventEmitter')?.();
}
