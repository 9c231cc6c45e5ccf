import { type StyleProp, Switch, type ViewStyle } from 'react-native';
import { type PaletteKey, useTheme } from './theme';

export type ToggleProps = {
  isOn: boolean;
  /** Gets the position asked for; the toggle moves only with `isOn`. Without it the toggle is blocked. */
  onChange?: (isOn: boolean) => void;
  offColor?: PaletteKey;
  style?: StyleProp<ViewStyle>;
  /** What is switched, for those who can't see the text beside it. */
  'aria-label'?: string;
};

/** The phone's own switch, in the colours of the theme. */
export function Toggle({ isOn, onChange, offColor = 'surface2', style, 'aria-label': name }: ToggleProps) {
  const { palette } = useTheme();
  // A browser's switch has a property of its own for the thumb of a switch that is on.
  const thumbColors = { thumbColor: palette.white, activeThumbColor: palette.white };
  return (
    <Switch
      {...thumbColors}
      value={isOn}
      disabled={!onChange}
      onValueChange={onChange}
      trackColor={{ true: palette.primaryColor, false: palette[offColor] }}
      ios_backgroundColor={palette[offColor]}
      style={style}
      // A phone's switch doesn't know the names that begin with aria.
      accessible
      accessibilityLabel={name}
      accessibilityState={{ checked: isOn, disabled: !onChange }}
    />
  );
}
