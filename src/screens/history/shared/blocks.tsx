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

type SectionTitleProps = {
  loading: boolean;
  /** Stands after the title. */
  button?: ReactNode;
  children: string;
};

export function SectionTitle({ loading, button, children }: SectionTitleProps) {
  const { typography } = useTheme();
  return (
    <View style={styles.title}>
      {loading ? (
        <SimpleSkeleton width={168} height={24} />
      ) : (
        <>
          <Text role="heading" style={[typography.h3, styles.titleText]}>
            {children}
          </Text>
          {button}
        </>
      )}
    </View>
  );
}

/** Highlights side by side. */
export const Tiles = ({ children }: { children: ReactNode }) => <View style={styles.tiles}>{children}</View>;

const styles = StyleSheet.create({
  card: { position: 'absolute', width: '100%' },
  loader: {
    ...StyleSheet.absoluteFill,
    top: pixelToDP(80),
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: pixelToDP(8),
    marginTop: pixelToDP(24),
    marginBottom: pixelToDP(16),
    // What its button tells lies over the next block.
    zIndex: 1,
  },
  titleText: { flexShrink: 1 },
  tiles: { flexDirection: 'row', gap: pixelToDP(16), marginBottom: pixelToDP(16) },
});
