import type { NavigationContainerRefWithCurrent } from '@react-navigation/native';
import { useEffect } from 'react';
import { leadsIntoApp } from './linking';

/**
 * A browser still remembers the screens from before a sign-in or a sign-out. The router stays where it is when a step
 * leads to one of them, but then its way back from whatever is opened next ends there too.
 */
export function useUndoDeadSteps(
  navigation: NavigationContainerRefWithCurrent<ReactNavigation.RootParamList>,
) {
  useEffect(() => {
    function undoDeadStep() {
      const { pathname } = location;
      const [, route = ''] = pathname.split('/');
      const routes: string[] | undefined = navigation.getRootState()?.routeNames;
      if (routes && !routes.includes(route) && !leadsIntoApp(pathname)) history.forward();
    }
    addEventListener('popstate', undoDeadStep);
    return () => removeEventListener('popstate', undoDeadStep);
  }, [navigation]);
}
