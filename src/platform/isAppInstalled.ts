/** Whether an Android phone has the app with this package id. `scripts/withVisibleApps.js` lets the app see it. */
export async function isAppInstalled(packageId: string) {
  // Expo has no plainer question than that for the app's icon.
  const { getApplicationIconAsync } = await import('expo-intent-launcher');
  try {
    await getApplicationIconAsync(packageId);
    return true;
  } catch (error) {
    if (error instanceof Error && 'code' in error && error.code === 'ERR_PACKAGE_NOT_FOUND') return false;
    throw error;
  }
}
