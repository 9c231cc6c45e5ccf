/*
 * Fills the screen with one large number that runs down, and hands the caller's callback to the
 * countdown. Nothing here starts the exercise or leaves the screen: that is up to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { BrevanoCountdown, BrevanoMainBackgroundContainer } from 'ui-kit';
import { pixelToDP } from 'ui-kit/base';
import { useBlockBackButtonOnFocus } from '../leaving/useBlockBackButtonOnFocus';

/**
 * With the last value of 1 below, the numbers shown are 3, 2 and 1.
 */
export const COUNTDOWN_START = 3;

/** Counts down to 1 before an exercise begins. No way leads back from there. */
export function CountdownScreen({ onChangeCounter }: { onChangeCounter: (counter: number) => void }) {
  useBlockBackButtonOnFocus();
  return (
    <BrevanoMainBackgroundContainer backgroundColor="primaryColor" hideStatusBar>
      <View style={styles.middle}>
        <BrevanoCountdown
          initialValue={COUNTDOWN_START}
          lastValue={1}
          onChangeCounter={onChangeCounter}
          style={styles.number}
        />
      </View>
    </BrevanoMainBackgroundContainer>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  number: { fontSize: pixelToDP(256) },
});
