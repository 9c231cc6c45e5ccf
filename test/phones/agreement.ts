import { isDeepStrictEqual } from 'node:util';
import { hasTrait } from '@/core/capabilities';
import type { ScreenName } from './phoneApp';
import type { User } from './user';
import type { Wishes } from './wishes';

const isListed = (name: string) => name.startsWith('Alarme das ');

/** Where the phones contradict each other, or what their users wanted, on the screens that somebody has changed. */
export async function contradictions(users: User[], wishes: Wishes) {
  const found: string[] = [];
  for (const screen of new Set(wishes.names.map((name) => name.match(/(\w+):/)?.[1] as ScreenName))) {
    const seen = [];
    for (const user of users) seen.push({ user, book: user.bookOf(screen), shown: await user.reads(screen) });
    const readers = seen.filter(({ shown }) => Object.keys(shown).length > 0);
    for (const book of new Set(readers.map((reader) => reader.book))) {
      const own = readers.filter((reader) => reader.book === book);
      const wished = wishes.names
        .filter((name) => name.startsWith(`${book}: `))
        .map((name) => name.slice(book.length + 2));
      for (const name of new Set([...wished, ...own.flatMap(({ shown }) => Object.keys(shown))])) {
        // What isn't in a list, another model doesn't have.
        const told = own.filter(({ shown }) => isListed(name) || name in shown);
        const allowed =
          wishes.allowed(`${book}: ${name}`) ?? told.slice(0, 1).map(({ shown }) => shown[name]);
        if (told.every(({ shown }) => allowed.includes(shown[name]))) continue;
        const values = told.map(({ user, shown }) => `${user.name}: ${shown[name]}`).join(', ');
        found.push(`${book}, ${name} should be ${[...new Set(allowed)].join(' or ')}, but is ${values}`);
      }
    }
  }
  return found;
}

/** What nobody has set here. A cycle that nobody has entered begins on the day on which the watch is told. */
const UNSET = ['syncWeather', 'syncContactsOnWatch', 'setMenstrual'];

/** Where the watch was told something else than one of the same model that was just paired. */
export function watchContradictions(user: User, newcomer: User) {
  if (user.model !== newcomer.model) return [];
  const own = user.app.watch.settings;
  const fresh = newcomer.app.watch.settings;
  const keepsAlarms = hasTrait(user.model, 'keepsAlarms');
  return Object.entries(fresh)
    .filter(([name]) => !UNSET.includes(name) && !(keepsAlarms && name === 'setAlarm'))
    .filter(([name, value]) => !isDeepStrictEqual(own[name as keyof typeof own], value))
    .map(
      ([name, value]) =>
        `${user.name}'s watch, ${name} should be ${JSON.stringify(value)}, but is ${JSON.stringify(own[name as keyof typeof own])}`,
    );
}
