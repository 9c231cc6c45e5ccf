declare global {
  /** What drives the simulated backend and watch from outside; each of them adds its own member. */
  interface Simulator {}
  var simulator: Simulator;
}

/** Puts the controls where a console and the browser tests reach them: `simulator.<name>`. */
export function offerControls(controls: Partial<Simulator>) {
  globalThis.simulator = Object.assign(globalThis.simulator ?? {}, controls);
  try {
    // On a wide window the app runs in a frame, and the console begins in the window around it.
    Object.assign(globalThis.parent ?? {}, { simulator: globalThis.simulator });
  } catch {
    // The window around it is another site's.
  }
}
