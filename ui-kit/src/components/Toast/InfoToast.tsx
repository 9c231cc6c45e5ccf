/*
 * Draws a plain message in a frame of fixed size, and lends that frame's styles to the success
 * toast.
 */
import { StyleSheet, View } from 'react-native';
import { pixelToDP, Text, type Theme, useStyles } from '../../base';
import type { ToastOptions } from './toastDisplay';

/**
 * The frame keeps its height of 72 whatever the title, which is why the text is cut after two
 * lines. A change to these styles alters `SuccessToast` as well.
 */
export function InfoToast({ title }: ToastOptions) {
  const styles = useStyles(infoToastStyles);
  return (
    <View style={styles.toast}>
      <Text numberOfLines={2} style={styles.title}>
        {title}
      </Text>
    </View>
  );
}

/** A success toast has the same frame. */
export const infoToastStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    toast: {
      width: pixelToDP(342),
      height: pixelToDP(72),
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingHorizontal: pixelToDP(16),
      borderRadius: pixelToDP(16),
      backgroundColor: palette.surface2,
      // Cards below it may have its colour.
      boxShadow: `0 6px 24px -10px ${palette.modalBackdrop}`,
    },
    title: { ...typography.h4, flexShrink: 1, paddingLeft: pixelToDP(12) },
  });
