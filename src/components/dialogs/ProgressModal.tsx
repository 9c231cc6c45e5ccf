/*
 * Gives the kit's progress dialog a waiting picture that suits the light or dark theme.
 */
import type { ComponentProps } from 'react';
import { Image, StyleSheet } from 'react-native';
import { BrevanoProgressModal } from 'ui-kit';
import { pixelToDP, useTheme } from 'ui-kit/base';
import { general } from '@/assetsV2/general';

/**
 * `image` is left out because the wrapper sets it itself, after the spread props.
 */
type ProgressModalProps = Omit<ComponentProps<typeof BrevanoProgressModal>, 'image'>;

export const ProgressModal = (props: ProgressModalProps) => (
  <BrevanoProgressModal {...props} image={<ProgressModalImage />} />
);

/**
 * Reads the theme itself, so the picture follows a change of theme while the dialog is open.
 */
function ProgressModalImage() {
  const isLight = useTheme().type === 'light';
  return (
    <Image
      source={isLight ? general.skateWaitingLight : general.skateWaitingDark}
      resizeMode="contain"
      style={styles.picture}
    />
  );
}

const styles = StyleSheet.create({ picture: { width: pixelToDP(208), height: pixelToDP(114) } });
