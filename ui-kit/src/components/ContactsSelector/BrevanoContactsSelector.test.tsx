/*
 * Checks the grouping and search of contacts on their own, then what a press in the rendered
 * selector hands to its owner. A star in the fixture marks a contact as chosen. The selector's
 * table compares the names left checked, or the word "refused" when the limit's callback ran
 * instead. Each row expects exactly one outcome, so a press that set off both callbacks would
 * fail.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { KitProviders } from '../../../../test/KitProviders';
import { BrevanoContactsSelector } from './BrevanoContactsSelector';
import { contactSections } from './contactSections';

/** Contacts by their names; those with a star are chosen. */
const contacts = (...names: string[]) =>
  names.map((name, index) => ({
    name: name.replace('*', ''),
    phoneNumber: `+55 11 9000${index}`,
    checked: name.endsWith('*'),
  }));

describe('contact sections', () => {
  // The blank name belongs to no section, so no result holds it. "alvaro " keeps its space in the
  // results because names are trimmed only for comparing and grouping. Phone numbers end in the
  // index, which is why 90004 finds "24 horas" at index 4.
  const PEOPLE = contacts('🏃 Duda', 'bia', 'Álvaro', '  ', '24 horas', 'alvaro ', 'Conceição');

  it.each([
    ['', '2: 24 horas | A: Álvaro, alvaro  | B: bia | C: Conceição | 🏃: 🏃 Duda'],
    ['ÁLV', 'A: Álvaro, alvaro '],
    ['alv', 'A: Álvaro, alvaro '],
    ['caO', 'C: Conceição'],
    ['90004', '2: 24 horas'],
    ['xyz', ''],
  ])('of a search for %p', (search, expected) => {
    const sections = contactSections(PEOPLE, search).map(
      ({ title, data }) => `${title}: ${data.map(({ name }) => name).join(', ')}`,
    );
    expect(sections.join(' | ')).toBe(expected);
  });
});

describe('contacts selector', () => {
  const several = { maxSelected: 2 };
  const one = { selectOnlyOne: true };

  // Where only one may be chosen but the list starts with two, a press on Bia takes the mark from
  // Ana and leaves Caio's.
  it.each([
    ['several', several, ['Ana*', 'Bia', 'Caio'], 'Bia', ['Ana', 'Bia']],
    ['several at their limit', several, ['Ana*', 'Bia*', 'Caio'], 'Caio', 'refused'],
    ['several at their limit', several, ['Ana*', 'Bia*', 'Caio'], 'Bia', ['Ana']],
    ['one', one, ['Ana', 'Bia', 'Caio'], 'Bia', ['Bia']],
    ['one', one, ['Ana*', 'Bia', 'Caio'], 'Bia', ['Bia']],
    ['one', one, ['Ana*', 'Bia', 'Caio'], 'Ana', []],
    ['one', one, ['Ana*', 'Bia', 'Caio*'], 'Bia', ['Bia', 'Caio']],
    ['one', one, ['Ana*', 'Bia', 'Caio*'], 'Caio', ['Caio']],
  ])('for %s %p: of %p a press on %s leaves %p', (_, props, names, pressed, expected) => {
    const outcomes: unknown[] = [];
    render(
      <BrevanoContactsSelector
        {...props}
        contactInfoList={contacts(...names)}
        setContactInfoList={(list) =>
          outcomes.push(list.filter(({ checked }) => checked).map(({ name }) => name))
        }
        onSelectionLimitExceeded={() => outcomes.push('refused')}
      />,
      { wrapper: KitProviders },
    );
    fireEvent.press(screen.getByText(pressed));
    expect(outcomes).toEqual([expected]);
  });
});
