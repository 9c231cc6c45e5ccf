import { removeAccents } from '../../base';
import { groupByTitle, type Selectable } from '../ItemSelector/selection';

export type ContactInfo = Selectable & { name: string; phoneNumber: string };

const cleanName = ({ name }: ContactInfo) => removeAccents(name).trim();

/** An emoji counts as one letter. */
function initial(contact: ContactInfo) {
  const [first = ''] = cleanName(contact);
  return first.toUpperCase();
}

/** The contacts that a search finds, under the first letters of their names. */
export function contactSections(contacts: ContactInfo[], search: string) {
  const query = removeAccents(search.toLowerCase());
  const found = contacts.filter((contact) => {
    const name = cleanName(contact);
    return name !== '' && (name.toLowerCase().includes(query) || contact.phoneNumber.includes(query));
  });
  return groupByTitle(found, initial).sort((a, b) => (a.title < b.title ? -1 : 1));
}
