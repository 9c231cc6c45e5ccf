/*
 * Shows the progress picture for a step in the shade of the theme, and reads the step out as its
 * label.
 */
import { Image, StyleSheet } from 'react-native';
import { pixelToDP, useTheme } from 'ui-kit/base';
import { navigation } from '@/assetsV2/navigation';

export type StepNumber = 1 | 2 | 3 | 4;

/** How far the first settings are. */
export function ZidaProgressImage({ step }: { step: StepNumber }) {
  // Becomes part of the asset's key: step 3 in a light theme takes `progressBarZidaLight3`.
  const shade = useTheme().type === 'light' ? 'Light' : 'Dark';
  return (
    <Image
      accessible
      role="img"
      aria-label={`Etapa ${step} de 4`}
      source={navigation[`progressBarZida${shade}${step}`]}
      resizeMode="contain"
      style={styles.picture}
    />
  );
}

const styles = StyleSheet.create({ picture: { width: pixelToDP(162), height: pixelToDP(30) } });
