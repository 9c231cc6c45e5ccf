import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { pixelToDP, Text, type Theme, useStyles } from 'ui-kit/base';
import { BrevanoWatchFaceTransferEventStatus as Status } from '@/bridge/codes';
import { useDisplayGalleryContext } from '@/container';
import { ProgressButton } from '../controls/ProgressButton';
import { useUnlessSyncing } from '../leaving/useUnlessSyncing';

const PHASES: Partial<Record<Status, string>> = {
  [Status.STATUS_UPLOAD_START]: 'Baixando',
  [Status.STATUS_UPLOAD_DOWNLOADING_FILE]: 'Baixando',
  [Status.STATUS_UPLOAD_SENDING]: 'Enviando',
};

type SendButtonProps = { label: string; isSending: boolean; onPress: () => void };

/** Alone in reading the percentage: with each report it is drawn again, and nothing else. */
function SendButton({ label, isSending, onPress }: SendButtonProps) {
  const phase = useDisplayGalleryContext(({ data }) => data.loadingStatus && PHASES[data.loadingStatus]);
  // Once it has ended, the dialog slides away with what it last told.
  const [lastPhase, setLastPhase] = useState(phase);
  if (phase && phase !== lastPhase) setLastPhase(phase);
  const start = useUnlessSyncing(onPress);
  const percent = useDisplayGalleryContext(({ data }) => data.loadingPercent) ?? 0;
  return (
    <ProgressButton
      label={isSending ? `${lastPhase} ${percent}%` : label}
      progress={isSending ? percent : 0}
      onPress={() => !isSending && start()}
    />
  );
}

type TransferControlsProps = SendButtonProps & {
  /** What else can be done with the face. */
  children?: ReactNode;
};

/** The button that sends a face to the watch and tells how far it is. */
export function TransferControls({ children, ...button }: TransferControlsProps) {
  const styles = useStyles(controlsStyles);
  return (
    <View style={styles.controls}>
      <SendButton {...button} />
      {children}
      {button.isSending && (
        <Animated.View entering={FadeIn} exiting={FadeOut}>
          <Text style={styles.note}>
            Não feche o pop-up até que o mostrador seja enviado para seu relógio.
          </Text>
        </Animated.View>
      )}
    </View>
  );
}

const controlsStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    controls: { gap: pixelToDP(16) },
    note: { ...typography.text2, textAlign: 'center', color: palette.greyTextLabel },
  });
