import { aNumberOrDigits, aText, type Demanded, taking } from '../demands';
import { bodyOf, DONE, type PublicContext, type Routes, recordsOf, refusal } from '../routes';

/** The app sends `expires_at` as the link brought it: as a text. */
const TOKENS = { access_token: aText, refresh_token: aText, expires_at: aNumberOrDigits };

type StravaTokens = Demanded<typeof TOKENS>;

interface StravaLink {
  tokens?: StravaTokens;
}

export const stravaRoutes: Routes = {
  'GET /strava': () => ({
    status: 200,
    body: { client_id: '100200', client_secret: 'simulated-strava-secret' },
  }),

  'GET /user/strava_connected': (_request, { account }) => ({
    status: 200,
    body: { exist: recordsOf<StravaLink>(account, 'strava', {}).tokens !== undefined },
  }),

  'GET /stravaToken': (_request, { account }) => {
    const { tokens } = recordsOf<StravaLink>(account, 'strava', {});
    return tokens ? { status: 200, body: tokens } : refusal(404, 'Sua conta do Strava não está conectada.');
  },

  'POST /stravaToken': taking(TOKENS, (tokens, { account }) => {
    if (!tokens.access_token || !tokens.refresh_token)
      return refusal(422, 'Conexão com o Strava incompleta.');
    recordsOf<StravaLink>(account, 'strava', {}).tokens = tokens;
    return DONE;
  }),

  'DELETE /stravaToken': (_request, { account }) => {
    recordsOf<StravaLink>(account, 'strava', {}).tokens = undefined;
    return DONE;
  },
};

const newTokens = (now: Date) => ({
  access_token: `strava-access-${now.getTime()}`,
  refresh_token: `strava-refresh-${now.getTime()}`,
  expires_at: Math.floor(now.getTime() / 1000) + 6 * 60 * 60,
});

/** The link's last part names the error, and can't be left empty. */
function linkBack(query: URLSearchParams, now: Date) {
  if (!query.get('code') || !query.get('scope')?.includes('activity:write')) return 'Strava/access_denied';
  const pairs = Object.entries(newTokens(now)).map(([name, value]) => `${name}=${value}`);
  return `Strava/none?${pairs.join('&')}`;
}

export const publicStravaRoutes: Routes<PublicContext> = {
  // Strava sends the user's browser here. That isn't signed in, so it is the app that stores the tokens.
  'GET /getDadosStrava': ({ query }, { now }) => ({
    status: 302,
    headers: { location: `orvalensmartwatches://${linkBack(query, now)}` },
  }),
};

/** What Strava itself would answer. */
export const stravaHostRoutes: Routes<PublicContext> = {
  'POST /oauth/deauthorize': (request) => ({
    status: 200,
    body: { access_token: bodyOf<StravaTokens>(request).access_token },
  }),

  'POST /api/v3/oauth/token': (_request, { now }) => ({ status: 200, body: newTokens(now) }),
};
