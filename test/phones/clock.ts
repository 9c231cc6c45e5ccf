export const SECOND = 1000;

/** Every phone's time passes. */
export const pass = (milliseconds: number) => jest.advanceTimersByTimeAsync(Math.round(milliseconds));

export async function passUntil(isSo: () => unknown, longest: number) {
  for (let passed = 0; !isSo(); passed += SECOND / 2) {
    if (passed > longest) throw new Error(`Not within ${longest} ms: ${isSo}`);
    await pass(SECOND / 2);
  }
}
