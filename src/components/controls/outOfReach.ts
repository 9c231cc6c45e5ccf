/** Keeps screen readers and (`inert`, in a browser) the keyboard from a view that is drawn but can't be seen. */
export const OUT_OF_REACH = { 'aria-hidden': true, inert: true };
