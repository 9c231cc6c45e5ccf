import type { ComponentProps } from 'react';
import { Text } from 'ui-kit/base';

type MainTextProps = ComponentProps<typeof Text> & {
  /** In points of this screen. */
  size?: number;
  fontColor?: string;
  /** The font's family, and which of its weights. */
  fontStyle?: string;
  fontType?: string;
};

/** A text whose look doesn't follow the theme. */
export const MainText = ({
  size,
  fontColor = 'white',
  fontStyle = 'Roboto',
  fontType = 'Regular',
  style,
  ...props
}: MainTextProps) => (
  <Text
    {...props}
    style={[{ fontFamily: `${fontStyle}-${fontType}`, fontSize: size, color: fontColor }, style]}
  />
);
