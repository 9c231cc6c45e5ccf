/*
 * Pins an icon button to the bottom right corner of its parent, outside the layout's flow, so it
 * takes no room from the content. Without a label of its own it is announced as "Continuar".
 */
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { BrevanoIconButton } from 'ui-kit';
import { pixelToDP } from 'ui-kit/base';

type FloatingButtonProps = {
  image: ImageSourcePropType;
  'aria-label'?: string;
  disabled?: boolean;
  onPress: () => void;
  loading?: boolean;
};

/** Leads on from a screen whose content scrolls beneath it. */
export const FloatingButton = ({ 'aria-label': name = 'Continuar', ...button }: FloatingButtonProps) => (
  <View style={styles.corner}>
    <BrevanoIconButton aria-label={name} {...button} />
  </View>
);

const styles = StyleSheet.create({
  corner: { position: 'absolute', zIndex: 2, right: 0, bottom: pixelToDP(24) },
});
