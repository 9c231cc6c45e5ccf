/*
 * Puts the exercise's buttons between two sides, of which the right one can hold an extra control.
 * On a watch whose exercises are ended by its own button, a hint takes their place and
 * `stopAndSaveData` goes unused.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { pixelToDP, Text, useTheme } from 'ui-kit/base';
import { ActionButtons } from '@/components';
import { useTrait } from '@/watch/useTrait';

type ButtonRowProps = { stopAndSaveData: () => void; right?: ReactNode };

/** The exercise's buttons at the foot of the screen, or where the ones are that end it. */
export function ButtonRow({ stopAndSaveData, right }: ButtonRowProps) {
  const { typography } = useTheme();
  // The larger of the inset and the fixed padding applies: they are not added up, and a phone
  // without an inset still gets the padding.
  const { bottom } = useSafeAreaInsets();
  const endsOnWatchOnly = useTrait('exercisesByButton');
  return (
    <View style={[styles.row, { paddingBottom: Math.max(bottom, pixelToDP(24)) }]}>
      <View style={styles.side} />
      {endsOnWatchOnly ? (
        <Text style={[typography.text2, styles.hint]}>
          Para finalizar a atividade pressione o botão frontal do relógio
        </Text>
      ) : (
        <ActionButtons stopAndSaveData={stopAndSaveData} />
      )}
      <View style={[styles.side, styles.right]}>{right}</View>
    </View>
  );
}

/**
 * Both sides share the free width equally, which keeps the middle centred even when `right` is
 * empty.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: pixelToDP(16) },
  side: { flex: 1, minWidth: pixelToDP(54) },
  right: { alignItems: 'flex-end' },
  hint: { flexShrink: 1, textAlign: 'center' },
});
