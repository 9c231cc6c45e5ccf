import {
  type Context,
  createContext,
  type ReactNode,
  use,
  useContext,
  useInsertionEffect,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
  useSyncExternalStore,
} from 'react';

// biome-ignore lint/suspicious/noExplicitAny: an action takes whatever it takes
type Actions = Record<string, (...args: any[]) => unknown>;
type StoreRecord = { data?: object; actions: Actions };

export type StoreProvider = (props: { children: ReactNode }) => ReactNode;

/** Actions that stay the same for the store's whole life, each calling its newest version. */
function useLastingActions<Own extends Actions>(actions: Own): Own {
  const newest = useRef(actions);
  useInsertionEffect(() => {
    newest.current = actions;
  });
  const [lasting] = useState(() =>
    Object.fromEntries(
      Object.keys(actions).map((name) => [name, (...args: unknown[]) => newest.current[name]?.(...args)]),
    ),
  );
  return lasting as Own;
}

/** The store's record: the same one until a value in `data` changes, so that only then its readers are drawn again. */
function useLastingRecord<Own extends StoreRecord>(record: Own): Own {
  'use no memo';
  const actions = useLastingActions(record.actions);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the values decide, not the record that holds them
  return useMemo(() => ({ ...record, actions }), Object.values(record.data ?? {}));
}

/** Hands a store's newest record to those who read it. */
function sourceOf<Own>(record: Own) {
  const readers = new Set<() => void>();
  let newest = record;
  return {
    read: () => newest,
    offer(next: Own) {
      newest = next;
    },
    announce() {
      for (const reader of readers) reader();
    },
    subscribe(reader: () => void) {
      readers.add(reader);
      return () => {
        readers.delete(reader);
      };
    },
  };
}

type Source<Own> = ReturnType<typeof sourceOf<Own>>;

function useSource<Own>(record: Own): Source<Own> {
  'use no memo';
  const [source] = useState(() => sourceOf(record));
  // Who is drawn in this pass reads it already: a screen that opens with a change must not act on what was before.
  source.offer(record);
  // Readers outside this pass follow before anything is painted: nobody sees a new value beside an old one.
  // biome-ignore lint/correctness/useExhaustiveDependencies: every new record is an occasion
  useLayoutEffect(source.announce, [record]);
  return source;
}

/**
 * Reads a store, or only a part of it: then the reader is drawn again only when that part changes. The part must be a
 * plain value or lie in the record: a list that is made at each reading is never the same, and is drawn for ever.
 *
 *     const goal = useExerciseContext(({ data }) => data.goal);
 */
interface Accessor<Own> {
  <Value>(part: (record: Own) => Value): Value;
  (): Own;
}

/** The part for a reader that only acts: no change of the store draws it again. */
export const actionsOf = <Own extends StoreRecord>({ actions }: Own): Own['actions'] => actions;

/** True for everything inside the container: no container store can use another. */
export const MainStoreContext = createContext(false);

const EverywhereContext = createContext(true);

function storeOf<Own extends StoreRecord>(useData: () => Own, OpenContext: Context<boolean>) {
  // Who reads the whole record is drawn in the store's own pass; a change of a part alone takes a second one.
  const StoreContext = createContext<Own | null>(null);
  const SourceContext = createContext<Source<Own> | null>(null);

  const Provider: StoreProvider = ({ children }) => {
    const record = useLastingRecord(useData());
    return (
      <SourceContext value={useSource(record)}>
        <StoreContext value={record}>{children}</StoreContext>
      </SourceContext>
    );
  };

  function useStore(part?: (record: Own) => unknown) {
    const source = useContext(SourceContext);
    const isOpen = useContext(OpenContext);
    // A new store fails here until `container/registry.ts`, or a list that it takes in, names it.
    if (!source || !isOpen) throw new Error('Trying to access context outside provider.');
    const value = useSyncExternalStore(source.subscribe, () => part?.(source.read()));
    return part ? value : use(StoreContext);
  }

  return [StoreContext, Provider, useStore as Accessor<Own>] as const;
}

/**
 * A store with a place of its own in the tree: its context, its provider, and the accessor that reads it.
 * `useData` answers the store's values and what can be done with them.
 */
export const standAloneStore = <Own extends StoreRecord>(useData: () => Own) =>
  storeOf(useData, EverywhereContext);

export type ContainerStore = readonly [StoreProvider, Accessor<StoreRecord>];

/** A store of the container: its provider, for the registry, and the accessor that reads it. */
export function containerStore<Own extends StoreRecord>(useData: () => Own) {
  const [, Provider, useStore] = storeOf(useData, MainStoreContext);
  return [Provider, useStore] as const;
}

/**
 * State whose newest value can also be asked for: an action that has waited for something reads it there,
 * since the value of its own render may be long gone.
 */
export function useLatestState<Value>(initial: Value | (() => Value)) {
  const [value, setValue] = useState(initial);
  const latest = useRef(value);
  const [[set, get]] = useState(() => {
    const setLatest = (next: Value | ((last: Value) => Value)) => {
      latest.current = next instanceof Function ? next(latest.current) : next;
      setValue(() => latest.current);
    };
    return [setLatest, () => latest.current] as const;
  });
  return [value, set, get] as const;
}
