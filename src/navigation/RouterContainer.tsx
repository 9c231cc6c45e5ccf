import { createNavigationContainerRef, DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { Linking } from 'react-native';
import { useTheme } from 'ui-kit/base';
import { useSplashContext, useUserContext } from '@/container';
import { analytics } from '@/platform/services/analytics';
import { monitoringAgent } from '@/platform/services/monitoringAgent';
import { AfterSplash } from '@/screens/account/Splash/AfterSplash';
import { leadsIntoApp, linking } from './linking';
import { MainRouter } from './MainRouter';
import { useKeptFocus } from './useKeptFocus';
import { useUndoDeadSteps } from './useUndoDeadSteps';
import { withoutParams } from './withoutParams';

const navigation = createNavigationContainerRef();

if (process.env.EXPO_PUBLIC_TRIAL)
  (require('./offerRoutes') as typeof import('./offerRoutes')).offerRoutes(navigation);

const currentRoute = () => navigation.getCurrentRoute()?.name;

/** Tells which screen the user sees. */
function Navigation() {
  const { palette } = useTheme();
  const lastRoute = useRef<string>(undefined);
  useUndoDeadSteps(navigation);
  useKeptFocus(navigation);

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

/**
 * The root of every screen. The first one is drawn ahead, unseen, so that it can be used the moment the splash ends.
 * The screen of a link waits for that moment: it may sign in, ask and tell as soon as it is drawn.
 */
export function RouterContainer() {
  const { splashDisplayed } = useSplashContext().data;
  const isUserLoading = useUserContext(({ data }) => data.loadingUserAndLegalData);
  // The user is looked for from the first effects on; until then nobody only seems to be signed in.
  const [hasStarted, setHasStarted] = useState(false);
  const [isPlainStart, setIsPlainStart] = useState(false);

  useEffect(() => {
    setHasStarted(true);
    Linking.getInitialURL().then(
      (link) => setIsPlainStart(!link || !leadsIntoApp(link)),
      () => {},
    );
  }, []);

  const isUserKnown = hasStarted && !isUserLoading;
  const mayDrawAhead = isUserKnown && isPlainStart;
  return (
    <AfterSplash isReady={isUserKnown}>{(splashDisplayed || mayDrawAhead) && <Navigation />}</AfterSplash>
  );
}
