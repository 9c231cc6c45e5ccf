import { registerRootComponent } from 'expo';
import { AppRegistry, LogBox } from 'react-native';
import { loadFonts } from '@/platform/window/loadFonts';
import { EntryApp } from './EntryApp';
import { StartNewRelicAgent } from './StartNewRelicAgent';

/** The name under which phones ask for the app. */
const APP_NAME = 'OrvalenWareApp';

/** Warnings that say nothing new; the overlay of a development build leaves them out. */
const KNOWN_WARNINGS = [
  'new NativeEventEmitter',
  'Require cycle',
  'useNativeDriver',
  'createElement',
  'Possible Unhandled Promise Rejection',
  'messaging',
  'analytics',
  'crashlytics',
  '@react-navigation',
  'Warning',
  'Depre',
];

LogBox.ignoreLogs(KNOWN_WARNINGS);
loadFonts();
StartNewRelicAgent();
AppRegistry.registerComponent(APP_NAME, () => EntryApp);
// Only a build that is being worked on holds the gallery of components.
if (process.env.EXPO_PUBLIC_ENV === 'debug' && globalThis.location?.pathname?.startsWith('/gallery'))
  require('./registerGallery');
else registerRootComponent(EntryApp);
