/*
 * Draws five grey cards in place of the list of names while the naming screen has none to show.
 * Each has a circle where the radio button will be and a bar for the label.
 */
import { StyleSheet, View } from 'react-native';
import { BrevanoSimpleCircleSkeleton } from 'ui-kit';
import { pixelToDP, type Theme, useStyles } from 'ui-kit/base';
import { SimpleSkeleton } from '@/components';

/** Stands where the names to choose from are still loading. */
export function LoadingNames() {
  const styles = useStyles(loadingStyles);
  return (
    <View style={styles.list}>
      {[1, 2, 3, 4, 5].map((place) => (
        <View key={place} testID="loading-name" style={styles.card}>
          <BrevanoSimpleCircleSkeleton diameter={21} />
          <SimpleSkeleton width={160} height={20} />
        </View>
      ))}
    </View>
  );
}

/**
 * The list fills the space left and cuts off the cards that don't fit, since it cannot be
 * scrolled.
 */
const loadingStyles = ({ palette }: Theme) =>
  StyleSheet.create({
    list: { flex: 1, gap: pixelToDP(8), overflow: 'hidden' },
    card: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: pixelToDP(20),
      height: pixelToDP(72),
      paddingLeft: pixelToDP(24),
      borderRadius: pixelToDP(16),
      backgroundColor: palette.surface1,
    },
  });
