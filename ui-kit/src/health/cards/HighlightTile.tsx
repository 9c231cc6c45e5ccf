/*
 * Draws a card of fixed height with an icon and a one-line title at the top and a single figure
 * centred in the space below. `color` passes through `useTitleColor` and reaches the title alone;
 * props not named here go on to `CardFrame`. While loading, the title row and the figure give way
 * to two placeholders inside the same frame, so the tile keeps its height.
 */
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { type PaletteKey, pixelToDP, Text, useTheme } from '../../base';
import { BrevanoSimpleSkeleton } from '../../components/Placeholders/BrevanoSimpleSkeleton';
import { useTitleColor } from '../useTitleColor';
import { CardFrame, type CardFrameProps } from './CardFrame';
import { type Figure, FigureText } from './FigureText';

type HighlightTileProps = Pick<CardFrameProps, 'roundFor' | 'testID'> & {
  title?: string;
  /** Of the title. */
  color: PaletteKey;
  icon: ImageSourcePropType;
  /**
   * Required even while loading, though it isn't drawn then.
   */
  figure: Figure;
  loading?: boolean;
};

/** One figure under a coloured title. It shares a row with its neighbour; the gap is the row's. */
export function HighlightTile({ title, color, icon, figure, loading, ...frame }: HighlightTileProps) {
  const { typography } = useTheme();
  const titleColor = useTitleColor(color);
  return (
    <CardFrame {...frame} style={styles.tile} contentStyle={styles.content}>
      {loading ? (
        <BrevanoSimpleSkeleton width={80} height={20} />
      ) : (
        <View style={styles.top}>
          <Image source={icon} resizeMode="contain" style={styles.icon} />
          <Text numberOfLines={1} style={[typography.label1, styles.title, { color: titleColor }]}>
            {title}
          </Text>
        </View>
      )}
      <View style={styles.figure}>
        {loading ? <BrevanoSimpleSkeleton width={80} height={28} /> : <FigureText figure={figure} />}
      </View>
    </CardFrame>
  );
}

/**
 * `flex: 1` lets tiles in a row share its width. `title` may shrink, as a long one would otherwise
 * push past the tile's edge instead of being cut beside the icon.
 */
const styles = StyleSheet.create({
  tile: { flex: 1, height: pixelToDP(74) },
  content: { padding: pixelToDP(8) },
  top: { flexDirection: 'row', alignItems: 'center', gap: pixelToDP(2) },
  icon: { width: pixelToDP(18), height: pixelToDP(18) },
  title: { flexShrink: 1 },
  figure: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
});
