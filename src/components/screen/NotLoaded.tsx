/*
 * Shows a message with a button below it that calls `onRetry`. It keeps no state and loads
 * nothing, so its parent decides when it appears and when it goes.
 */
import { StyleSheet, View } from 'react-native';
import { pixelToDP } from 'ui-kit/base';
import { MainButton } from '..';
import { GreyText2 } from './texts';

/** Stands in place of what couldn't be loaded. */
export const NotLoaded = ({ text, onRetry }: { text: string; onRetry: () => void }) => (
  <View style={styles.block}>
    <GreyText2 role="alert" style={styles.text}>
      {text}
    </GreyText2>
    <MainButton label="Tentar novamente" onPress={onRetry} />
  </View>
);

const styles = StyleSheet.create({
  block: { gap: pixelToDP(24), marginTop: pixelToDP(64) },
  text: { textAlign: 'center' },
});
