/*
 * Shows how far a sync has got, as a status line above a bar. The step and the outcome come from
 * the sync store, while the parent says whether a refresh is to be shown. The last step is held in
 * local state, so that the block can outlive the refresh by SHOWN_AFTER_THE_END before it folds
 * away.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { StretchInY, StretchOutY } from 'react-native-reanimated';
import { pixelToDP, Text, type Theme, useStyles } from 'ui-kit/base';
import { ProgressBar } from '@/components';
import { useSyncHandlerContext } from '@/container';
import { SyncStep } from '@/core/constants/sync';
import { useHasLasted } from '@/core/timers';

const SHOWN_AFTER_THE_END = 1000;

const STATUS_LINES: Record<SyncStep, string> = {
  [SyncStep.NONE]: 'Puxando Dados',
  [SyncStep.STARTED]: 'Puxando Dados',
  [SyncStep.WATCH_SYNCED]: 'Salvando na Conta',
  [SyncStep.SENT_API]: 'Atualizando Configurações',
  [SyncStep.COMPLETED]: 'Atualizando Configurações',
};

/** None before the first sync. After the end it stays: full if all was done, else where the sync got to. */
function useDisplayedStep(isRefreshing: boolean) {
  const syncStep = useSyncHandlerContext(({ data }) => data.syncStep);
  const wasSyncWhole = useSyncHandlerContext(({ data }) => data.wasSyncWhole);
  // Undefined until a refresh has been seen, so a sync that ran out of sight brings up no bar at
  // its end.
  const [held, setHeld] = useState<SyncStep>();

  let step = held;
  // For a moment the step may still be the last sync's.
  if (isRefreshing) step = syncStep === SyncStep.COMPLETED ? SyncStep.NONE : syncStep;
  else if (held !== undefined && wasSyncWhole) step = SyncStep.COMPLETED;
  // Setting state while rendering makes React render again at once. The comparison ends that: on
  // the next pass the step equals what is held.
  if (step !== held) setHeld(step);
  return step;
}

export function SyncProgressContainer({ isRefreshing }: { isRefreshing: boolean }) {
  const styles = useStyles(progressStyles);
  const step = useDisplayedStep(isRefreshing);
  // Stands before the early return, because React needs the same hooks in the same order on each
  // render.
  const isOver = useHasLasted(!isRefreshing, SHOWN_AFTER_THE_END);
  if (step === undefined || isOver) return null;

  // The steps have to be numbers that grow towards COMPLETED. There the fraction is 1, which fills
  // the bar, and the spoken value is 100.
  const progress = step / SyncStep.COMPLETED;
  return (
    <Animated.View entering={StretchInY} exiting={StretchOutY} style={styles.block}>
      <Text aria-live="polite" style={styles.status}>
        {STATUS_LINES[step]}
      </Text>
      <View accessible role="progressbar" aria-label="Sincronização" aria-valuenow={100 * progress}>
        <ProgressBar
          backgroundBarColor="fontIconColor"
          internalBars={[{ barColor: 'fontIconColor', percentage: progress }]}
          barHeight={pixelToDP(4)}
          style={styles.bar}
        />
      </View>
    </Animated.View>
  );
}

const progressStyles = ({ typography }: Theme) =>
  StyleSheet.create({
    block: { alignItems: 'center', marginTop: pixelToDP(16) },
    status: { ...typography.h5, marginBottom: pixelToDP(4) },
    bar: { width: pixelToDP(90) },
  });
