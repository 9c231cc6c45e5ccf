/*
 * Draws one radio choice as a pressable row with a ring, a dot and a label. Whether it is selected
 * comes from the caller, so a list must hold the choice itself and pass it to every row.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import {
  APP,
  pixelToDP,
  Text,
  type Theme,
  Touchable,
  useBrevanoAppContext,
  useStyles,
  useTheme,
} from '../../base';

/**
 * Keyed by app and read without a fallback, so a new app needs an entry here or the card fails to
 * render. Where emptyDot equals background, an unselected dot blends into the card; in the other
 * two apps it shows as a faint disc.
 */
const LOOKS = {
  [APP.BREVANO]: { background: 'surface2', corner: 8, emptyDot: 'surface2' },
  [APP.ORVALEN]: { background: 'surface3', corner: 16, emptyDot: 'surface3' },
  [APP.QUENDA]: { background: 'surface2', corner: 8, emptyDot: 'surface3' },
  [APP.LUMEO]: { background: 'surface2', corner: 8, emptyDot: 'surface3' },
} as const;

type BrevanoCardWithRadioBtnProps = {
  label?: string;
  selected?: boolean;
  disabled?: boolean;
  onPress?: () => void;
  /**
   * Applied last, so it overrides the card's own background, corners and dimming.
   */
  style?: StyleProp<ViewStyle>;
};

/** One choice of a list. */
export function BrevanoCardWithRadioBtn({
  label,
  selected = false,
  disabled = false,
  onPress,
  style,
}: BrevanoCardWithRadioBtnProps) {
  const styles = useStyles(radioCardStyles);
  const { palette } = useTheme();
  const { background, corner, emptyDot } = LOOKS[useBrevanoAppContext()];
  return (
    <Touchable
      testID="brevano-card-with-radio-button"
      role="radio"
      aria-checked={selected}
      disabled={disabled}
      onPress={onPress}
      style={[
        styles.card,
        { backgroundColor: palette[background], borderRadius: pixelToDP(corner) },
        disabled && styles.disabled,
        style,
      ]}
    >
      <View style={styles.ring}>
        <View
          testID="brevano-card-with-radio-button-radio-selected"
          style={[styles.dot, { backgroundColor: palette[selected ? 'primaryColor' : emptyDot] }]}
        />
      </View>
      <Text style={styles.label}>{label}</Text>
    </Touchable>
  );
}

/**
 * The 21 wide ring has a border of 2, which leaves 17 inside; the dot of 12 is centred there with
 * 2.5 around it.
 */
const radioCardStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    card: {
      minHeight: pixelToDP(72),
      flexDirection: 'row',
      alignItems: 'center',
      padding: pixelToDP(8),
    },
    disabled: { opacity: 0.5 },
    ring: {
      width: pixelToDP(21),
      height: pixelToDP(21),
      alignItems: 'center',
      justifyContent: 'center',
      marginLeft: pixelToDP(16),
      marginRight: pixelToDP(20),
      borderWidth: pixelToDP(2),
      borderRadius: pixelToDP(21),
      borderColor: palette.primaryColor,
    },
    dot: { width: pixelToDP(12), height: pixelToDP(12), borderRadius: pixelToDP(12) },
    label: { ...typography.h3, flex: 1 },
  });
