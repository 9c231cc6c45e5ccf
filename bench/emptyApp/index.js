/*
 * Registers a screen that holds one centred heading and nothing else.
 */
import { registerRootComponent } from 'expo';
import { Text, View } from 'react-native';

const App = () => (
  <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}>
    <Text role="heading">Empty</Text>
  </View>
);

registerRootComponent(App);
