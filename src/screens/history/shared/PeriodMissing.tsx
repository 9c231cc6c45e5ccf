import { StyleSheet, View } from 'react-native';
import { pixelToDP } from 'ui-kit/base';
import { MainButton } from '@/components';
import { GreyText2 } from '@/components/screen/texts';

/** Stands in place of figures that couldn't be loaded. */
export const PeriodMissing = ({ onRetry }: { onRetry: () => void }) => (
  <View style={styles.block}>
    <GreyText2 role="alert" style={styles.text}>
      Não foi possível carregar este período.
    </GreyText2>
    <MainButton label="Tentar novamente" onPress={onRetry} />
  </View>
);

const styles = StyleSheet.create({
  block: { gap: pixelToDP(24), marginTop: pixelToDP(64) },
  text: { textAlign: 'center' },
});
