/*
 * Lays the tab screens above a custom bar and gives each its own error boundary, so that one that
 * fails leaves the bar and the other tabs usable. The navigator's layout publishes the chosen
 * tab's name through a context, and the history is mounted only while that name is its own. The
 * name comes from the tabs' own state and not from the focus, so a screen above the tabs does not
 * change it.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createContext, type ReactNode, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { system, type Theme, useStyles } from 'ui-kit/base';
import { Device } from '@/screens/device/Device/Device';
import { ActivityHistory } from '@/screens/exercise/ActivityHistory/ActivityHistory';
import { Home } from '@/screens/home/Home/Home';
import { SelectExercises } from '@/screens/training/SelectExercises/SelectExercises';
import { CustomTabBar } from './CustomTabBar';
import { FailsAlone } from './FailsAlone';
import { hideOtherTabs } from './hideOtherTabs';
import type { MainTabParams } from './params';
import { WhileOpening } from './WhileOpening';

// Runs as the module loads, before a tab navigator can be drawn.
hideOtherTabs();

const Tab = createBottomTabNavigator<MainTabParams>();

/**
 * Used by OnlyWhileChosen as well, because a screen's own layout takes the place of the
 * navigator's screenLayout. The cover lies outside the boundary, so a failure screen takes no
 * early tap either.
 */
const TabScreen = ({ children }: { children: ReactNode }) => (
  <WhileOpening>
    <FailsAlone>{children}</FailsAlone>
  </WhileOpening>
);

const ChosenTab = createContext<string | undefined>(undefined);

/** Builds the tab's screen anew for each visit. It stays while another screen covers the tabs. */
const OnlyWhileChosen = ({ tab, children }: { tab: string; children: ReactNode }) =>
  useContext(ChosenTab) === tab ? <TabScreen>{children}</TabScreen> : null;

/** The home of a signed-in user. */
export function MainTab() {
  const styles = useStyles(mainTabStyles);
  // Read above the provider below, so it still holds the real lower inset, while the screens
  // inside get 0 and do not leave that space twice.
  const insets = useSafeAreaInsets();
  return (
    <View style={[styles.frame, { paddingBottom: system.isIos ? 0 : insets.bottom }]}>
      {/* The bar lies between the screens and the phone's lower edge. */}
      <SafeAreaInsetsContext value={{ ...insets, bottom: 0 }}>
        <Tab.Navigator
          screenOptions={{ headerShown: false }}
          screenLayout={({ children }) => <TabScreen>{children}</TabScreen>}
          tabBar={(bar) => <CustomTabBar {...bar} />}
          layout={({ state, children }) => (
            <ChosenTab value={state.routes[state.index]?.name}>{children}</ChosenTab>
          )}
        >
          <Tab.Screen name="Home" getComponent={() => Home} />
          <Tab.Screen name="SelectExercises" getComponent={() => SelectExercises} />
          <Tab.Screen name="Device" getComponent={() => Device} />
          <Tab.Screen
            name="ActivityHistory"
            getComponent={() => ActivityHistory}
            layout={({ route, children }) => <OnlyWhileChosen tab={route.name}>{children}</OnlyWhileChosen>}
          />
        </Tab.Navigator>
      </SafeAreaInsetsContext>
    </View>
  );
}

/**
 * The background also fills the strip that the padding leaves below the bar.
 */
const mainTabStyles = ({ palette }: Theme) =>
  StyleSheet.create({ frame: { flex: 1, backgroundColor: palette.background } });
