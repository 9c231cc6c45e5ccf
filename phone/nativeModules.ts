/*
 * Builds the table of native modules, whose methods note each call and then answer it. A function
 * of the same name among the answers goes first; failing that, plainValue works out a value from
 * the declared return type. Older modules have no such types here, so theirs is a promise of an
 * empty object.
 */
import type { Definitions, Type } from './definitions';

type Methods = Record<string, unknown>;

const PLAIN: Record<string, unknown> = {
  StringTypeAnnotation: '',
  NumberTypeAnnotation: 0,
  DoubleTypeAnnotation: 0,
  FloatTypeAnnotation: 0,
  Int32TypeAnnotation: 0,
  BooleanTypeAnnotation: false,
  NullableTypeAnnotation: null,
};

/** The plainest value of a type: what a phone answers of which nothing else is known. */
function plainValue(type: Type | undefined, named: Record<string, Type>): unknown {
  switch (type?.type) {
    case 'TypeAliasTypeAnnotation':
      // What an array or a nullable type holds is never looked at, so an alias that refers to
      // itself through one of these still comes to an end.
      return plainValue(named[type.name ?? ''], named);
    case 'PromiseTypeAnnotation':
      return Promise.resolve(plainValue(type.elementType, named));
    case 'ArrayTypeAnnotation':
      return [];
    case 'GenericObjectTypeAnnotation':
      return {};
    // Optional properties are left out altogether: a required number `id` and an optional `label`
    // give `{ id: 0 }`.
    case 'ObjectTypeAnnotation':
      return Object.fromEntries(
        (type.properties ?? [])
          .filter(({ optional }) => !optional)
          .map(({ name, typeAnnotation }) => [name, plainValue(typeAnnotation, named)]),
      );
    default:
      return type && PLAIN[type.type];
  }
}

/** The modules that React Native asks the phone for, each with the methods that its package defines. */
export function makeNativeModules(
  { modules, olderModules }: Definitions,
  answers: Record<string, Methods>,
  note: (call: string) => void,
) {
  function answered(module: string, method: string, plainAnswer: () => unknown) {
    // Looked up once, when the table is built, so the answers have to be complete by then. One
    // that isn't a function is passed over.
    const own = answers[module]?.[method];
    return (...values: unknown[]) => {
      note(`${module}.${method}`);
      return typeof own === 'function' ? own(...values) : plainAnswer();
    };
  }
  const older = olderModules.map(({ name, methods }): [string, Methods] => [
    name,
    Object.fromEntries(
      [...methods, 'addListener', 'removeListeners'].map((method) => [
        method,
        answered(name, method, () => Promise.resolve({})),
      ]),
    ),
  ]);
  const specified = modules.map(({ moduleName, spec, aliasMap }): [string, Methods] => [
    moduleName,
    Object.fromEntries(
      spec.methods.map(({ name, typeAnnotation }) => [
        name,
        answered(moduleName, name, () => plainValue(typeAnnotation.returnTypeAnnotation, aliasMap)),
      ]),
    ),
  ]);
  // Where both lists name a module, the specified one replaces the older one whole; their methods
  // aren't merged.
  return Object.fromEntries([...older, ...specified]);
}
