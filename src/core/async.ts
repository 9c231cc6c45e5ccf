export const sleep = (milliseconds: number) =>
  new Promise<void>((resolve) => {
    setTimeout(resolve, milliseconds);
  });

/** Fails with `reason` once so many milliseconds have passed without an end; the operation itself goes on. */
export const inTime = <Result>(
  operation: Result | Promise<Result>,
  milliseconds: number,
  reason = 'Sem resposta',
) => Promise.race([operation, sleep(milliseconds).then(() => Promise.reject<Result>(reason))]);

/** Answers what runs operations one after the other, however each of them ends. */
export function newQueue() {
  let last: Promise<unknown> = Promise.resolve();
  return <Result>(operation: () => Promise<Result>) => {
    const result = last.then(operation);
    last = result.catch(() => {});
    return result;
  };
}

/** Runs at once what stands in place; for asynchronous work begun where nothing can wait. */
export const run = <Result>(operation: () => Result) => operation();

/** Hides a loading indicator a moment after the work ended, so that it doesn't flicker. */
export function setLoadingFalseDelayed(setLoading: (loading: false) => void, delay = 100) {
  setTimeout(() => setLoading(false), delay);
}

/** Starts them in their order. None waits for another, and one that fails stops none. */
export function startAll(operations: (() => unknown)[]) {
  for (const operation of operations) run(async () => operation()).catch(() => {});
}
