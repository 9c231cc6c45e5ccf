/*
 * Joins the searchable list with the rules of choosing. It counts the checked items against the
 * limit and turns a press into a refusal or into a new list for the owner. As it keeps no choice,
 * the cards change once the owner gives back what `setItems` received.
 */
import { pixelToDP, Text, type Theme, useStyles } from '../../base';
import { itemSections, type SelectableItem } from './itemSections';
import { SelectionList } from './SelectionList';
import { pressItem } from './selection';

type BrevanoSimpleItemSelectorProps<Item extends SelectableItem> = {
  items: Item[];
  setItems: (items: Item[]) => void;
  selectOnlyOne?: boolean;
  maxSelected?: number;
  onSelectionLimitExceeded?: () => void;
  extractKey: (item: Item) => string;
  searchBoxPlaceholder?: string;
};

/** A list to search and to choose from. Its owner keeps what is chosen. */
export function BrevanoSimpleItemSelector<Item extends SelectableItem>({
  items,
  setItems,
  selectOnlyOne = false,
  maxSelected = Number.POSITIVE_INFINITY,
  onSelectionLimitExceeded,
  extractKey,
  searchBoxPlaceholder = 'Pesquisar localização',
}: BrevanoSimpleItemSelectorProps<Item>) {
  // Counts all items, also those that the search hides. The default limit is infinite and so isn't
  // reached.
  const isFull = items.filter(({ checked }) => checked).length >= maxSelected;
  return (
    <SelectionList
      testID="brevano-simple-item-selector"
      findSections={(search) => itemSections(items, search)}
      searchBoxPlaceholder={searchBoxPlaceholder}
      selectOnlyOne={selectOnlyOne}
      isFull={isFull}
      onPress={(pressed) => {
        // A checked item can still be let go at the limit, which is the way to make room for
        // another.
        if (isFull && !pressed.checked) return onSelectionLimitExceeded?.();
        // Items are told apart by `text` here, not by `extractKey`, so texts must be unique.
        const position = items.findIndex(({ text }) => text === pressed.text);
        setItems(pressItem(items, position, selectOnlyOne));
      }}
      keyExtractor={extractKey}
      renderTexts={renderText}
    />
  );
}

const renderText = ({ text }: SelectableItem) => <ItemText text={text} />;

/**
 * A component of its own because it needs a hook, while `renderText` is called as a plain
 * function.
 */
function ItemText({ text }: { text: string }) {
  return (
    <Text numberOfLines={2} style={useStyles(itemTextStyles).text}>
      {text}
    </Text>
  );
}

const itemTextStyles = ({ typography }: Theme) => ({
  text: { ...typography.h4, fontSize: pixelToDP(15), lineHeight: pixelToDP(22.5) },
});
