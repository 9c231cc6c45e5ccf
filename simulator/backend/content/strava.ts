import { bodyOf, DONE, type PublicContext, type Routes, recordsOf, refusal } from '../routes';

interface StravaTokens {
  access_token: string;
  refresh_token: string;
  expires_at: number | string;
}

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

  'POST /stravaToken': (request, { account }) => {
    const { access_token, refresh_token, expires_at } = bodyOf<StravaTokens>(request);
    if (!access_token || !refresh_token || !expires_at)
      return refusal(422, 'Conexão com o Strava incompleta.');
    recordsOf<StravaLink>(account, 'strava', {}).tokens = { access_token, refresh_token, expires_at };
    return DONE;
  },

  'DELETE /stravaToken': (_request, { account }) => {
    recordsOf<StravaLink>(account, 'strava', {}).tokens = undefined;
    return DONE;
  },
};

/** What Strava itself would answer. */
export const stravaHostRoutes: Routes<PublicContext> = {
  'POST /oauth/deauthorize': (request) => ({
    status: 200,
    body: { access_token: bodyOf<StravaTokens>(request).access_token },
  }),

  'POST /api/v3/oauth/token': (_request, { now }) => ({
    status: 200,
    body: {
      access_token: `strava-access-${now.getTime()}`,
      refresh_token: `strava-refresh-${now.getTime()}`,
      expires_at: Math.floor(now.getTime() / 1000) + 6 * 60 * 60,
    },
  }),
};
