/*
 * Draws the hint for a pull as an arrow with a line of text below it. It holds no state: the one
 * flag picks both the picture and the words, so the two can't contradict each other.
 */
import { Image, StyleSheet, View } from 'react-native';
import { pixelToDP, Text, type Theme, useStyles } from 'ui-kit/base';
import { navigation } from '@/assetsV2/navigation';

export function SyncArrow({ shouldSyncOnRelease }: { shouldSyncOnRelease: boolean }) {
  const styles = useStyles(arrowStyles);
  return (
    <View style={styles.column}>
      <Image source={shouldSyncOnRelease ? navigation.upArrow : navigation.downArrow} style={styles.arrow} />
      <Text style={styles.text}>{shouldSyncOnRelease ? 'Solte para iniciar' : 'Puxe para sincronizar'}</Text>
    </View>
  );
}

const arrowStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    column: { alignItems: 'center' },
    arrow: { width: pixelToDP(24), height: pixelToDP(24), tintColor: palette.fontIconColor },
    text: typography.h5,
  });
