import {
  findFocusedRoute,
  getPathFromState,
  getStateFromPath,
  type LinkingOptions,
} from '@react-navigation/native';
import { toastCustomError } from 'ui-kit';
import { isLinkAwaited } from '@/core/awaitedLinks';
import { withoutParams } from './withoutParams';

/** Text that is no list of locations opens the screen with an empty one. */
function locationsIn(text: string) {
  try {
    const locations = JSON.parse(text);
    return Array.isArray(locations) ? locations : [];
  } catch {
    return [];
  }
}

/** The links that lead into the app. A browser's address names the route besides, so that its back button works. */
export const linking: LinkingOptions<ReactNavigation.RootParamList> = {
  prefixes: ['orvalensmartwatches://'],
  config: {
    screens: {
      LoginApple: 'loginApple/params',
      Strava: 'Strava/:error',
      HomeStack: {
        screens: {
          DeviceLocation: {
            path: 'DeviceLocation/:deviceLocationList/:isDeepLink',
            parse: { deviceLocationList: locationsIn, isDeepLink: Boolean },
          },
        },
      },
    },
  },

  getStateFromPath(path, options) {
    const state = getStateFromPath(path, options);
    const page = state && findFocusedRoute(state)?.name;
    // These bring tokens: a stranger's would sign the user in as him, or send him the user's exercises.
    if ((page !== 'LoginApple' && page !== 'Strava') || isLinkAwaited(page)) return state;
    toastCustomError({ title: 'Este link expirou. Tente novamente.' });
    return undefined;
  },

  getPathFromState: (state) => getPathFromState(withoutParams(state)),
};
