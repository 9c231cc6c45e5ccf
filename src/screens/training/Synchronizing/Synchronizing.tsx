/*
 * Shows the progress while usePlanSync works, and leaves by itself on its outcome, which is
 * undefined until then. Success leads to the hub after a pause, failure goes back at once with a
 * toast. Since the back button is blocked, these are the ways out, and the hook's time limit makes
 * sure that one of them comes.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { Image, StyleSheet, View } from 'react-native';
import { toastCustomError } from 'ui-kit';
import { pixelToDP, useTheme } from 'ui-kit/base';
import { general } from '@/assetsV2/general';
import {
  MainBackgroundContainer,
  MainHeader,
  ProgressLines,
  useBlockBackButtonOnFocus,
  useCloseScreen,
  useGiveWay,
  useLeadOn,
} from '@/components';
import { useHasLasted } from '@/core/timers';
import type { ExerciseStackParams } from '@/navigation/params';
import { usePlanSync } from './usePlanSync';

/**
 * Milliseconds for which 'Pronto!' can be read before the hub opens.
 */
const TIME_TO_READ = 3000;
/**
 * Milliseconds of waiting after which the text changes to the comforting one.
 */
const TIME_TO_COMFORT = 2000;

/** Brings a running plan to the watch, and leads to the plan or, when that fails, back. */
export function Synchronizing() {
  const outcome = usePlanSync(useRoute<RouteProp<ExerciseStackParams, 'SyncronizingTraining'>>().params);
  const isTakingLong = useHasLasted(!outcome, TIME_TO_COMFORT);
  const isLight = useTheme().type === 'light';
  const giveWay = useGiveWay();
  const goBack = useCloseScreen();

  useBlockBackButtonOnFocus();
  useLeadOn(outcome === 'synced', TIME_TO_READ, () => giveWay('Training'));
  useLeadOn(outcome === 'failed', 0, () => {
    toastCustomError({ title: 'Não foi possível sincronizar o plano de corrida.' });
    goBack();
  });

  // Also the line for a failure, in the moment before the screen closes.
  const waiting = isTakingLong ? 'Está quase acabando...' : 'Sincronizando seu plano...';
  return (
    <MainBackgroundContainer>
      <MainHeader title="Plano de corrida" showHelpButton />
      <View style={styles.content}>
        <Image
          source={isLight ? general.skateWaitingLight : general.skateWaitingDark}
          resizeMode="contain"
          style={styles.picture}
        />
        <ProgressLines line={outcome === 'synced' ? 'Pronto!' : waiting} />
      </View>
    </MainBackgroundContainer>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, justifyContent: 'center', gap: pixelToDP(24) },
  picture: { width: pixelToDP(305), height: pixelToDP(305), alignSelf: 'center' },
});
