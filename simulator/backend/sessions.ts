import { state } from './state';

const ACCESS_MILLISECONDS = 10 * 60 * 1000;
/** Requests that meet an expired token together each refresh on their own, with the same refresh token. */
const REUSE_MILLISECONDS = 30 * 1000;

interface Tokens {
  access_token: string;
  refresh_token: string;
}

/** What a sign-in begins. */
export interface Session {
  userId: string;
  newest: Tokens;
  /** Until when each access token is taken. */
  access: Record<string, number>;
  /** Until when each refresh token that was used is taken again. */
  usedRefresh: Record<string, number>;
}

const randomToken = () =>
  Array.from({ length: 4 }, () => Math.random().toString(36).slice(2).padEnd(11, '0')).join('');

const unexpired = (ends: Record<string, number>, now: number) =>
  Object.fromEntries(Object.entries(ends).filter(([, end]) => end > now));

function renew(session: Session, now: number) {
  session.newest = { access_token: randomToken(), refresh_token: randomToken() };
  session.access = {
    ...unexpired(session.access, now),
    [session.newest.access_token]: now + ACCESS_MILLISECONDS,
  };
  return session.newest;
}

export function openSession(userId: string, now: Date): Tokens {
  const session: Session = {
    userId,
    newest: { access_token: '', refresh_token: '' },
    access: {},
    usedRefresh: {},
  };
  state.sessions.push(session);
  return renew(session, now.getTime());
}

/** New tokens for a refresh token; none when it isn't taken. */
export function refreshedTokens(refreshToken: string, date: Date): Tokens | undefined {
  const now = date.getTime();
  const session = state.sessions.find(
    ({ newest, usedRefresh }) =>
      newest.refresh_token === refreshToken || (usedRefresh[refreshToken] ?? 0) > now,
  );
  if (session?.newest.refresh_token !== refreshToken) return session?.newest;
  session.usedRefresh = {
    ...unexpired(session.usedRefresh, now),
    [refreshToken]: now + REUSE_MILLISECONDS,
  };
  return renew(session, now);
}

/** Whose access token an authorisation header carries. */
export function signedInAccount(authorization: string | undefined, now: Date) {
  const token = authorization?.match(/^bearer (.+)$/i)?.[1] ?? '';
  const session = state.sessions.find(({ access }) => (access[token] ?? 0) > now.getTime());
  return state.accounts.find(({ user }) => user.id === session?.userId);
}

export function expireAccessTokens() {
  for (const session of state.sessions) session.access = {};
}
