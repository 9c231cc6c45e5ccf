import { loadAsync } from 'expo-font';

/**
 * Loads the app's text fonts, each under a family name of its own, where the build hasn't put them in already.
 * Texts show in the phone's font until then.
 */
export function loadFonts() {
  loadAsync({
    'Roboto-Regular': require('../../../public/fonts/Roboto-Regular.ttf'),
    'Roboto-Bold': require('../../../public/fonts/Roboto-Bold.ttf'),
  }).catch(() => {});
}
