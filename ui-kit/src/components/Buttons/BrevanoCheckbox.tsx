/*
 * Draws a checkbox whose colours depend on the app it runs in. It keeps no state: `onPress` only
 * reports the press, and the box changes when the caller passes another `checked`.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { kitAssets } from '../../assets';
import { APP, pixelToDP, Touchable, useBrevanoAppContext, useTheme } from '../../base';

const { CheckVector } = kitAssets.general;

type BrevanoCheckboxProps = {
  checked: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  /** What is chosen, for those who can't see the text beside it. */
  'aria-label'?: string;
};

export function BrevanoCheckbox({ checked, onPress, style, 'aria-label': name }: BrevanoCheckboxProps) {
  const { palette } = useTheme();
  const app = useBrevanoAppContext();
  // In these two apps a checked box is filled with the primary colour and its tick takes the icon
  // background colour. In `APP.BREVANO` the box stays unfilled and the tick itself is primary.
  const filled = checked && (app === APP.ORVALEN || app === APP.QUENDA);
  return (
    <Touchable
      testID="brevano-checkbox"
      role="checkbox"
      aria-checked={checked}
      aria-label={name}
      onPress={onPress}
      hitSlop={14}
      style={[
        styles.box,
        {
          borderColor: palette.primaryColor,
          backgroundColor: palette[filled ? 'primaryColor' : 'surface1'],
        },
        style,
      ]}
    >
      <CheckVector
        testID="brevano-checkbox-image"
        width={pixelToDP(16)}
        height={pixelToDP(16)}
        color={palette[app === APP.BREVANO ? 'primaryColor' : 'fontIconBackgroundColor']}
        opacity={checked ? 1 : 0}
      />
    </Touchable>
  );
}

/**
 * The caller's `style` comes after these and can override them.
 */
const styles = StyleSheet.create({
  box: {
    width: pixelToDP(16),
    height: pixelToDP(16),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: pixelToDP(4),
  },
});
