import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { hideToast, toastCustomSuccess } from 'ui-kit';
import { pixelToDP } from 'ui-kit/base';
import { usePairingContext } from '@/container';
import { PAIRSTATE } from '@/core/constants/watchState';
import { actionsOf } from '@/core/store';
import { useTrait } from '@/watch/useTrait';
import { BaseModal } from '../dialogs/BaseModal';
import { H1 } from '../screen/texts';

const AWAY: readonly string[] = [
  PAIRSTATE.DISCONNECTED_ON_ACTIVITY,
  PAIRSTATE.DISCONNECTED_BLUETOOTH_OFF,
  PAIRSTATE.SEARCHING,
  PAIRSTATE.DISCONNECTED,
];

const TEXT =
  'O relógio se afastou do celular e perdemos a conexão. O aplicativo vai procurar o relógio por 15 segundos para tentar reconexão. Caso o aplicativo não consiga se reconectar, o exercício será finalizado, mas não será perdido.';

/** Milliseconds in which the user reads that the watch is back. */
const TIME_TO_READ = 1500;

/** Whether the watch is out of reach. Its other states say nothing about that. */
export function useIsWatchAway() {
  const pairState = usePairingContext(({ data }) => data.pairState);
  const [isAway, setIsAway] = useState(false);
  if (!isAway && AWAY.includes(pairState)) setIsAway(true);
  if (isAway && pairState === PAIRSTATE.CONNECTED) setIsAway(false);
  return isAway;
}

/** Counts down to the end of the search, anew each time that one begins. */
function useSecondsLeft(isSearching: boolean, onOver: () => void) {
  const longest = useTrait('returnsLate') ? 300 : 15;
  const [secondsLeft, setSecondsLeft] = useState(longest);
  const endSearch = useEffectEvent(onOver);

  useEffect(() => {
    if (!isSearching) return;
    setSecondsLeft(longest);
    const timer = setInterval(() => setSecondsLeft((seconds) => seconds - 1), 1000);
    return () => clearInterval(timer);
  }, [isSearching, longest]);

  useEffect(() => {
    if (secondsLeft < 0) endSearch();
  }, [secondsLeft]);

  return Math.max(secondsLeft, 0);
}

type ActivityConnectionLostModalProps = {
  /** Ends the exercise, as the watch wasn't found. */
  abortAndSaveData: () => void;
  /** Then no lost connection matters any more. */
  isExerciseOver?: boolean;
};

/** Looks for a watch that goes out of reach during an exercise, and gives up after a while. */
export function ActivityConnectionLostModal({
  abortAndSaveData,
  isExerciseOver = false,
}: ActivityConnectionLostModalProps) {
  const { reconectDevice } = usePairingContext(actionsOf);
  const isAway = useIsWatchAway();
  const [isOpen, setIsOpen] = useState(false);
  const isVisible = isOpen && !isExerciseOver;
  const secondsLeft = useSecondsLeft(isVisible && isAway, giveUp);

  function giveUp() {
    abortAndSaveData();
    setIsOpen(false);
  }

  const follow = useEffectEvent(() => {
    if (isExerciseOver) return;
    if (isAway) {
      hideToast();
      setIsOpen(true);
      reconectDevice();
    } else if (isOpen) {
      // At the bottom it would cover the exercise's buttons.
      toastCustomSuccess({ title: 'Conexão reestabelecida', buttonText: 'Entendi', position: 'top' });
      const timer = setTimeout(() => setIsOpen(false), TIME_TO_READ);
      return () => clearTimeout(timer);
    }
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each loss and each return is an occasion
  useEffect(() => follow(), [isAway]);

  return (
    <BaseModal
      isVisible={isVisible}
      title="Perdemos a conexão com o relógio"
      paragraphs={[TEXT]}
      footerType="vertical"
      primaryButtonLabel="Cancelar reconexão"
      onPressPrimaryButton={giveUp}
    >
      <Animated.View key={secondsLeft} entering={FadeIn}>
        <H1 role="timer" style={styles.counter}>
          {Math.floor(secondsLeft / 60)}:{String(secondsLeft % 60).padStart(2, '0')}
        </H1>
      </Animated.View>
    </BaseModal>
  );
}

const styles = StyleSheet.create({ counter: { marginTop: pixelToDP(16), textAlign: 'center' } });
