/*
 * Lays out an icon, a value with its unit and a caption in one row. The props that concern the
 * icon are gathered by a rest parameter and handed to an inner component, which picks one icon or
 * draws nothing. Sizes are names, looked up separately for pictures, for drawings and for the text
 * of the value.
 */
import type { ReactNode } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import {
  type PaletteKey,
  pixelToDP,
  Text,
  type Theme,
  type TypographyKey,
  useStyles,
  useTheme,
  type VectorDrawing,
} from '../../base';

/**
 * Each name must be a key of `PICTURE_SIZES` and `DRAWING_SIZES` and also a style in `infoStyles`,
 * where `styles[fontSize]` looks it up.
 */
type Size = 'small' | 'normal' | 'big' | 'extraBig';

type IconProps = {
  /** Of the three icons the first that is given is shown. */
  customIcon?: ReactNode;
  IconSvg?: VectorDrawing;
  iconSource?: ImageSourcePropType;
  /** That of `IconSvg`. */
  iconColor?: PaletteKey;
  /**
   * Without it a drawing is "big", 40, and a picture is "normal", 28. A `customIcon` is not
   * resized.
   */
  iconSize?: Size;
  iconMarginRight?: keyof typeof ICON_GAPS;
};

type BrevanoActivityInfoProps = IconProps & {
  /** An element takes the place of the side label too. */
  value?: ReactNode;
  /** The unit. */
  sideLabel?: string;
  sideLabelComponentType?: TypographyKey;
  /** The caption under the value. */
  name?: string;
  fontSize?: Size;
  style?: StyleProp<ViewStyle>;
};

const ICON_GAPS = { none: 0, small: 8, normal: 12 };
const PICTURE_SIZES = { small: 24, normal: 28, big: 32, extraBig: 40 };
const DRAWING_SIZES = { small: 24, normal: 32, big: 40, extraBig: 56 };

/** One value, with its icon, its unit and what it is. */
export function BrevanoActivityInfo({
  value,
  sideLabel,
  sideLabelComponentType = 'label1',
  name,
  fontSize = 'big',
  style,
  ...icon
}: BrevanoActivityInfoProps) {
  const styles = useStyles(infoStyles);
  const { typography } = useTheme();
  const sideLabelStyle = [
    typography[sideLabelComponentType],
    styles.sideLabel,
    { marginBottom: pixelToDP(fontSize === 'extraBig' ? 4 : 2) },
  ];
  // The type of the value is tested, not its truth, so that 0 is still written with its unit.
  // Undefined falls to the other branch and draws nothing, which leaves the caption alone.
  return (
    <View testID="brevano-activity-info" style={[styles.row, style]}>
      <Icon {...icon} />
      <View style={styles.texts}>
        {typeof value === 'string' || typeof value === 'number' ? (
          <View style={styles.valueLine}>
            <Text style={styles[fontSize]}>{value}</Text>
            {!!sideLabel && <Text style={sideLabelStyle}>{sideLabel}</Text>}
          </View>
        ) : (
          value
        )}
        {!!name && <Text style={styles.name}>{name}</Text>}
      </View>
    </View>
  );
}

function Icon({
  customIcon,
  IconSvg,
  iconSource,
  iconColor = 'fontIconColor',
  iconSize,
  iconMarginRight = 'normal',
}: IconProps) {
  const styles = useStyles(infoStyles);
  const { palette } = useTheme();
  const icon =
    customIcon ||
    (IconSvg && (
      <IconSvg
        {...square(DRAWING_SIZES[iconSize ?? 'big'])}
        color={palette[iconColor]}
        style={styles.drawing}
      />
    )) ||
    (iconSource && (
      <Image source={iconSource} resizeMode="contain" style={square(PICTURE_SIZES[iconSize ?? 'normal'])} />
    ));
  // Returns before the box is made, so a row without an icon has no empty square or margin at its
  // start.
  if (!icon) return null;
  // The box stays at 32 whatever the size of the icon, and the gap is counted from the box. A
  // drawing of 40 spills over by 4 on each side, which leaves 8 of the normal gap of 12.
  return <View style={[styles.iconBox, { marginRight: pixelToDP(ICON_GAPS[iconMarginRight]) }]}>{icon}</View>;
}

const square = (size: number) => ({ width: pixelToDP(size), height: pixelToDP(size) });

const infoStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center' },
    iconBox: { ...square(32), alignItems: 'center', justifyContent: 'center' },
    // A browser would squeeze a drawing that is larger than its box.
    drawing: { flexShrink: 0 },
    texts: { flexShrink: 1 },
    valueLine: { flexDirection: 'row', alignItems: 'flex-end' },
    small: typography.h5,
    normal: typography.h3,
    big: typography.h2,
    extraBig: { ...typography.h1, lineHeight: 1.3 * pixelToDP(24) },
    sideLabel: { marginLeft: pixelToDP(4), color: palette.greyTextLabel },
    name: { ...typography.label1, color: palette.greyTextLabel, lineHeight: pixelToDP(12) },
  });
