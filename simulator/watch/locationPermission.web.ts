/** Its state follows what the user answers later. A browser that doesn't tell counts as willing, as for the app. */
export async function locationPermission() {
  try {
    return await navigator.permissions.query({ name: 'geolocation' });
  } catch {
    return { state: 'granted' };
  }
}
