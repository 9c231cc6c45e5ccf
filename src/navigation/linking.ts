import {
  findFocusedRoute,
  getPathFromState,
  getStateFromPath,
  type LinkingOptions,
} from '@react-navigation/native';
import { toastCustomError } from 'ui-kit';
import { takeLink } from '@/core/awaitedLinks';
import { withoutParams } from './withoutParams';

const namesAWatch = (entry: { name?: unknown; macAddress?: unknown } | null) =>
  typeof entry?.name === 'string' && typeof entry.macAddress === 'string';

/** The router compares what screens are given by `valueOf` and `toString`, and throws where those are no functions. */
const unlessBuiltIn = (key: string, value: unknown) => (key in Object.prototype ? undefined : value);

/** Text that is no list of locations opens the screen with an empty one. */
function locationsIn(text: string) {
  try {
    const locations: unknown = JSON.parse(text, unlessBuiltIn);
    return Array.isArray(locations) ? locations.filter(namesAWatch) : [];
  } catch {
    return [];
  }
}

/** The links that lead into the app. A browser's address names the route besides, so that its back button works. */
export const linking: LinkingOptions<ReactNavigation.RootParamList> = {
  prefixes: ['orvalensmartwatches://'],
  config: {
    // Lies below the screen of a link that started the app, so that there is a way back.
    initialRouteName: 'MainTab',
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
    if (!state) return undefined;
    const page = findFocusedRoute(state)?.name;
    if (page !== 'LoginApple' && page !== 'Strava') return state;
    // Both pages' links bring tokens: a stranger's would sign the user in as him, or send him the user's exercises.
    if (!takeLink(page)) {
      // A browser asks while it draws.
      queueMicrotask(() => toastCustomError({ title: 'Este link expirou. Tente novamente.' }));
      return undefined;
    }
    // A browser would write the route's path, tokens and all, into its address.
    const routes = state.routes.map(({ path: _link, ...route }) => route);
    // Nobody is signed in yet, so there is no home either.
    return page === 'LoginApple' ? { routes: routes.slice(-1) } : { ...state, routes };
  },

  getPathFromState: (state) => getPathFromState(withoutParams(state)),
};

/** Whether a link, with the app's prefix or a browser's, names one of the screens above. */
export const leadsIntoApp = (link: string) =>
  getStateFromPath(link.replace(/^(https?:\/\/[^/]+|[^/]+\/\/)/, ''), linking.config) !== undefined;
