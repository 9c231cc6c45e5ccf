import { AppState } from 'react-native';
import { measure } from '@/bridge/shape';
import { Storage } from './storage';

/** The pages of others that send the user back with tokens in a link. */
type SignInPage = 'LoginApple' | 'Strava';

const KEY = 'awaitedLinks';
const LONGEST_ABSENCE = 15 * 60 * 1000;

/** The link comes with its user, or once the app has started: who is back for longer has given the page up. */
const LONGEST_DELAY = 30 * 1000;

/** When this phone opened each page itself. */
let openedAt: Partial<Record<SignInPage, number>> = {};

/** Since when the user has been back in the app. It stays when he leaves again after having given the page up. */
let backSince: number | undefined;

const isWithin = (milliseconds: number, since: number) => Math.abs(Date.now() - since) < milliseconds;

const isGivenUp = () => backSince !== undefined && !isWithin(LONGEST_DELAY, backSince);

function keep(times: typeof openedAt) {
  openedAt = times;
  return Storage.storeJsonData(KEY, times);
}

/** To be called just before the page is opened. Anyone can send a link: only one that is awaited is taken. */
export async function awaitLink(page: SignInPage) {
  backSince = undefined;
  await keep({ ...openedAt, [page]: Date.now() });
}

export const forgetLink = (page: SignInPage) => void keep({ ...openedAt, [page]: undefined }).catch(() => {});

/** Whether a link of that page was awaited. Only the first one is: the next could be anybody's. */
export function takeLink(page: SignInPage) {
  const isAwaited = isWithin(LONGEST_ABSENCE, openedAt[page] ?? 0) && !isGivenUp();
  forgetLink(page);
  return isAwaited;
}

/** The phone may have ended the app while its user was on such a page. */
export async function loadAwaitedLinks() {
  backSince = Date.now();
  AppState.addEventListener('change', (state) => {
    if (state === 'active') backSince ??= Date.now();
    if (state === 'background' && !isGivenUp()) backSince = undefined;
  });
  openedAt = { ...(await Storage.getJsonData(KEY, { LoginApple: measure, Strava: measure })), ...openedAt };
}
