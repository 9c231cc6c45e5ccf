/*
 * Draws one tab and turns presses on it into navigator events. The route is looked up by screen
 * name, and its comparison with the navigator's current route decides colour, accessibility state
 * and whether a press navigates. A press first emits an event that listeners may cancel, and only
 * then changes the screen.
 */
import { StyleSheet } from 'react-native';
import { pixelToDP, Text, type Theme, Touchable, useStyles, useTheme, type VectorDrawing } from '../../base';
import { BrevanoSvgContainer } from '../Placeholders/BrevanoSvgContainer';

type TabEvent = { type: 'tabPress' | 'tabLongPress'; target: string; canPreventDefault?: true };

/** What the bar needs of all that a tab navigator hands to its bar. */
export type TabNavigation = {
  state: { index: number; routes: { key: string; name: string }[] };
  navigation: {
    emit: (event: TabEvent) => { target?: string; defaultPrevented?: boolean };
    navigate: (name: string, params: { screen: string }, options: { merge: boolean; pop: boolean }) => void;
  };
};

type TabItemProps = TabNavigation & { IconSvg: VectorDrawing; screenText: string; screenName: string };

export function TabItem({ IconSvg, screenText, screenName, state, navigation }: TabItemProps) {
  const styles = useStyles(tabItemStyles);
  const { palette } = useTheme();
  const route = state.routes.find(({ name }) => name === screenName);
  // The check for undefined matters when the name has no route and the index is out of range too:
  // both sides would be undefined and the tab would look active.
  const isActive = route !== undefined && route === state.routes[state.index];
  const color = palette[isActive ? 'primaryColor' : 'fontIconColor'];

  function openScreen() {
    if (!route) return;
    // Emitted for the active tab as well, so listeners still hear a repeated press; only the
    // navigation below is left out for it.
    const event = navigation.emit({ type: 'tabPress', target: route.key, canPreventDefault: true });
    if (isActive || event.defaultPrevented) return;
    // The screens are nested, so the target is "MainTab" and the tab's own screen travels in the
    // params.
    navigation.navigate('MainTab', { screen: screenName }, { merge: true, pop: true });
  }

  return (
    <Touchable
      role="tab"
      aria-selected={isActive}
      onPress={openScreen}
      onLongPress={() => route && navigation.emit({ type: 'tabLongPress', target: route.key })}
      style={styles.tab}
    >
      <BrevanoSvgContainer
        SvgComponent={IconSvg}
        width={pixelToDP(25)}
        height={pixelToDP(25)}
        color={color}
      />
      <Text numberOfLines={1} style={[styles.label, { color }]}>
        {screenText}
      </Text>
    </Touchable>
  );
}

const tabItemStyles = ({ typography }: Theme) =>
  StyleSheet.create({
    tab: { flex: 1, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
    label: typography.label1,
  });
