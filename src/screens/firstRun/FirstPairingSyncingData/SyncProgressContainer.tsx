import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { pixelToDP } from 'ui-kit/base';
import { AnimatedInfoShow, ProgressBar } from '@/components';
import { SyncStep } from '@/core/constants/sync';

const AT_THE_WATCH = 'Fazendo as configurações do relógio...';

const LINES: Partial<Record<SyncStep, string>> = {
  [SyncStep.STARTED]: 'Sincronizando com relógio...',
  [SyncStep.WATCH_SYNCED]: AT_THE_WATCH,
  [SyncStep.SENT_API]: AT_THE_WATCH,
  [SyncStep.COMPLETED]: 'Salvando tudo na sua conta...',
};

const FAILED = 'Não foi possível sincronizar agora.';

/** Tells each step of the sync in a line and on a bar. */
export function SyncProgressContainer({ step, hasFailed }: { step: SyncStep; hasFailed: boolean }) {
  const lines = useRef<{ addLine: (line: string) => void }>(null);
  const line = hasFailed ? FAILED : LINES[step];
  const share = step / SyncStep.COMPLETED;

  useEffect(() => {
    if (line) lines.current?.addLine(line);
  }, [line]);

  return (
    <View style={styles.progress}>
      <AnimatedInfoShow ref={lines} textItem="h1" />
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
