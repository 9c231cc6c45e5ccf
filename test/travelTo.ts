import { runInThisContext } from 'node:vm';

// Node hears of another time zone only through the real environment, of which a test has a copy.
const { env } = runInThisContext('process') as NodeJS.Process;
const ownTimeZone = Intl.DateTimeFormat().resolvedOptions().timeZone;

export function travelTo(timeZone: string) {
  env.TZ = timeZone;
}

export const travelHome = () => travelTo(ownTimeZone);
