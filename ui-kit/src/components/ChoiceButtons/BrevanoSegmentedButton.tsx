/*
 * Draws a centred bar with one Touchable for each option and paints the one whose id equals
 * selectedId. The bar holds no selection itself: a press only reports the id, and the mark moves
 * when the owner passes a new selectedId. Corners and paddings come from SHAPES, looked up by the
 * running app.
 */
import { StyleSheet, View } from 'react-native';
import { APP, type PaletteKey, pixelToDP, Text, Touchable, useBrevanoAppContext, useTheme } from '../../base';

const ROUND = { bar: { borderRadius: pixelToDP(24) }, option: { borderRadius: pixelToDP(24) } };
const SQUARE_OPTION = { borderRadius: pixelToDP(4), marginHorizontal: pixelToDP(2) };

/**
 * Needs an entry for every app the context can return, since both bar and option are read from it.
 * A null bar adds nothing to the style list.
 */
const SHAPES = {
  [APP.BREVANO]: {
    bar: { borderRadius: pixelToDP(8), paddingVertical: pixelToDP(4), paddingHorizontal: pixelToDP(2) },
    option: SQUARE_OPTION,
  },
  [APP.ORVALEN]: ROUND,
  [APP.QUENDA]: ROUND,
  [APP.LUMEO]: { bar: null, option: SQUARE_OPTION },
};

/**
 * Texts must differ within one bar, because they serve as the React keys.
 */
export type SegmentOption<Id> = { id: Id; text: string };

type BrevanoSegmentedButtonProps<Id> = {
  options: SegmentOption<Id>[];
  /**
   * Left out, it marks no option as long as every option has a defined id.
   */
  selectedId?: Id;
  onPress?: (id: Id) => void;
  textColor?: PaletteKey;
  /** Of the selected option, if not the same. */
  selectedTextColor?: PaletteKey;
  /** The colour of the bar. */
  backgroundColor?: PaletteKey;
  /** The colour of the selected option. */
  buttonBackgroundColor?: PaletteKey;
};

/** A bar of options that exclude each other. */
export function BrevanoSegmentedButton<Id>({
  options,
  selectedId,
  onPress,
  textColor = 'fontIconBackgroundColor',
  selectedTextColor = textColor,
  backgroundColor = 'primaryColorDark',
  buttonBackgroundColor = 'primaryColor',
}: BrevanoSegmentedButtonProps<Id>) {
  // selectedTextColor defaults to textColor, so setting textColor alone changes both states.
  const { palette, typography } = useTheme();
  const shape = SHAPES[useBrevanoAppContext()];
  return (
    <View style={styles.row}>
      <View
        testID="segmented-button-container"
        role="tablist"
        style={[styles.bar, shape.bar, { backgroundColor: palette[backgroundColor] }]}
      >
        {options.map(({ id, text }, place) => {
          // Strict equality: an id of 0 works like any other, but objects must be the same
          // reference.
          const isSelected = id === selectedId;
          return (
            <Touchable
              key={text}
              testID={`segmented-button-item-${place}`}
              role="tab"
              aria-selected={isSelected}
              onPress={() => onPress?.(id)}
              style={[
                styles.option,
                shape.option,
                isSelected && { backgroundColor: palette[buttonBackgroundColor] },
              ]}
            >
              <Text style={[typography.h5, { color: palette[isSelected ? selectedTextColor : textColor] }]}>
                {text}
              </Text>
            </Touchable>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  bar: { height: pixelToDP(48), flexDirection: 'row' },
  option: { justifyContent: 'center', paddingHorizontal: pixelToDP(16) },
});
