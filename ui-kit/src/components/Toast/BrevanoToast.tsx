import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type ShownToast, useShownToast } from './toastDisplay';

/** How each kind of toast looks. */
const renderers: Partial<Record<ShownToast['type'], ComponentType<ShownToast>>> = {};

const DISTANCE_TO_EDGE = 40;

/** Draws the app's toasts above its screens. */
export function BrevanoToast() {
  const toast = useShownToast();
  const insets = useSafeAreaInsets();
  const Content = toast && renderers[toast.type];
  if (!Content) return null;
  const place =
    toast.position === 'top'
      ? { top: toast.topOffset ?? insets.top + DISTANCE_TO_EDGE }
      : { bottom: insets.bottom + DISTANCE_TO_EDGE };
  return (
    <View style={[styles.layer, place]}>
      <Content {...toast} />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', left: 0, right: 0, alignItems: 'center', pointerEvents: 'box-none' },
});
