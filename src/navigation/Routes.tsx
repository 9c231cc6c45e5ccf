/*
 * Holds the navigation container and reports a screen view when the focused route's name changes.
 * The container's ref lives in the module, so the offered routes and the handlers here use the
 * same one.
 */
import { createNavigationContainerRef, DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { useRef } from 'react';
import { BrevanoToast } from 'ui-kit';
import { useTheme } from 'ui-kit/base';
import { analytics } from '@/platform/analytics';
import { monitoringAgent } from '@/platform/monitoringAgent';
import { linking } from './linking';
import { MainRouter } from './MainRouter';
import { offerRoutes } from './offerRoutes';
import { withoutParams } from './withoutParams';

const navigation = createNavigationContainerRef();

// Any other value offers the routes, and so does an unset one.
if (process.env.EXPO_PUBLIC_ENV !== 'release' && process.env.EXPO_PUBLIC_ENV !== 'qa-release')
  offerRoutes(navigation);

/** Everything that comes after the splash, with the toasts above it. */
export function Routes() {
  const { palette } = useTheme();
  // A ref, as a new name needs no redraw.
  const lastRoute = useRef<string>(undefined);
  const currentRoute = () => navigation.getCurrentRoute()?.name;

  return (
    <>
      <NavigationContainer
        ref={navigation}
        linking={linking}
        documentTitle={{ enabled: false }}
        theme={{ ...DefaultTheme, colors: { ...DefaultTheme.colors, background: palette.background } }}
        onReady={() => {
          // The first screen is only remembered, not reported.
          lastRoute.current = currentRoute();
        }}
        onStateChange={(state) => {
          const route = currentRoute();
          // New params alone keep the name, so they count as no new view.
          if (!state || !route || route === lastRoute.current) return;
          lastRoute.current = route;
          // What the screens were given stays out of the report.
          monitoringAgent.onStateChange(withoutParams(state));
          analytics.logEvent('screen_view', { screen_name: route });
        }}
      >
        <MainRouter />
      </NavigationContainer>
      <BrevanoToast />
    </>
  );
}
