import { removeAccents } from 'ui-kit/base';
import type { FaqTheme, FaqTopic } from '@/core/backend/HelpCenter';

const SHORTEST_SEARCH = 3;

const removeAccentsAndLowerCase = (text: string) => removeAccents(text).toLocaleLowerCase();

type SearchedTopic = { topic: FaqTopic; texts: string[] };

/** Every topic, under its theme's title, with the texts in which it is sought. */
export const searchListOf = (faq: FaqTheme[]): SearchedTopic[] =>
  faq.flatMap(({ theme, topics }) =>
    topics.map((topic) => ({
      topic: { ...topic, theme },
      texts: [topic.content, topic.topic, topic.tags.join()].map(removeAccentsAndLowerCase),
    })),
  );

/** The topics that hold the text, however its accents and capitals are typed. */
export function searchTopics(searchList: SearchedTopic[], search: string) {
  if (search.length < SHORTEST_SEARCH) return [];
  const sought = removeAccentsAndLowerCase(search);
  return searchList
    .filter(({ texts }) => texts.some((text) => text.includes(sought)))
    .map(({ topic }) => topic);
}
