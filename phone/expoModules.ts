/*
 * Builds the Expo side of the simulated phone from the definitions and a table of answers.
 * makeExpo makes an emitter for each defined module, define puts the members on it and on its
 * classes, and strict, given by the caller, wraps the results. A call to a defined method is noted
 * first and then goes to the answer of the same name.
 */
import type { Definitions, Members } from './definitions';

type Answers = Record<string, unknown>;
type Note = (call: string) => void;
type Strict = <Owner extends object>(name: string, owner: Owner, needed: RegExp) => Owner;

/** The packages also read values that only the other phone has. */
const METHOD = /Async$|^get[A-Z]/;

class EventEmitter {
  private listeners: Record<string, Set<(...values: unknown[]) => void>> = {};
  addListener(event: string, listener: () => void) {
    this.listeners[event] ??= new Set();
    this.listeners[event].add(listener);
    return { remove: () => this.removeListener(event, listener) };
  }
  removeListener(event: string, listener: () => void) {
    this.listeners[event]?.delete(listener);
  }
  removeAllListeners(event: string) {
    delete this.listeners[event];
  }
  emit(event: string, ...values: unknown[]) {
    // Goes through the live set: a listener removed before its turn isn't called any more, and one
    // added meanwhile still gets this event.
    for (const listener of this.listeners[event] ?? []) listener(...values);
  }
  listenerCount(event: string) {
    return this.listeners[event]?.size ?? 0;
  }
}
class NativeModule extends EventEmitter {}
class SharedObject extends EventEmitter {
  release() {}
}
class SharedRef extends SharedObject {}

/** Gives a module or a class what its source defines. What the phone knows nothing of is null. */
function define(
  target: object,
  owner: string,
  { promised, methods, values }: Members,
  answers: Answers = {},
  note: Note,
) {
  function call(self: unknown, name: string, given: unknown[]) {
    note(`${owner}.${name}`);
    const own = answers[name];
    // A function runs with the caller's `this`, so it can keep state on the instance. Any other
    // answer is given as it is: 0 and false stay, and a missing one becomes null.
    return typeof own === 'function' ? own.apply(self, given) : (own ?? null);
  }
  // As on a phone, the packages may put their own in place of them.
  const add = (name: string, value: unknown) =>
    Object.defineProperty(target, name, { value, configurable: true, writable: true });

  for (const name of values)
    Object.defineProperty(target, name, {
      configurable: true,
      get() {
        return typeof answers[name] === 'function' ? answers[name].call(this) : (answers[name] ?? null);
      },
      // Writes to the object at hand, not to the target: a value set on an instance hides the
      // prototype's getter for that instance alone.
      set(value) {
        Object.defineProperty(this, name, { value, writable: true });
      },
    });
  for (const name of methods)
    add(name, function (this: unknown, ...given: unknown[]) {
      return call(this, name, given);
    });
  // Being async, these turn a plain answer into a promise and a throw into a rejection. They come
  // last, so a name that is also among the methods ends up here.
  for (const name of promised)
    add(name, async function (this: unknown, ...given: unknown[]) {
      return call(this, name, given);
    });
}

/** What Expo puts into the app's JavaScript: its modules, with the members that their sources define. */
export function makeExpo(
  { expoModules }: Definitions,
  answers: Record<string, Answers>,
  note: Note,
  strict: Strict,
) {
  const modules: Record<string, NativeModule> = {};
  for (const { name, classes, ...members } of expoModules) {
    const module = Object.assign(new NativeModule(), { __expo_module_name__: name });
    define(module, name, members, answers[name], note);
    for (const { name: className, own, statics } of classes) {
      const owner = `${name}.${className}`;
      const Class = class extends SharedObject {
        given: unknown[];
        constructor(...given: unknown[]) {
          super();
          this.given = given;
        }
      };
      // Instances and statics share one owner, and so one entry of the answers. A call is noted
      // like `ExpoAudio.AudioPlayer.play`.
      define(Class.prototype, owner, own, answers[owner], note);
      define(Class, owner, statics, answers[owner], note);
      Object.assign(module, { [className]: strict(owner, Class, METHOD) });
    }
    modules[name] = strict(name, module, METHOD);
  }
  // A module M with the views A and B gives `ViewManagerAdapter_M` twice, so a caller that needs
  // each name once has to drop repeats.
  const viewNames = expoModules.flatMap(({ name, views }) =>
    views.flatMap((view) => [`ViewManagerAdapter_${name}`, `ViewManagerAdapter_${name}_${view.name}`]),
  );
  return {
    viewNames,
    EventEmitter,
    NativeModule,
    SharedObject,
    SharedRef,
    modules: strict("Expo's modules", modules, /./),
    uuidv4: () => '00000000-0000-4000-8000-000000000000',
    getViewConfig(moduleName: string, viewName?: string) {
      const views = expoModules.find(({ name }) => name === moduleName)?.views;
      // Without a view name the module's first view counts; an unknown module or view gives null.
      // The event `onLoad` becomes `topLoad`, registered as `onLoad`.
      const view = viewName ? views?.find(({ name }) => name === viewName) : views?.[0];
      return view
        ? {
            validAttributes: Object.fromEntries(view.props.map((name) => [name, true])),
            directEventTypes: Object.fromEntries(
              view.events.map((name) => [`top${name.replace(/^on/, '')}`, { registrationName: name }]),
            ),
          }
        : null;
    },
  };
}
