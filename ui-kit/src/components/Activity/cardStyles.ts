import { StyleSheet } from 'react-native';
import { pixelToDP, type Theme } from '../../base';

/** The layout that an exercise's card and its placeholder share. */
export const cardStyles = ({ palette }: Theme) =>
  StyleSheet.create({
    frame: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: pixelToDP(16),
      minHeight: pixelToDP(96),
      padding: pixelToDP(12),
      borderRadius: pixelToDP(16),
      backgroundColor: palette.surface1,
      // The swiped row would cut off a ring of the focus that lies outside.
      outlineOffset: -3,
    },
    rows: { flex: 1, gap: pixelToDP(8) },
    row: { flexDirection: 'row', alignItems: 'center' },
    cell: { flex: 1 },
  });
