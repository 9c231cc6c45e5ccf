/*
 * Wraps the platform's spinner so that its colour comes from the palette and it carries a label.
 */
import { ActivityIndicator } from 'react-native';
import { type PaletteKey, useTheme } from '../../base';

type BrevanoLoaderIconProps = {
  size?: 'large' | 'small';
  /** The colour of the spinner itself. */
  backgroundColor?: PaletteKey;
};

/**
 * The defaults also apply to an explicit undefined, which ButtonIcon passes on when it got no
 * loadingColor.
 */
export const BrevanoLoaderIcon = ({
  size = 'large',
  backgroundColor = 'primaryColor',
}: BrevanoLoaderIconProps) => (
  <ActivityIndicator
    testID="brevano-loader-icon"
    aria-label="Carregando"
    size={size}
    color={useTheme().palette[backgroundColor]}
  />
);
