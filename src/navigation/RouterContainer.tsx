import { createNavigationContainerRef, DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { useRef } from 'react';
import { useTheme } from 'ui-kit/base';
import { analytics } from '@/platform/analytics';
import { monitoringAgent } from '@/platform/monitoringAgent';
import { Splash } from '@/screens/account/Splash/Splash';
import { useSplashContext } from '@/stores/splash';
import { linking } from './linking';
import { MainRouter } from './MainRouter';
import { offerRoutes } from './offerRoutes';
import { withoutParams } from './withoutParams';

const navigation = createNavigationContainerRef();

if (process.env.EXPO_PUBLIC_ENV !== 'release' && process.env.EXPO_PUBLIC_ENV !== 'qa-release')
  offerRoutes(navigation);

const currentRoute = () => navigation.getCurrentRoute()?.name;

/** The root of every screen; it tells which one the user sees. */
export function RouterContainer() {
  const { palette } = useTheme();
  const { splashDisplayed } = useSplashContext().data;
  const lastRoute = useRef<string>(undefined);
  if (!splashDisplayed) return <Splash />;

  return (
    <NavigationContainer
      ref={navigation}
      linking={linking}
      documentTitle={{ enabled: false }}
      theme={{ ...DefaultTheme, colors: { ...DefaultTheme.colors, background: palette.background } }}
      onReady={() => {
        lastRoute.current = currentRoute();
      }}
      onStateChange={(state) => {
        const route = currentRoute();
        if (!state || !route || route === lastRoute.current) return;
        lastRoute.current = route;
        monitoringAgent.onStateChange(withoutParams(state));
        analytics.logEvent('screen_view', { screen_name: route });
      }}
    >
      <MainRouter />
    </NavigationContainer>
  );
}
