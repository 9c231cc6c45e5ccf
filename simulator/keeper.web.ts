const DATABASE = 'simulator';
const STORE = 'kept';

const done = <Result>(request: IDBRequest<Result>) =>
  new Promise<Result>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

async function store(mode: IDBTransactionMode) {
  const opening = indexedDB.open(DATABASE);
  opening.onupgradeneeded = () => opening.result.createObjectStore(STORE);
  const database = await done(opening);
  const transaction = database.transaction(STORE, mode);
  // Closes once the transaction is through.
  database.close();
  return transaction.objectStore(STORE);
}

/** What was last kept under the name, if anything. */
export async function readKept<Value>(name: string): Promise<Value | undefined> {
  return done((await store('readonly')).get(name));
}

/** Keeps plain data outside the app's own storage: neither a reload nor a sign-out loses it. */
export async function keep(name: string, value: unknown): Promise<void> {
  await done((await store('readwrite')).put(value, name));
}
