/*
 * Draws a rounded search box with an icon, a text field and, while there is text, a button that
 * clears it. It keeps no state: typing and clearing both go to the owner's `setValue`, and the box
 * shows what comes back as `value`. It searches nothing itself and doesn't wait for a pause in
 * typing, so the owner gets every edit at once.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { kitAssets } from '../../assets';
import { pixelToDP, TextInput, type Theme, Touchable, useStyles, useTheme } from '../../base';

const { SearchVector } = kitAssets.general;
const { CloseVector } = kitAssets.navigation;

type BrevanoSearchInputProps = {
  value: string;
  setValue: (value: string) => void;
  /**
   * Doubles as the field's label; without it the label is 'Pesquisar' and the empty field shows no
   * hint.
   */
  placeholder?: string;
  /**
   * Takes the place of the magnifier drawn by default, and brings its own size and colour.
   */
  searchIcon?: ReactNode;
  /**
   * Goes to the outer view, so a bottom margin given here adds to the 16 of the box itself.
   */
  style?: StyleProp<ViewStyle>;
};

export function BrevanoSearchInput({
  value,
  setValue,
  placeholder,
  searchIcon,
  style,
}: BrevanoSearchInputProps) {
  const styles = useStyles(searchInputStyles);
  const { palette } = useTheme();
  return (
    <View style={style}>
      <View style={styles.box}>
        <View style={styles.searchIcon}>
          {searchIcon ?? (
            <SearchVector width={pixelToDP(32)} height={pixelToDP(32)} color={palette.primaryColor} />
          )}
        </View>
        <TextInput
          role="searchbox"
          aria-label={placeholder ?? 'Pesquisar'}
          placeholder={placeholder}
          placeholderTextColor={palette.greyTextLabel}
          selectionColor={palette.primaryColor}
          returnKeyType="search"
          autoCorrect={false}
          value={value}
          onChangeText={setValue}
          style={styles.field}
        />
        {value !== '' && (
          <Touchable
            aria-label="Limpar pesquisa"
            hitSlop={10}
            onPress={() => setValue('')}
            style={styles.clearButton}
          >
            <CloseVector width={pixelToDP(24)} height={pixelToDP(24)} color={palette.greyTextLabel} />
          </Touchable>
        )}
      </View>
    </View>
  );
}

/**
 * A radius of 28 is half the height of 56, which makes both ends half circles. `minWidth: 0` lets
 * the field shrink in a browser, so that the clear button keeps its room on a narrow screen.
 */
const searchInputStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    box: {
      height: pixelToDP(56),
      flexDirection: 'row',
      alignItems: 'center',
      marginBottom: pixelToDP(16),
      borderRadius: pixelToDP(28),
      backgroundColor: palette.surface1,
    },
    searchIcon: { marginLeft: pixelToDP(16), marginRight: pixelToDP(8) },
    field: {
      ...typography.text2,
      lineHeight: undefined,
      color: palette.greyTextLabel,
      flex: 1,
      minWidth: 0,
      height: '100%',
      marginLeft: pixelToDP(6),
      padding: 0,
      outlineStyle: 'solid',
      outlineWidth: 0,
    },
    clearButton: { marginLeft: pixelToDP(8), marginRight: pixelToDP(16) },
  });
