import { address } from './address';
import { body, titleText } from './answers';
import { apiV4 } from './client';
import { stravaSettings } from './Strava';

/** Where the files lie that let a watch find its position faster. */
export interface AgpsFiles {
  offlineUrl?: string;
  onlineUrl?: string;
}

export const ApiKeys = {
  getAgps: (slug: string) => apiV4.get<AgpsFiles>(address('/gps/agps', { smartWatchSlug: slug })).then(body),

  getEpoAgps: (slug: string) =>
    apiV4.get<AgpsFiles>(address('/gps/epo', { smartWatchSlug: slug })).then(body),

  stravaConnected: () =>
    apiV4.get<{ exist: boolean }>('/user/strava_connected').then(({ data }) => data.exist, titleText),

  getStravaSettings: () => stravaSettings().catch(titleText),
};
