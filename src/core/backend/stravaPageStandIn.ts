import { consentAtStrava } from '@/platform/services/signInStandIn';
import { followLink } from '@/platform/services/signInStandInLink';
import { forgetLink } from '../awaitedLinks';
import { address } from './address';
import { plainClient } from './client';

/** Does what Strava's page and the browser would: takes the user's answer to the backend, and follows its link. */
export async function standInForPage({ redirect_uri, scope }: { redirect_uri: string; scope: string }) {
  const consent = await consentAtStrava();
  if (consent === 'cancelled') return forgetLink('Strava');
  const answer = consent === 'allowed' ? { code: 'simulated', scope } : { error: 'access_denied' };
  const { headers } = await plainClient.get(address(redirect_uri, answer), {
    validateStatus: (status) => status === 302,
  });
  followLink(headers.location.replace(/^\w+:\/\//, ''));
}
