/*
 * Runs the search over a small list with accents, brackets, tags and an empty theme, and compares
 * the ids found.
 */
import { searchListOf, searchTopics } from './searchTopics';

const topic = (idTopic: string, content: string, tags: string[] = []) => ({
  idTopic,
  topic: `Título ${idTopic}`,
  theme: '',
  tags,
  content,
});

const FAQ = [
  { theme: 'Bateria', orderTheme: 1, topics: [topic('1', 'Relógio sem carga', ['bateria', 'carga'])] },
  { theme: 'Vazio', orderTheme: 2, topics: [] },
  { theme: 'Uso', orderTheme: 3, topics: [topic('2', 'Toque (duas vezes) no relógio'), topic('3', 'GPS')] },
];

// 're' is too short, '...' is sought literally and not as a pattern, and 'a,c' hits topic 1
// because its tags are joined to 'bateria,carga'.
it.each([
  ['relogio', ['1', '2']],
  ['RELÓGIO', ['1', '2']],
  ['re', []],
  ['titulo 3', ['3']],
  ['(du', ['2']],
  ['...', []],
  ['a,c', ['1']],
])('finds for %p the topics %j', (search, found) => {
  const topics = searchTopics(searchListOf(FAQ), search);
  expect(topics.map(({ idTopic }) => idTopic)).toEqual(found);
});

it('answers with each topic the theme under which it stands', () => {
  const topics = searchTopics(searchListOf(FAQ), 'relogio');
  expect(topics.map(({ theme }) => theme)).toEqual(['Bateria', 'Uso']);
});
