import { type PressableProps, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { controlProps } from './controlProps';
import { Pressable } from './Pressable';

export type TouchableProps = Omit<PressableProps, 'style'> & { style?: StyleProp<ViewStyle> };

/** A button without a look of its own; it dims while it is pressed. */
export const Touchable = ({ style, ...props }: TouchableProps) => (
  <Pressable
    role="button"
    {...props}
    {...controlProps(props)}
    style={({ pressed }) => [style, pressed && styles.pressed]}
  />
);

const styles = StyleSheet.create({ pressed: { opacity: 0.6 } });
