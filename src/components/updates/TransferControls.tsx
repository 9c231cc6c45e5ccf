import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { pixelToDP, Text, type Theme, useStyles } from 'ui-kit/base';
import { BrevanoWatchFaceTransferEventStatus as Status } from '@/bridge/codes';
import { useDisplayGalleryContext } from '@/container';
import { ProgressButton } from '../controls/ProgressButton';

const DOWNLOAD: (Status | null)[] = [Status.STATUS_UPLOAD_START, Status.STATUS_UPLOAD_DOWNLOADING_FILE];

type SendButtonProps = { label: string; isSending: boolean; onPress: () => void };

/** Alone in reading the percentage: with each report it is drawn again, and nothing else. */
function SendButton({ label, isSending, onPress }: SendButtonProps) {
  const isDownloading = useDisplayGalleryContext(({ data }) => DOWNLOAD.includes(data.loadingStatus));
  const percent = useDisplayGalleryContext(({ data }) => data.loadingPercent) ?? 0;
  return (
    <ProgressButton
      label={isSending ? `${isDownloading ? 'Baixando' : 'Enviando'} ${percent}%` : label}
      progress={isSending ? percent : 0}
      onPress={() => !isSending && onPress()}
    />
  );
}

export type TransferControlsProps = SendButtonProps & {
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
