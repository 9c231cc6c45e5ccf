import { act } from '@testing-library/react-native';

export const SECOND = 1000;

/** Stores are drawn, and react to each other, only when all of it has passed. */
export const pass = (milliseconds = 0) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

const STEP = 250;

/** For time in which the stores have to react to each other. */
export async function passInSteps(milliseconds: number) {
  for (let passed = 0; passed < milliseconds; passed += STEP) await pass(STEP);
}

export async function passUntil(isSo: () => unknown, longest = 20 * SECOND) {
  for (let passed = 0; !isSo(); passed += STEP) {
    if (passed > longest) throw new Error(`Not within ${longest} ms: ${isSo}`);
    await pass(STEP);
  }
}

/** Gives the watch the time that it takes to answer; ends as the operation does. */
export async function answered<Result>(operation: () => Result, milliseconds = SECOND) {
  let outcome: Promise<Result> | undefined;
  await act(async () => {
    outcome = (async () => operation())();
    outcome.catch(() => {});
    await jest.advanceTimersByTimeAsync(milliseconds);
  });
  return outcome;
}
