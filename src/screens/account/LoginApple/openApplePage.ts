import { Linking } from 'react-native';
import { awaitLink, forgetLink } from '@/core/awaitedLinks';
import { address } from '@/core/backend/address';
import { apiAddress, apiV4 } from '@/core/backend/client';
import type { SignInAnswer } from '@/core/backend/signedIn';
import { buildSettings } from '@/core/buildSettings';
import { type AppleUser, appleSignIn } from '@/platform/services/appleSignIn';
import { followLink } from '@/platform/services/signInStandInLink';

/** Apple's sign-in as a page. It answers to our backend, which leads the user back with a link to "LoginApple". */
export async function openApplePage() {
  await awaitLink('LoginApple');
  if (!buildSettings.BASE_URL) return standInForPage();
  const page = address('https://appleid.apple.com/auth/authorize', {
    response_mode: 'form_post',
    response_type: 'code',
    client_id: buildSettings.APPLE_CLIENT_ID,
    redirect_uri: `${apiAddress}/apple/redirect`,
    scope: 'openid name email',
  });
  await Linking.openURL(page);
}

/** Apple can't reach a backend in software: asks it for what the link would bring. */
async function standInForPage() {
  const answer = await appleSignIn.signIn().then(tokensOf, (error) => {
    if (!appleSignIn.isCancellation(error)) return { error: 'access_denied' };
  });
  if (answer) followLink(address('loginApple/params', answer));
  else forgetLink('LoginApple');
}

async function tokensOf({ identityToken, givenName, familyName }: AppleUser) {
  const name = { firstName: givenName, lastName: familyName };
  const { data } = await apiV4.post<SignInAnswer>('/apple/sign-in', {
    id_token: identityToken,
    user: { name },
  });
  return { access_token: data.access_token, refresh_token: data.refresh_token };
}
