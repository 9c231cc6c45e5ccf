/*
 * Draws a scrolling list of equal cards, as many as the address asks for. One state holds the last
 * label pressed, so that at most one card reads "Pressed".
 */
import { registerRootComponent } from 'expo';
import { useState } from 'react';
import { Pressable, ScrollView, Text } from 'react-native';

/**
 * `?cards=12` gives 12; without the parameter it is 0, and the list stays empty.
 */
const count = Number(new URLSearchParams(location.search).get('cards'));
const labels = Array.from({ length: count }, (_, index) => `Card ${index + 1}`);
const card = { height: 96, padding: 16, borderRadius: 16, backgroundColor: '#eee' };

function App() {
  const [pressed, setPressed] = useState();
  return (
    <ScrollView contentContainerStyle={{ padding: 24, gap: 16 }}>
      {labels.map((label) => (
        <Pressable key={label} role="button" style={card} onPress={() => setPressed(label)}>
          <Text>{label === pressed ? 'Pressed' : label}</Text>
        </Pressable>
      ))}
    </ScrollView>
  );
}

registerRootComponent(App);
