import { removeAccents } from '../../base';
import { groupByTitle, type Selectable, type SelectionSection } from './selection';

export type SelectableItem = Selectable & {
  /** What users see and search, and what tells an entry from the others. */
  text: string;
  sectionName?: string;
};

/** The entries that a search finds, by section: those without a name come last. */
export function itemSections<Item extends SelectableItem>(
  items: Item[],
  search: string,
): SelectionSection<Item>[] {
  const query = removeAccents(search.toLowerCase());
  const found = items.filter(({ text }) => {
    const cleanText = removeAccents(text.trim());
    return cleanText !== '' && cleanText.toLowerCase().includes(query);
  });
  const sections = groupByTitle(found, ({ sectionName = '' }) => sectionName.trim());
  if (sections.length === 1) return sections;
  return sections
    .sort((a, b) => {
      if (!a.title || !b.title) return a.title ? -1 : 1;
      return removeAccents(a.title) < removeAccents(b.title) ? -1 : 1;
    })
    .map(({ title, data }) => ({ title: title || 'Não categorizados', data }));
}
