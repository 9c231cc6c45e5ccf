/*
 * Picks the content of a button by a chain of early returns, so a spinner hides whatever else was
 * given and the children are reached last. The button that uses it sets size, the side of the
 * square for a drawing or an image.
 */
import type { ReactNode } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { type PaletteKey, useTheme, type VectorDrawing } from '../../base';
import { BrevanoSvgContainer } from '../Placeholders/BrevanoSvgContainer';
import { BrevanoLoaderIcon } from './BrevanoLoaderIcon';

/** What a button without a text shows: the first of spinner, drawing, image and children that is given. */
export type ButtonIconProps = {
  loading?: boolean;
  loadingColor?: PaletteKey;
  ImageSvg?: VectorDrawing;
  imageColor?: PaletteKey;
  imageSvgStyle?: StyleProp<ViewStyle>;
  image?: ImageSourcePropType;
  imageStyle?: StyleProp<ImageStyle>;
  children?: ReactNode;
};

export function ButtonIcon({
  loading = false,
  loadingColor,
  ImageSvg,
  imageColor = 'fontIconColor',
  imageSvgStyle,
  image,
  imageStyle,
  children,
  size,
}: ButtonIconProps & { size: number }) {
  // Called before the first return, because hooks must run in the same order when loading changes.
  const { palette } = useTheme();
  // The spinner ignores size and keeps its own default.
  if (loading) return <BrevanoLoaderIcon backgroundColor={loadingColor} />;
  if (ImageSvg)
    return (
      <BrevanoSvgContainer
        SvgComponent={ImageSvg}
        width={size}
        height={size}
        color={palette[imageColor]}
        style={imageSvgStyle}
      />
    );
  // imageStyle comes second and can change the square.
  if (image)
    return <Image source={image} resizeMode="contain" style={[{ width: size, height: size }, imageStyle]} />;
  // Children are returned untouched, so they bring their own measures.
  return children;
}
