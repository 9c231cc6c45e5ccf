import {
  type Context,
  createContext,
  type ReactNode,
  useContext,
  useInsertionEffect,
  useMemo,
  useRef,
  useState,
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

function useProvided<Own>(context: Context<Own | null>, open = true): Own {
  const record = useContext(context);
  if (!record || !open) throw new Error('Trying to access context outside provider.');
  return record;
}

/**
 * A store with a place of its own in the tree: its context, its provider, and the accessor that reads it.
 * `useData` answers the store's values and what can be done with them.
 */
export function standAloneStore<Own extends StoreRecord>(useData: () => Own) {
  const StoreContext = createContext<Own | null>(null);
  // biome-ignore lint/correctness/noComponentHookFactories: called once for each store, as its module loads
  const Provider: StoreProvider = ({ children }) => (
    <StoreContext value={useLastingRecord(useData())}>{children}</StoreContext>
  );
  return [StoreContext, Provider, () => useProvided(StoreContext)] as const;
}

/** True for everything inside the container: no container store can use another. */
export const MainStoreContext = createContext(false);

/** A store of the container: its provider, for the registry, and the accessor that reads it. */
export function containerStore<Own extends StoreRecord>(useData: () => Own) {
  const [StoreContext, Provider] = standAloneStore(useData);
  return [Provider, () => useProvided(StoreContext, useContext(MainStoreContext))] as const;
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

/** Stands in for the loads and resets of a store that isn't built yet. */
export const unbuilt = async () => {};
