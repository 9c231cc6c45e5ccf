/*
 * Draws the state that useFirstSync returns: the step picks the line and fills the bar, and isOver
 * tells whether a step short of the last is a failure.
 */
import { StyleSheet, View } from 'react-native';
import { pixelToDP } from 'ui-kit/base';
import { ProgressBar, ProgressLines } from '@/components';
import { Sync, SyncStep } from '@/core/constants/sync';

/**
 * Shared by two steps, so the line stays the same from one to the other.
 */
const AT_THE_WATCH = 'Fazendo as configurações do relógio...';

const LINES: Partial<Record<SyncStep, string>> = {
  [SyncStep.STARTED]: 'Sincronizando com relógio...',
  [SyncStep.WATCH_SYNCED]: AT_THE_WATCH,
  [SyncStep.SENT_API]: AT_THE_WATCH,
  [SyncStep.COMPLETED]: 'Salvando tudo na sua conta...',
};

type Progress = { step: SyncStep; isOver: boolean };

function lineOf({ step, isOver }: Progress) {
  // Must come before the lookup, or a sync that has ended early would go on showing the line of
  // its last step as if still at work.
  if (isOver && step !== SyncStep.COMPLETED) return Sync.failureMessage;
  return LINES[step];
}

/** Tells each step of the sync in a line and on a bar. */
export function SyncProgressContainer(progress: Progress) {
  // Relies on the steps being numbers that rise to COMPLETED. A step at half of that gives 0.5,
  // which the bar takes as it is and the accessible value as 50.
  const share = progress.step / SyncStep.COMPLETED;

  return (
    <View style={styles.progress}>
      <ProgressLines line={lineOf(progress)} textItem="h1" />
      <View
        accessible
        role="progressbar"
        aria-label="Sincronização"
        aria-valuemin={0}
        aria-valuemax={100}
        aria-valuenow={100 * share}
      >
        <ProgressBar
          barHeight={pixelToDP(6)}
          backgroundBarColor="primaryColor"
          internalBars={[{ barColor: 'primaryColor', percentage: share }]}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  progress: { flex: 1, justifyContent: 'flex-end', gap: pixelToDP(24), paddingBottom: pixelToDP(48) },
});
