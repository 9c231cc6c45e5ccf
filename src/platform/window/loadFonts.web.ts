/** A browser finds the fonts in the page itself. */
export function loadFonts() {}
