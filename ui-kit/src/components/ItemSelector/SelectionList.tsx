/*
 * Draws a search box above a list of cards in sections, marked as radio buttons or checkboxes. The
 * search text is kept here and passed to `findSections`, while the choice is read from each item's
 * `checked` and a press goes out through `onPress`. Where the rows lie is calculated instead of
 * measured, which ties the heights in the styles to `rowLayout`.
 */
import { memo, type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import { SectionList, StyleSheet, View } from 'react-native';
import { pixelToDP, Text, type Theme, Touchable, useStyles } from '../../base';
import { BrevanoSearchInput } from '../Inputs/BrevanoSearchInput';
import { SelectionMark } from './SelectionMark';
import type { Selectable, SelectionSection } from './selection';

/**
 * These four serve both `listStyles` and `rowLayout`. If a row were drawn with another height than
 * is calculated, the list would take the wrong rows for visible.
 */
const CARD_HEIGHT = 72;
const CARD_MARGIN_BOTTOM = 16;
const TITLE_HEIGHT = 27;
const TITLE_MARGIN_BOTTOM = 12;

type SelectionListProps<Item extends Selectable> = {
  testID?: string;
  findSections: (search: string) => SelectionSection<Item>[];
  searchBoxPlaceholder: string;
  selectOnlyOne: boolean;
  /** Dims what isn't chosen: no more can be. */
  isFull?: boolean;
  onPress: (item: Item) => void;
  keyExtractor: (item: Item, index: number) => string;
  /** A function at module level: an entry is drawn again only when it changes. */
  renderTexts: (item: Item) => ReactNode;
};

/** A search box, and cards for what it finds, to choose one or several of them. */
export function SelectionList<Item extends Selectable>({
  testID,
  findSections,
  searchBoxPlaceholder,
  selectOnlyOne,
  isFull = false,
  onPress,
  keyExtractor,
  renderTexts,
}: SelectionListProps<Item>) {
  const styles = useStyles(listStyles);
  const [search, setSearch] = useState('');
  // A `press` from an earlier render still reaches the newest `onPress` through this. An old
  // `onPress` would work from the items of its own render and could undo what was chosen since.
  const newestOnPress = useRef(onPress);
  // Has no dependency list, so it runs after each render, and before the new cards can be pressed.
  useLayoutEffect(() => {
    newestOnPress.current = onPress;
  });
  const press = (item: Item) => newestOnPress.current(item);
  return (
    <View testID={testID} style={styles.list}>
      <BrevanoSearchInput
        value={search}
        setValue={setSearch}
        placeholder={searchBoxPlaceholder}
        style={styles.searchBox}
      />
      <SectionList
        sections={findSections(search)}
        keyExtractor={keyExtractor}
        getItemLayout={rowLayout}
        stickySectionHeadersEnabled={false}
        keyboardShouldPersistTaps="handled"
        renderSectionHeader={({ section: { title } }) =>
          title ? (
            <Text role="heading" style={styles.title}>
              {title}
            </Text>
          ) : null
        }
        renderItem={({ item }) => (
          <Card
            role={selectOnlyOne ? 'radio' : 'checkbox'}
            isDimmed={isFull && !item.checked}
            {...{ item, press, renderTexts }}
          />
        )}
      />
    </View>
  );
}

type CardProps = {
  item: Selectable;
  role: 'radio' | 'checkbox';
  /**
   * A dimmed card is announced as disabled but still reports its press, so that the owner can say
   * why it is refused.
   */
  isDimmed: boolean;
  /**
   * Written as a method, as is `renderTexts`: TypeScript is less strict about the parameters of
   * methods, so functions for a narrower `Item` fit.
   */
  press(item: Selectable): void;
  renderTexts(item: Selectable): ReactNode;
};

/** Kept by hand: the list asks for all of its cards anew at every change, which concerns one or two. */
const Card = memo(function Card({ item, role, isDimmed, press, renderTexts }: CardProps) {
  const styles = useStyles(listStyles);
  return (
    <Touchable
      role={role}
      aria-checked={item.checked}
      aria-disabled={isDimmed}
      onPress={() => press(item)}
      style={[styles.card, isDimmed && styles.dimmed]}
    >
      <SelectionMark checked={item.checked} shape={role} />
      <View style={styles.texts}>{renderTexts(item)}</View>
    </Touchable>
  );
});

/** Where a row lies, so that the list measures none. A section's rows are its title, its cards and an empty one. */
function rowLayout(sections: SelectionSection<Selectable>[] | null, index: number) {
  // Before `pixelToDP`, a card's row takes 72 + 16 = 88 and a title's 27 + 12 = 39. In a titled
  // section of two cards, index 2 is the second card, at 39 + 88 = 127, and index 4 is the next
  // section's title, at 39 + 2 * 88 = 215.
  const card = pixelToDP(CARD_HEIGHT + CARD_MARGIN_BOTTOM);
  let [offset, row] = [0, index];
  for (const { title, data } of sections ?? []) {
    // A section without a title draws none, yet its row still counts in the index, with no length.
    const titleLength = title ? pixelToDP(TITLE_HEIGHT + TITLE_MARGIN_BOTTOM) : 0;
    if (row === 0) return { index, offset, length: titleLength };
    if (row <= data.length) return { index, offset: offset + titleLength + (row - 1) * card, length: card };
    offset += titleLength + data.length * card;
    // Takes off the title, the cards and the empty row. For that empty row itself -1 is left:
    // index 3 above ends the loop there and gets length 0 at 215.
    row -= data.length + 2;
    if (row < 0) break;
  }
  return { index, offset, length: 0 };
}

/**
 * Margins are all below their row and count in its length. The fixed heights must stay, as texts
 * that stretched a card would shift all rows after it.
 */
const listStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    list: { flex: 1 },
    searchBox: { marginBottom: pixelToDP(24) },
    title: {
      ...typography.h3,
      color: palette.primaryColor,
      height: pixelToDP(TITLE_HEIGHT),
      marginBottom: pixelToDP(TITLE_MARGIN_BOTTOM),
    },
    card: {
      height: pixelToDP(CARD_HEIGHT),
      flexDirection: 'row',
      alignItems: 'center',
      gap: pixelToDP(16),
      paddingVertical: pixelToDP(8),
      paddingHorizontal: pixelToDP(16),
      marginBottom: pixelToDP(CARD_MARGIN_BOTTOM),
      borderRadius: pixelToDP(8),
      backgroundColor: palette.surface1,
    },
    dimmed: { opacity: 0.5 },
    texts: { flex: 1 },
  });
