/** A phone does so by itself. */
export function hideOtherTabs() {}
