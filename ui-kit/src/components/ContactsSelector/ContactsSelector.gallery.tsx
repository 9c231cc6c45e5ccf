/*
 * Shows the selector in both its modes over 300 made-up contacts, enough to try scrolling,
 * sections and search. The two examples share one state, so a choice made in one also shows in the
 * other.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { pixelToDP } from '../../base';
import { Example } from '../../gallery/Example';
import { BrevanoContactsSelector } from './BrevanoContactsSelector';

const NAMES = ['Álvaro Lima', 'alice', 'Beatriz da Conceição Albuquerque de Vasconcelos', 'Caio', '24 horas'];

/**
 * The first five take the names above, and the rest are generated: index 5 becomes "Fntônio 5", as
 * 65 + 5 is the code of F. Only alice, at index 1, starts out chosen.
 */
const CONTACTS = Array.from({ length: 300 }, (_, index) => ({
  name: NAMES[index] ?? `${String.fromCharCode(65 + (index % 26))}ntônio ${index}`,
  phoneNumber: `+55 11 9${String(10_000_000 + index * 7919)}`,
  checked: index === 1,
}));

export default function ContactsSelectorGallery() {
  const [contacts, setContacts] = useState(CONTACTS);
  return (
    <>
      <Example name="Several can be chosen, three at most">
        <View style={styles.room}>
          <BrevanoContactsSelector
            contactInfoList={contacts}
            setContactInfoList={setContacts}
            maxSelected={3}
          />
        </View>
      </Example>
      <Example name="One can be chosen">
        <View style={styles.room}>
          <BrevanoContactsSelector
            contactInfoList={contacts}
            setContactInfoList={setContacts}
            selectOnlyOne
          />
        </View>
      </Example>
    </>
  );
}

const styles = StyleSheet.create({ room: { height: pixelToDP(600) } });
