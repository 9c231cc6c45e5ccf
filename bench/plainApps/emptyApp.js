/*
 * Shows one centred button whose label turns from "Press" to "Pressed" and stays so, as a sign
 * that the press was handled.
 */
import { registerRootComponent } from 'expo';
import { useState } from 'react';
import { Pressable, Text, View } from 'react-native';

function App() {
  const [isPressed, setIsPressed] = useState(false);
  return (
    <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}>
      <Pressable role="button" onPress={() => setIsPressed(true)}>
        <Text>{isPressed ? 'Pressed' : 'Press'}</Text>
      </Pressable>
    </View>
  );
}

registerRootComponent(App);
