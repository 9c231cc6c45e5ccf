import type { ComponentType } from 'react';
import Svg, { type SvgProps } from 'react-native-svg';

/** A vector drawing: it takes a size and the colour of its ink. */
export type VectorDrawing = ComponentType<SvgProps>;

type DrawingProps = SvgProps & {
  /** The size that the shapes inside are drawn for, and the drawing's own. */
  field: [width: number, height: number];
  ink?: string;
};

export const Drawing = ({
  field: [fieldWidth, fieldHeight],
  ink = '#00A09B',
  width = fieldWidth,
  height = fieldHeight,
  color = ink,
  ...rest
}: DrawingProps) => (
  <Svg viewBox={`0 0 ${fieldWidth} ${fieldHeight}`} width={width} height={height} color={color} {...rest} />
);
