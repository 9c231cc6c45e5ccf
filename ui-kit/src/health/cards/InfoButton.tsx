/*
 * Adds a space and a pressable icon to the end of running text, so that the icon follows the last
 * word.
 */
import { StyleSheet } from 'react-native';
import { kitGeneralAssets } from '../../assets/general';
import { pixelToDP, system } from '../../base';
import { BrevanoClickableIcon } from '../../components/Buttons/BrevanoClickableIcon';

type InfoButtonProps = {
  /** As in "Saiba mais sobre batimentos". */
  about: string;
  /**
   * Called without arguments: the press event isn't passed on.
   */
  onPress: () => void;
};

/** Stands in a `Text`, at its end. */
export const InfoButton = ({ about, onPress }: InfoButtonProps) => (
  <>
    {' '}
    <BrevanoClickableIcon
      aria-label={`Saiba mais sobre ${about}`}
      ImageSvg={kitGeneralAssets.InfoVector}
      onPress={() => onPress()}
      style={styles.info}
    />
  </>
);

/**
 * A transform moves the icon down without changing the text's layout.
 */
const styles = StyleSheet.create({
  info: { transform: [{ translateY: pixelToDP(system.isIos ? 3 : 6) }] },
});
