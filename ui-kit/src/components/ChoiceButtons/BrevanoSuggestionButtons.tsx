/*
 * Lays out the suggestions as chips in a horizontal scroller. Which chips are highlighted is asked
 * of the owner during each render, and a press only reports text and index, so a highlight changes
 * once the owner renders again with a different answer.
 */
import { ScrollView, StyleSheet } from 'react-native';
import {
  APP,
  type PaletteKey,
  pixelToDP,
  Text,
  type Theme,
  Touchable,
  useBrevanoAppContext,
  useStyles,
  useTheme,
} from '../../base';

type BrevanoSuggestionButtonsProps = {
  /**
   * Each text is also its chip's React key, so duplicates must be avoided.
   */
  suggestions: string[];
  /**
   * Also gets the whole list, so a chip can be judged by its neighbours. Without this function no
   * chip is highlighted.
   */
  checkIsHighlighted?: (chip: { suggestion: string; index: number; suggestions: string[] }) => boolean;
  onPress?: (chip: { suggestion: string; index: number }) => void;
  /** Highlighted chips get an outline in place of a fill. */
  outlineStyled?: boolean;
  itemDefaultColor?: PaletteKey;
};

/** Short texts to choose from, in a row that scrolls. */
export function BrevanoSuggestionButtons({
  suggestions,
  checkIsHighlighted,
  onPress,
  outlineStyled = false,
  itemDefaultColor = 'surface1',
}: BrevanoSuggestionButtonsProps) {
  const styles = useStyles(suggestionStyles);
  const { palette } = useTheme();
  // 16 is half the chip's height of 32 and gives round ends; 4 only softens the corners.
  const borderRadius = pixelToDP(useBrevanoAppContext() === APP.BREVANO ? 4 : 16);
  return (
    <ScrollView
      testID="brevano-suggestion-buttons"
      horizontal
      showsHorizontalScrollIndicator={false}
      // A chip is pressed at the first touch also while the keyboard is open.
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.row}
    >
      {suggestions.map((suggestion, index) => {
        const isHighlighted = checkIsHighlighted?.({ suggestion, index, suggestions }) ?? false;
        // An outlined highlight keeps the default background and the normal text colour.
        const isFilled = isHighlighted && !outlineStyled;
        return (
          <Touchable
            key={suggestion}
            aria-selected={isHighlighted}
            onPress={() => onPress?.({ suggestion, index })}
            style={[
              styles.chip,
              { borderRadius, backgroundColor: palette[isFilled ? 'primaryColor' : itemDefaultColor] },
              isHighlighted && outlineStyled && styles.outlined,
            ]}
          >
            <Text style={[styles.text, isFilled && styles.textOnFill]}>{suggestion}</Text>
          </Touchable>
        );
      })}
    </ScrollView>
  );
}

/**
 * The outlined padding gives up 1 for the border of 1, so the chip keeps its width and the text
 * does not shift when the highlight changes.
 */
const suggestionStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    row: { gap: pixelToDP(8) },
    chip: { height: pixelToDP(32), justifyContent: 'center', paddingHorizontal: pixelToDP(16) },
    outlined: { paddingHorizontal: pixelToDP(16) - 1, borderWidth: 1, borderColor: palette.primaryColor },
    text: { ...typography.text2, color: palette.fontIconColor },
    textOnFill: { color: palette.fontIconBackgroundColor },
  });
