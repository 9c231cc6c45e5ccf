import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { type PaletteKey, pixelToDP, Text, useTheme } from 'ui-kit/base';
import { LoaderIcon, SimpleSkeleton } from '@/components';

/** The size of a chart that leaves room for its block's card. */
export const HIGH_CHART = { height: 324, top: 104 };

type ChartBlockProps = {
  loading: boolean;
  /** Of the loader. */
  color: PaletteKey;
  /** The figure that sums the chart up; it stands in the chart's free upper part. */
  card?: ReactNode;
  /** From the block's top. */
  cardTop?: number;
  chartTop?: number;
  children: ReactNode;
};

/** The chart's tooltip covers the card, and the loader both. */
export const ChartBlock = ({
  loading,
  color,
  card,
  cardTop = 24,
  chartTop = 0,
  children,
}: ChartBlockProps) => (
  <View>
    <View style={[styles.card, { top: pixelToDP(cardTop) }]}>{card}</View>
    <View style={{ marginTop: pixelToDP(chartTop) }}>{children}</View>
    {loading && (
      <View style={styles.loader}>
        <LoaderIcon backgroundColor={color} />
      </View>
    )}
  </View>
);

export function SectionTitle({ loading, children }: { loading: boolean; children: string }) {
  const { typography } = useTheme();
  return (
    <View style={styles.title}>
      {loading ? (
        <SimpleSkeleton width={168} height={24} />
      ) : (
        <Text role="heading" style={typography.h3}>
          {children}
        </Text>
      )}
    </View>
  );
}

/** Highlights side by side. */
export const Tiles = ({ children }: { children: ReactNode }) => <View style={styles.tiles}>{children}</View>;

const styles = StyleSheet.create({
  card: { position: 'absolute' },
  loader: {
    ...StyleSheet.absoluteFill,
    top: pixelToDP(80),
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  title: { marginTop: pixelToDP(24), marginBottom: pixelToDP(16) },
  tiles: { flexDirection: 'row', gap: pixelToDP(16), marginBottom: pixelToDP(16) },
});
