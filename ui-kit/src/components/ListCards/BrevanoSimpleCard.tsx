/*
 * Lays out the common list row that the button, value and toggle cards build on by filling its end
 * slot. The icon props are gathered into one rest object and handed to CardIcon, which picks what
 * to draw. Colours and type styles arrive as theme keys and are looked up while rendering, and the
 * corner depends on the app in use.
 */
import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import {
  APP,
  type PaletteKey,
  pixelToDP,
  Text,
  useBrevanoAppContext,
  useTheme,
  type VectorDrawing,
} from '../../base';
import { BrevanoSvgContainer } from '../Placeholders/BrevanoSvgContainer';

const ICON_SIZES = { small: 24, normal: 32, extrabig: 56 };

const LABEL_STYLES = { small: 'h5', normal: 'h4', big: 'h2' } as const;

/**
 * Every app needs an entry, since the lookup has no default.
 */
const CORNERS = { [APP.BREVANO]: 8, [APP.ORVALEN]: 16, [APP.QUENDA]: 16, [APP.LUMEO]: 8 };

/** The first of element, drawing and image that is given. */
type CardIconProps = {
  /**
   * Drawn as it is: the size, colour and spacing props below have no effect on it.
   */
  iconComponent?: ReactNode;
  IconSvg?: VectorDrawing;
  iconSource?: ImageSourcePropType;
  iconColor?: PaletteKey;
  imageSize?: keyof typeof ICON_SIZES;
  spacingHorizontal?: 'normal';
};

export type BrevanoSimpleCardProps = CardIconProps & {
  label?: string;
  fontSize?: keyof typeof LABEL_STYLES;
  color?: PaletteKey;
  /**
   * False or no value gives 'surface1'.
   */
  backgroundColor?: PaletteKey | false;
  /** Dims the card; what is in it can still be pressed. */
  darkenCard?: boolean;
  /**
   * With nothing given, its wrapper is left out too. The wrapper is a row, so several elements in
   * a fragment stand side by side.
   */
  componentRight?: ReactNode;
  /** A second row, which is only looked at. */
  componentBottom?: ReactNode;
};

/** The row of a list: an icon, a label, and at its end whatever the row is for. */
export function BrevanoSimpleCard({
  label,
  fontSize = 'normal',
  color,
  backgroundColor,
  darkenCard = false,
  componentRight,
  componentBottom,
  ...icon
}: BrevanoSimpleCardProps) {
  const { palette, typography } = useTheme();
  const borderRadius = pixelToDP(CORNERS[useBrevanoAppContext()]);
  return (
    <View
      testID="brevano-simple-card"
      style={[
        styles.card,
        { borderRadius, backgroundColor: palette[backgroundColor || 'surface1'] },
        !componentBottom && styles.singleRow,
        darkenCard && styles.dark,
      ]}
    >
      <View style={styles.topRow}>
        <View style={styles.left}>
          <CardIcon {...icon} />
          <Text
            style={[
              typography[LABEL_STYLES[fontSize] ?? 'h4'],
              color && { color: palette[color] },
              styles.label,
            ]}
          >
            {label}
          </Text>
        </View>
        {componentRight && (
          <View testID="brevano-simple-card-component-right" style={styles.right}>
            {componentRight}
          </View>
        )}
      </View>
      {componentBottom && (
        <View testID="brevano-simple-card-component-bottom" style={styles.bottom}>
          {componentBottom}
        </View>
      )}
    </View>
  );
}

/**
 * Returns null when no icon is given, so the label then starts at the card's padding.
 */
function CardIcon({
  iconComponent,
  IconSvg,
  iconSource,
  iconColor = 'fontIconColor',
  imageSize,
  spacingHorizontal,
}: CardIconProps) {
  const { palette } = useTheme();
  // Without an imageSize the icon is 40, the size of its box. An 'extrabig' image is 56 and
  // overhangs the box by 8 on each side, which the margin of 'normal' spacing makes up for.
  const size = pixelToDP((imageSize && ICON_SIZES[imageSize]) ?? 40);
  const boxStyle = [styles.iconBox, spacingHorizontal === 'normal' && styles.spacedIconBox];
  // The order of these checks is the precedence: element, then drawing, then image.
  if (iconComponent) return iconComponent;
  if (IconSvg)
    return (
      <View testID="brevano-button-card-spacingHorizontal" style={boxStyle}>
        <BrevanoSvgContainer SvgComponent={IconSvg} width={size} height={size} color={palette[iconColor]} />
      </View>
    );
  return iconSource ? (
    <View style={boxStyle}>
      <Image
        testID="brevano-simple-card-image"
        source={iconSource}
        resizeMode="contain"
        style={{ width: size, height: size }}
      />
    </View>
  ) : null;
}

/**
 * Both the left part and the label may shrink, so a long label wraps and leaves the end slot its
 * room. A single row is centred in the minimum height; with a second row the content starts at the
 * top.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: pixelToDP(72),
    padding: pixelToDP(8),
    paddingRight: pixelToDP(12),
  },
  singleRow: { justifyContent: 'center' },
  dark: { opacity: 0.5 },
  topRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  left: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: pixelToDP(8) },
  iconBox: {
    width: pixelToDP(40),
    height: pixelToDP(40),
    alignItems: 'center',
    justifyContent: 'center',
  },
  spacedIconBox: { marginHorizontal: pixelToDP(8) },
  label: { flexShrink: 1 },
  right: {
    flexDirection: 'row',
    alignItems: 'center',
    marginLeft: pixelToDP(4),
  },
  bottom: { paddingLeft: pixelToDP(8), paddingBottom: pixelToDP(2), pointerEvents: 'none' },
});
