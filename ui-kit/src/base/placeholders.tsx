import type { ComponentType } from 'react';
import type { ImageSourcePropType } from 'react-native';
import Svg, { Rect, type SvgProps } from 'react-native-svg';

/** A vector drawing: it takes a size and the colour of its ink. */
export type VectorDrawing = ComponentType<SvgProps>;

/** Stand in for every picture and drawing that isn't made yet. */
export const picture: ImageSourcePropType = require('./placeholder.png');

export const drawing: VectorDrawing = (props) => (
  <Svg width={24} height={24} viewBox="0 0 24 24" {...props}>
    <Rect x={4} y={4} width={16} height={16} rx={4} fill="none" stroke="currentColor" strokeWidth={2} />
  </Svg>
);
