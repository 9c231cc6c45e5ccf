/*
 * Shows contacts as a searchable list in sections and turns a press into a new contact list for
 * the owner. The choice lives in the checked marks of contactInfoList: a press reports a changed
 * list through setContactInfoList, and the owner has to store it and pass it back.
 */
import { pixelToDP, Text, type Theme, useStyles } from '../../base';
import { SelectionList } from '../ItemSelector/SelectionList';
import { pressItem } from '../ItemSelector/selection';
import { type ContactInfo, contactSections } from './contactSections';

type BrevanoContactsSelectorProps = {
  contactInfoList: ContactInfo[];
  setContactInfoList: (contacts: ContactInfo[]) => void;
  selectOnlyOne?: boolean;
  /** How many can be chosen at most, where it isn't only one. */
  maxSelected?: number;
  onSelectionLimitExceeded?: () => void;
  searchBoxPlaceholder?: string;
};

export function BrevanoContactsSelector({
  contactInfoList,
  setContactInfoList,
  selectOnlyOne = false,
  maxSelected = Number.POSITIVE_INFINITY,
  onSelectionLimitExceeded,
  searchBoxPlaceholder = 'Pesquisar nome ou número',
}: BrevanoContactsSelectorProps) {
  return (
    <SelectionList
      findSections={(search) => contactSections(contactInfoList, search)}
      searchBoxPlaceholder={searchBoxPlaceholder}
      selectOnlyOne={selectOnlyOne}
      onPress={(pressed) => {
        const chosen = contactInfoList.filter(({ checked }) => checked);
        // Only a press that would add a contact is held against the limit, so one can still be
        // unchecked when the limit is reached. With maxSelected at 2 and two chosen, pressing a
        // third calls onSelectionLimitExceeded and the list stays as it is.
        if (!selectOnlyOne && !pressed.checked && chosen.length >= maxSelected)
          return onSelectionLimitExceeded?.();
        // The pressed contact comes out of filtered and grouped sections, so its position there
        // says nothing about the full list and is looked up again. Of two entries with the same
        // name and number, the first is found.
        const position = contactInfoList.findIndex(
          ({ name, phoneNumber }) => name === pressed.name && phoneNumber === pressed.phoneNumber,
        );
        setContactInfoList(pressItem(contactInfoList, position, selectOnlyOne));
      }}
      keyExtractor={({ name, phoneNumber }, index) => `${index} ${name} ${phoneNumber}`}
      renderTexts={renderContact}
    />
  );
}

/**
 * Stands outside the component so that the list gets the same function at each render.
 */
const renderContact = (contact: ContactInfo) => <ContactTexts {...contact} />;

function ContactTexts({ name, phoneNumber }: ContactInfo) {
  const styles = useStyles(contactStyles);
  return (
    <>
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      <Text numberOfLines={1} style={styles.phoneNumber}>
        {phoneNumber}
      </Text>
    </>
  );
}

const contactStyles = ({ typography }: Theme) => ({
  name: {
    ...typography.text1,
    fontFamily: typography.h3.fontFamily,
    fontSize: pixelToDP(15),
    lineHeight: pixelToDP(22.5),
    marginBottom: pixelToDP(4),
  },
  phoneNumber: typography.text2,
});
