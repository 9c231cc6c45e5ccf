import { measure } from '@/bridge/shape';
import { Storage } from './storage';

/** The pages of others that send the user back with tokens in a link. */
type SignInPage = 'LoginApple' | 'Strava';

const KEY = 'awaitedLinks';
const LONGEST_ABSENCE = 15 * 60 * 1000;

/** When this phone opened each page itself. */
let openedAt: Partial<Record<SignInPage, number>> = {};

/** To be called just before the page is opened. Anyone can send a link: only one that is awaited is taken. */
export async function awaitLink(page: SignInPage) {
  openedAt = { ...openedAt, [page]: Date.now() };
  await Storage.storeJsonData(KEY, openedAt);
}

/** The phone may have ended the app while its user was on such a page. */
export async function loadAwaitedLinks() {
  openedAt = { ...(await Storage.getJsonData(KEY, { LoginApple: measure, Strava: measure })), ...openedAt };
}

export const isLinkAwaited = (page: SignInPage) =>
  Math.abs(Date.now() - (openedAt[page] ?? 0)) < LONGEST_ABSENCE;
