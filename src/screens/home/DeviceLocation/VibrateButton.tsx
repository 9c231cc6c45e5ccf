/*
 * Opens a dialog from which the watch can be made to vibrate, or a second dialog when it isn't
 * connected. `dialog` holds the one step that is current, so the two modals can't be visible
 * together. A press on the primary button checks the connection at that moment and either starts
 * the vibration or goes through a short pause to the other dialog. The progress shown comes from
 * the seconds that useVibration counts.
 */
import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { addOpacityToHexColor, pixelToDP, Text, type Theme, Touchable, useStyles } from 'ui-kit/base';
import { assets } from '@/assetsV2';
import { BaseModal, ProgressBar } from '@/components';
import { usePairingContext } from '@/container';
import { PAIRSTATE } from '@/core/constants/watchState';
import { getFrontDeviceIcon } from '@/core/deviceLooks';
import { actionsOf } from '@/core/store';
import { useVibration } from './useVibration';

/**
 * In milliseconds: the time from closing the first dialog to opening the next.
 */
const PAUSE_BETWEEN_DIALOGS = 500;

/** One more for each second that has passed. */
const SEGMENTS = [0.1, 0.44].map((percentage) => ({ barColor: 'primaryColor' as const, percentage }));

/** Helps to find a watch that is near, by making it vibrate. */
export function VibrateButton({ model }: { model: string }) {
  const styles = useStyles(vibrateStyles);
  const { getLink } = usePairingContext(actionsOf);
  // Selects just this comparison from the context. The early return for it has to stay below the
  // hooks, which must run in the same order on each render.
  const waitsForFirmware = usePairingContext(({ data }) => data.pairState === PAIRSTATE.DFU);
  // While it vibrates, `seconds` runs through 0, 1 and 2, so the bar gets no segment, then one,
  // then both. At 3 `isVibrating` turns false and the bar goes.
  const { isVibrating, seconds, vibrate } = useVibration();
  // Undefined means that no dialog is open; "between" shows none either, but has the timer
  // running.
  const [dialog, setDialog] = useState<'vibrate' | 'between' | 'disconnected'>();
  const close = () => setDialog(undefined);

  // Leaving "between" in any way, or unmounting, clears the timer, so the second dialog can't open
  // late.
  useEffect(() => {
    if (dialog !== 'between') return;
    const timer = setTimeout(() => setDialog('disconnected'), PAUSE_BETWEEN_DIALOGS);
    return () => clearTimeout(timer);
  }, [dialog]);

  // It can do nothing else, and isn't disconnected either.
  if (waitsForFirmware) return null;

  // The count stays at 3 once it has run out, so the label remains "Tentar novamente", also when
  // the dialog is opened again.
  const label = seconds === undefined ? 'Vibrar' : 'Tentar novamente';
  return (
    <>
      <Touchable aria-label="Vibrar relógio" onPress={() => setDialog('vibrate')} style={styles.button}>
        <Image source={assets.general.vibrate} resizeMode="contain" style={styles.icon} />
      </Touchable>
      <BaseModal
        isVisible={dialog === 'vibrate'}
        closeCallback={close}
        title="Vibrar relógio"
        paragraphs={['Ao tocar no botão abaixo, o seu relógio irá vibrar por alguns instantes.']}
        footerType="vertical"
        primaryButtonLabel={isVibrating ? undefined : label}
        onPressPrimaryButton={() =>
          getLink().pairState === PAIRSTATE.CONNECTED ? vibrate() : setDialog('between')
        }
      >
        <Image source={getFrontDeviceIcon(model)} resizeMode="contain" style={styles.watch} />
        {isVibrating && (
          <View>
            <Text role="alert" style={styles.vibrating}>
              Vibrando relógio...
            </Text>
            <ProgressBar backgroundBarColor="primaryColorDark" internalBars={SEGMENTS.slice(0, seconds)} />
          </View>
        )}
      </BaseModal>
      <BaseModal
        isVisible={dialog === 'disconnected'}
        closeCallback={close}
        title="Relógio desconectado"
        paragraphs={['O seu relógio encontra-se desconectado. Conecte para utilizar a função de vibrar.']}
      />
    </>
  );
}

const vibrateStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    button: {
      width: pixelToDP(42),
      height: pixelToDP(42),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: pixelToDP(21),
      backgroundColor: addOpacityToHexColor(palette.tertiaryColor, 0.2),
    },
    icon: { width: pixelToDP(32), height: pixelToDP(24) },
    watch: { width: '100%', height: pixelToDP(257), marginVertical: pixelToDP(16) },
    vibrating: { ...typography.h1, marginBottom: pixelToDP(32), textAlign: 'center' },
  });
