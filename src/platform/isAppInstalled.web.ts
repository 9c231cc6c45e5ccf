/** A browser can't tell: it has every app, unless `simulator.phone` lists their package ids. */
export const isAppInstalled = async (packageId: string) =>
  globalThis.simulator?.phone?.installedApps?.includes(packageId) ?? true;
