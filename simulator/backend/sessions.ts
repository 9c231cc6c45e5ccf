import { state } from './state';

const ACCESS_MILLISECONDS = 10 * 60 * 1000;

interface Tokens {
  access_token: string;
  refresh_token: string;
}

/** What a sign-in begins. Each has its own tokens: neither a second phone nor a second sign-in ends another's. */
export interface Session {
  userId: string;
  newest: Tokens;
  /** The refresh token before the newest. The answer that replaced it may never have arrived. */
  formerRefresh?: string;
  /** Until when each access token is taken. */
  access: Record<string, number>;
}

const randomToken = () =>
  Array.from({ length: 4 }, () => Math.random().toString(36).slice(2).padEnd(11, '0')).join('');

function grant(session: Session, refresh_token: string, now: Date) {
  session.newest = { access_token: randomToken(), refresh_token };
  session.access = {
    ...Object.fromEntries(Object.entries(session.access).filter(([, end]) => end > now.getTime())),
    [session.newest.access_token]: now.getTime() + ACCESS_MILLISECONDS,
  };
  return session.newest;
}

export function openSession(userId: string, now: Date): Tokens {
  const session: Session = { userId, newest: { access_token: '', refresh_token: '' }, access: {} };
  state.sessions.push(session);
  return grant(session, randomToken(), now);
}

/** A refresh token is taken until its successor has come in a refresh, and no longer. */
export const refreshableSession = (refreshToken: string) =>
  state.sessions.find(({ newest, formerRefresh }) =>
    [newest.refresh_token, formerRefresh].includes(refreshToken),
  );

export function refreshedTokens(session: Session, refreshToken: string, now: Date): Tokens {
  // The former token gets the same successor once more: whichever answer the app keeps, its token is good.
  if (refreshToken === session.formerRefresh) return grant(session, session.newest.refresh_token, now);
  session.formerRefresh = refreshToken;
  return grant(session, randomToken(), now);
}

/** Whether the token would still get the next ones. */
export const isNewestRefreshToken = (token: string | undefined) =>
  state.sessions.some(({ newest }) => newest.refresh_token === token);

/** Whose access token an authorisation header carries. */
export function signedInAccount(authorization: string | undefined, now: Date) {
  const token = authorization?.match(/^bearer (.+)$/i)?.[1] ?? '';
  const session = state.sessions.find(({ access }) => (access[token] ?? 0) > now.getTime());
  return state.accounts.find(({ user }) => user.id === session?.userId);
}

export function expireAccessTokens() {
  for (const session of state.sessions) session.access = {};
}
