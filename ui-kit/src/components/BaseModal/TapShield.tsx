import { StyleSheet, View } from 'react-native';
import type { Shield } from '../../base/tapShield';

/** Takes every touch while a dialog comes or goes. Then `Pressable` asks by itself whether a tap repeats the last. */
export const TapShield = ({ isChanging }: Shield) =>
  isChanging && (
    <View testID="tap-shield" onStartShouldSetResponder={() => true} style={StyleSheet.absoluteFill} />
  );
