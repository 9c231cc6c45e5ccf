import { awaitLink } from '../awaitedLinks';
import { buildSettings } from '../buildSettings';
import { redirectApp } from '../redirectApp';
import { address } from './address';
import { body, nothing, titleText } from './answers';
import { apiAddress, apiV4, plainClient, SLOW } from './client';

interface StravaTokens {
  accessToken: string;
  refreshToken: string;
  expiresAt: string | number;
}

interface WireTokens {
  access_token: string;
  refresh_token: string;
  expires_at: string | number;
}

const fromWire = ({ access_token, refresh_token, expires_at }: WireTokens): StravaTokens => ({
  accessToken: access_token,
  refreshToken: refresh_token,
  expiresAt: expires_at,
});

/** Strava's identifiers of the app: asked for when they are needed, never kept. */
export const stravaSettings = (signal?: AbortSignal) =>
  apiV4.get<{ client_id: string; client_secret: string }>('/strava', { signal }).then(body);

/** The user's Strava tokens on the backend; a 404 means that there are none. */
export const storedTokens = {
  read: () => apiV4.get<WireTokens>('/stravaToken').then(({ data }) => fromWire(data)),
  remove: () => apiV4.delete('/stravaToken').then(nothing),
};

const messageOf = (error: unknown) => (error instanceof Error ? error.message : undefined);

// No build for the stores contains it.
const standIn: typeof import('./stravaPageStandIn') | undefined = process.env.EXPO_PUBLIC_TRIAL
  ? require('./stravaPageStandIn')
  : undefined;

export const Strava = {
  /** Opens Strava's page on which the user lets the backend publish his exercises, unless he has `left` by then. */
  async authentication(left?: AbortSignal) {
    const { client_id } = await stravaSettings(left).catch(titleText);
    const query = {
      client_id,
      response_type: 'code',
      redirect_uri: `${apiAddress}/getDadosStrava`,
      approval_prompt: 'force',
      scope: 'activity:write',
    };
    await awaitLink('Strava');
    if (buildSettings.BASE_URL)
      return redirectApp(address(`${buildSettings.STRAVA_URL}/oauth/mobile/authorize`, query));
    // As with the real page, nobody waits for the user's answer.
    standIn?.standInForPage(query).catch((error) => console.log('[Strava] error', messageOf(error)));
  },

  getUserStravaTokens: () => storedTokens.read().catch(titleText),

  saveUserStravaTokens: ({ accessToken, refreshToken, expiresAt }: StravaTokens) =>
    apiV4
      .post(
        '/stravaToken',
        { access_token: accessToken, refresh_token: refreshToken, expires_at: expiresAt },
        SLOW,
      )
      .then(nothing, titleText),

  deleteUserStravaTokens: () => storedTokens.remove().catch(titleText),

  /** Takes back at Strava what the user allowed there. */
  async deauthorization(access_token: string) {
    const { status } = await plainClient
      .post(`${buildSettings.STRAVA_URL}/oauth/deauthorize`, { access_token })
      .catch((error) => {
        console.log('Ocorreu um erro ao desautorizar o aplicativo:', messageOf(error));
        throw messageOf(error);
      });
    if (status !== 200) {
      console.log('Ocorreu um erro durante a desautorização do aplicativo.');
      throw undefined;
    }
    console.log('Desautorização do aplicativo realizada com sucesso!');
  },

  async refreshToken(refresh_token: string) {
    try {
      const settings = await stravaSettings();
      const { data } = await plainClient.post<WireTokens>(`${buildSettings.STRAVA_URL}/api/v3/oauth/token`, {
        client_id: settings.client_id,
        client_secret: settings.client_secret,
        grant_type: 'refresh_token',
        refresh_token,
      });
      console.log('Token - Strava - Atualizado com sucesso!');
      return fromWire(data);
    } catch (error) {
      console.log('Ocorreu um erro ao atualizar o token do Strava:', messageOf(error));
      throw messageOf(error);
    }
  },
};
