import { optional, type Shaped, text } from '@/bridge/shape';
import { address } from './address';
import { bodyAs, titleText } from './answers';
import { apiV4 } from './client';
import { stravaSettings } from './Strava';

/** Where the files lie that let a watch find its position faster. */
const agpsFiles = { offlineUrl: optional(text), onlineUrl: optional(text) } as const;
export type AgpsFiles = Shaped<typeof agpsFiles>;

export const ApiKeys = {
  getAgps: (slug: string) =>
    apiV4.get(address('/gps/agps', { smartWatchSlug: slug })).then(bodyAs(agpsFiles)),

  getEpoAgps: (slug: string) =>
    apiV4.get(address('/gps/epo', { smartWatchSlug: slug })).then(bodyAs(agpsFiles)),

  stravaConnected: () =>
    apiV4.get<{ exist: boolean }>('/user/strava_connected').then(({ data }) => data.exist, titleText),

  getStravaSettings: () => stravaSettings().catch(titleText),
};
