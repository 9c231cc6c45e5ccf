/*
 * Shows an image, a title, a progress bar and a line of text in a dialog without a close callback.
 * It keeps no state: the caller moves the bar by rendering with a new percentage and ends the
 * dialog through isVisible. The wrapper around the bar carries the progressbar role and turns the
 * share into whole percent, so 0.42 is announced as 42 of 100.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { pixelToDP, Text, type Theme, useStyles } from '../../base';
import { BrevanoBaseModal } from '../BaseModal/BrevanoBaseModal';
import { BrevanoProgressBar } from '../ProgressBar/BrevanoProgressBar';

type BrevanoProgressModalProps = {
  isVisible: boolean;
  image: ReactNode;
  /**
   * Used three times: as the visible heading, and as the spoken name of both the dialog and the
   * progress bar.
   */
  title: string;
  /** From 0 to 1. */
  percentage: number;
  /**
   * Shown as it is and not derived from percentage, so a text that names a figure has to be
   * updated along with it.
   */
  bottomText: string;
};

/** Stands until whoever shows it takes it away: its user can't close it. */
export function BrevanoProgressModal({
  isVisible,
  image,
  title,
  percentage,
  bottomText,
}: BrevanoProgressModalProps) {
  const styles = useStyles(progressModalStyles);
  return (
    <BrevanoBaseModal isVisible={isVisible} aria-label={title} headerVerticalSpacing="small">
      <View style={styles.image}>{image}</View>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <View
        accessible
        role="progressbar"
        aria-label={title}
        aria-valuemin={0}
        aria-valuemax={100}
        aria-valuenow={Math.round(100 * percentage)}
        style={styles.bar}
      >
        <BrevanoProgressBar
          barHeight={pixelToDP(6)}
          backgroundBarColor="primaryColorDark"
          internalBars={[{ barColor: 'primaryColor', percentage }]}
        />
      </View>
      <Text style={styles.bottomText}>{bottomText}</Text>
    </BrevanoBaseModal>
  );
}

const progressModalStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    image: { alignItems: 'center', marginBottom: pixelToDP(24) },
    title: { ...typography.h3, lineHeight: typography.h3.fontSize },
    bar: { marginVertical: pixelToDP(20) },
    bottomText: { ...typography.text2, color: palette.greyTextLabel },
  });
