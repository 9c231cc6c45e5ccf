/*
 * Draws the message of a failure, an alert image beside the title, on the palette's `heartRate`
 * colour. Position, motion and duration are left to whoever shows it.
 */
import { Image, StyleSheet, View } from 'react-native';
import { kitAssets } from '../../assets';
import { pixelToDP, Text, type Theme, useStyles } from '../../base';
import type { ToastOptions } from './toastDisplay';

export function ErrorToast({ title }: ToastOptions) {
  const styles = useStyles(errorToastStyles);
  return (
    <View style={styles.toast}>
      <Image source={kitAssets.toast.alert} resizeMode="contain" style={styles.alert} />
      <Text style={styles.title}>{title}</Text>
    </View>
  );
}

/**
 * There is no height, so a long title wraps and makes the toast taller. Before scaling, the title
 * has 342 − 2 × 32 − 20 − 8 = 250 to itself.
 */
const errorToastStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    toast: {
      width: pixelToDP(342),
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: pixelToDP(32),
      paddingVertical: pixelToDP(8),
      borderRadius: pixelToDP(20),
      backgroundColor: palette.heartRate,
    },
    alert: { width: pixelToDP(20), height: pixelToDP(20) },
    title: { ...typography.label1, flexShrink: 1, marginLeft: pixelToDP(8), color: palette.white },
  });
