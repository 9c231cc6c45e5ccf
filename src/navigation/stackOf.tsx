import { createNativeStackNavigator, type NativeStackNavigatorProps } from '@react-navigation/native-stack';
import type { ComponentType, ReactElement } from 'react';
import { type Navigator, ROUTES, type RouteOf } from '@/core/routes';
import { FailsAlone } from './FailsAlone';
import { WhileOpening } from './WhileOpening';

/** Each header is the screen's own, and only its buttons lead back. */
const OPTIONS = { headerShown: false, gestureEnabled: false } as const;

/** The sign-in opens out of the splash, which has no button, and is what the start waits for. */
function screenLayout({ route, children }: { route: { name: string }; children: ReactElement }) {
  const screen = <FailsAlone>{children}</FailsAlone>;
  return route.name === 'Login' ? screen : <WhileOpening>{screen}</WhileOpening>;
}

/** What each route shows: a function, since a screen's module is loaded when it is first shown. */
type Screens<Name extends Navigator> = Record<RouteOf<Name>, () => ComponentType>;

export type ScreenListeners = NativeStackNavigatorProps['screenListeners'];

type StackProps<Name extends Navigator> = {
  initialRouteName?: RouteOf<Name>;
  screenListeners?: ScreenListeners;
};

/** A stack with the routes of its name. It opens at the first, or at the one given. */
export function stackOf<Name extends Navigator>(name: Name, screens: Screens<Name>) {
  const Stack = createNativeStackNavigator<Record<string, object | undefined>>();
  const routes: readonly RouteOf<Name>[] = ROUTES[name];

  return ({ initialRouteName, screenListeners }: StackProps<Name>) => (
    <Stack.Navigator
      screenOptions={OPTIONS}
      initialRouteName={initialRouteName}
      screenListeners={screenListeners}
      screenLayout={screenLayout}
    >
      {routes.map((route) => (
        <Stack.Screen key={route} name={route} getComponent={screens[route]} />
      ))}
    </Stack.Navigator>
  );
}
