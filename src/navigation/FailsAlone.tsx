import { useIsFocused, useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { pixelToDP } from 'ui-kit/base';
import { MainBackgroundContainer, MainButton, MainHeader } from '@/components';
import { BrevanoErrorBoundary, UNKNOWN_ERROR } from '@/components/BrevanoErrorBoundary';
import { Text2 } from '@/components/screen/texts';

function FailedScreen({ drawAgain }: { drawAgain: () => void }) {
  const { canGoBack } = useNavigation();
  const isFocused = useIsFocused();

  // Who comes back to it, as to a tab, finds the screen and not its old failure.
  useEffect(() => (isFocused ? undefined : drawAgain), [isFocused, drawAgain]);

  return (
    <MainBackgroundContainer>
      <MainHeader showBackButton={canGoBack()} />
      <View style={styles.message}>
        <Text2>{UNKNOWN_ERROR}</Text2>
      </View>
      <MainButton label="Tentar novamente" onPress={drawAgain} style={styles.button} />
    </MainBackgroundContainer>
  );
}

/** A screen that fails to draw leaves the others as they are, and the way to them. */
export const FailsAlone = ({ children }: { children: ReactNode }) => (
  <BrevanoErrorBoundary fallback={(drawAgain) => <FailedScreen drawAgain={drawAgain} />}>
    {children}
  </BrevanoErrorBoundary>
);

const styles = StyleSheet.create({
  message: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  button: { marginBottom: pixelToDP(24) },
});
