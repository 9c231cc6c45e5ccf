/*
 * Wraps a view in margins chosen by name; by default it has 16 below and none above, so that
 * stacked rows aren't spaced twice.
 */
import { View, type ViewProps } from 'react-native';
import { pixelToDP } from '../../base';

const MARGINS = {
  big: { above: 24, below: 24 },
  normal: { above: 16, below: 16 },
  small: { above: 16, below: 8 },
  none: { above: 0, below: 0 },
};

type BrevanoMainRowProps = ViewProps & {
  spacing?: keyof typeof MARGINS;
  spaceBelow?: boolean;
  spaceAbove?: boolean;
};

/** One block of a screen's content, with its distance to the others. */
export function BrevanoMainRow({
  spacing = 'normal',
  spaceBelow = true,
  spaceAbove = false,
  style,
  ...props
}: BrevanoMainRowProps) {
  const { above, below } = MARGINS[spacing];
  const margins = {
    marginTop: spaceAbove ? pixelToDP(above) : 0,
    marginBottom: spaceBelow ? pixelToDP(below) : 0,
  };
  // The caller's style comes after the margins and can override them.
  return <View style={[margins, style]} {...props} />;
}
