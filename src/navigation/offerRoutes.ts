import { CommonActions, getActionFromState, type NavigationContainerRef } from '@react-navigation/native';
import { type Navigator, ROUTES, type RouteName } from '@/core/routes';
import { onLink } from '@/platform/services/signInStandInLink';
import { linking } from './linking';

declare global {
  interface Simulator {
    /** Opens a screen by its name, as a press somewhere in the app would: `simulator.open('Profile')`. */
    open(route: RouteName, params?: object): void;
    /** The name of the screen that shows. */
    currentRoute(): string | undefined;
  }
}

/** The routes that lead to one of the name, from the outermost in. */
function wayTo(route: RouteName, from: Navigator[]): RouteName[] | undefined {
  for (const navigator of from) {
    const routes: readonly RouteName[] = ROUTES[navigator];
    if (routes.includes(route)) return [route];
    const inner = routes.find(
      (name) => name in ROUTES && (ROUTES[name as Navigator] as readonly string[]).includes(route),
    );
    if (inner) return [inner, route];
  }
}

/** Lets testers open every screen from the browser's console, and the stand-ins for pages lead back. */
export function offerRoutes(navigation: NavigationContainerRef<ReactNavigation.RootParamList>) {
  const open = (route: RouteName, params?: object) => {
    const signedIn = navigation.getRootState()?.routeNames.includes('MainTab');
    const [outer, inner] =
      wayTo(route, signedIn ? ['PostAuthRoutes'] : ['PreAuthRoutes', 'TermsStack']) ?? [];
    if (!outer) throw new Error(`${route} can't be opened from here`);
    navigation.dispatch(CommonActions.navigate(outer, inner ? { screen: inner, params } : params));
  };
  const currentRoute = () => (navigation.isReady() ? navigation.getCurrentRoute()?.name : undefined);
  globalThis.simulator = Object.assign(globalThis.simulator ?? {}, { open, currentRoute });
  onLink((path) => {
    const state = linking.getStateFromPath?.(path, linking.config);
    const action = state && getActionFromState(state, linking.config);
    if (action) navigation.dispatch(action);
  });
}
