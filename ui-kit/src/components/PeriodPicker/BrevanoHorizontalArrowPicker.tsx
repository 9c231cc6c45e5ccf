/*
 * Draws the row that the period pickers share: an arrow, a text and another arrow. It keeps no
 * state and knows nothing of dates; the caller decides what the text says, what a press does and
 * when an arrow is disabled. Both arrows come from one `Arrow` component and differ in side, name,
 * drawing and handlers.
 */
import { StyleSheet, View } from 'react-native';
import { kitAssets } from '../../assets';
import {
  type PaletteKey,
  pixelToDP,
  Text,
  Touchable,
  type TypographyKey,
  useTheme,
  type VectorDrawing,
} from '../../base';

const { LeftArrowVector, RightArrowVector } = kitAssets.navigation;

export type BrevanoHorizontalArrowPickerProps = {
  text?: string;
  disabledLeft?: boolean;
  disabledRight?: boolean;
  onPressLeft?: () => void;
  onPressRight?: () => void;
  /**
   * Keys into the theme, not styles, so the text follows the theme in use.
   */
  textTypography?: TypographyKey;
  textColor?: PaletteKey;
};

/** A text between two arrows, which lead to the one before and the one after it. */
export function BrevanoHorizontalArrowPicker({
  text,
  disabledLeft,
  disabledRight,
  onPressLeft,
  onPressRight,
  textTypography = 'text2',
  textColor = 'greyTextLabel',
}: BrevanoHorizontalArrowPickerProps) {
  const { palette, typography } = useTheme();
  return (
    <View testID="brevano-horizontal-arrow-picker" style={styles.row}>
      <Arrow
        side="left"
        name="Anterior"
        Drawing={LeftArrowVector}
        disabled={disabledLeft}
        onPress={onPressLeft}
      />
      <Text
        aria-live="polite"
        style={[typography[textTypography], { color: palette[textColor] }, styles.text]}
      >
        {text}
      </Text>
      <Arrow
        side="right"
        name="Próximo"
        Drawing={RightArrowVector}
        disabled={disabledRight}
        onPress={onPressRight}
      />
    </View>
  );
}

type ArrowProps = {
  side: 'left' | 'right';
  /**
   * Spoken by screen readers in place of the drawing; tests find the arrows by it too.
   */
  name: string;
  /**
   * Capitalised because JSX takes a lower-case tag for a built-in element, not for a component
   * held in a variable.
   */
  Drawing: VectorDrawing;
  disabled?: boolean;
  onPress?: () => void;
};

function Arrow({ side, name, Drawing, disabled = false, onPress }: ArrowProps) {
  const { palette } = useTheme();
  return (
    <Touchable
      testID={`brevano-horizontal-arrow-picker-${side}-button`}
      aria-label={name}
      disabled={disabled}
      onPress={onPress}
      hitSlop={12}
      style={disabled && styles.disabled}
    >
      <Drawing width={pixelToDP(24)} height={pixelToDP(24)} color={palette.fontIconColor} />
    </Touchable>
  );
}

/**
 * `flexShrink` makes a long text wrap between the arrows instead of pushing them out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  text: { flexShrink: 1, marginHorizontal: pixelToDP(8), textAlign: 'center' },
  disabled: { opacity: 0.5 },
});
