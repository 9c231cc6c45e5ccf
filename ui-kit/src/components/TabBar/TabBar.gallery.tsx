import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { pixelToDP } from '../../base';
import { Example, OpenableExample } from '../../gallery/Example';
import { BrevanoEditQuickActivityModal } from './BrevanoEditQuickActivityModal';
import { BrevanoTabBar, type BrevanoTabBarProps } from './BrevanoTabBar';

const ROUTES = ['Home', 'SelectExercises', 'Device', 'ActivityHistory'].map((name) => ({ key: name, name }));
/**
 * Only the first three entries have names of their own; the others run from "Exercício 3" to
 * "Exercício 129".
 */
const EXERCISES = Array.from({ length: 130 }, (_, index) => ({
  NAME: ['Corrida', 'Bike', 'Caminhada em esteira'][index] ?? `Exercício ${index}`,
}));

export default function TabBarGallery() {
  // Holds a route name. The bars get its place in `ROUTES`, so "Device" becomes index 2; a name
  // that is not listed would give -1 and leave no route current.
  const [screen, setScreen] = useState('Home');
  const [isGpsErrorVisible, setIsGpsErrorVisible] = useState(false);
  const edit = {
    currentQuickActivity: 'Bike',
    exercisesList: EXERCISES,
    // Resolves to false for "Corrida" alone, so that both outcomes of saving can be seen.
    saveNewQuickActivity: async (name: string) => name !== 'Corrida',
  };
  const props: BrevanoTabBarProps = {
    ...edit,
    bottomTabBarProps: {
      state: { index: ROUTES.findIndex(({ name }) => name === screen), routes: ROUTES },
      navigation: { emit: () => ({}), navigate: (_name, params) => setScreen(params.screen) },
    },
    deviceInfoModel: 'Moto G54',
    isMinimalMenuMode: false,
    appStateVisible: true,
    isFocused: true,
    isGpsErrorVisible,
    setIsGpsErrorVisible,
    openPermissionsSettings: () => {},
    requestStartActivity: () => setIsGpsErrorVisible(true),
    startActivity: () => {},
    navigateToQuickActivityGoals: () => {},
    checkSyncIsOngoing: () => false,
  };
  return (
    <>
      <Example name="With a watch">
        <View style={styles.bar}>
          <BrevanoTabBar {...props} />
        </View>
      </Example>
      <Example name="Without one">
        <View style={styles.bar}>
          <BrevanoTabBar {...props} isMinimalMenuMode />
        </View>
      </Example>
      <OpenableExample name="Edit: Corrida can't be saved">
        {(isVisible, close) => (
          <BrevanoEditQuickActivityModal {...edit} isVisible={isVisible} closeCallback={close} />
        )}
      </OpenableExample>
    </>
  );
}

const styles = StyleSheet.create({ bar: { marginHorizontal: pixelToDP(-24), paddingTop: pixelToDP(100) } });
