import { flag, required, type Shaped } from '@/bridge/shape';
import { type AppleUser, appleSignIn } from '@/platform/services/appleSignIn';
import { crashReporting } from '@/platform/services/crashReporting';
import { type GoogleTokens, googleSignIn } from '@/platform/services/googleSignIn';
import { SIGN_IN_CANCELLED } from '../constants/account';
import { UserMapper } from '../loggedUser';
import { address } from './address';
import { bodyAs, titleOf, titleText } from './answers';
import { apiV4, forgetToken, SLOW } from './client';
import { signedIn } from './signedIn';

const userExistence = {
  /** Who is known would else be sent to the registration. */
  exist: required(flag),
  /** Whether the code that a new account was sent has been entered. */
  email_confirmed: flag,
  has_credentials: flag,
} as const;
export type UserExistence = Shaped<typeof userExistence>;

export interface AppleUserData {
  jwt: string;
  appleName: { firstName: string; lastName: string };
  email: string;
}

const checkUserExists = (email: string) =>
  apiV4.get(address('/user/exist', { email })).then(bodyAs(userExistence));

/** A sign-in that the user broke off is an answer; any other failure is reported. */
function cancelledOrReported(name: string, isCancelled: (error: unknown) => boolean) {
  return (error: unknown): typeof SIGN_IN_CANCELLED => {
    if (isCancelled(error)) return SIGN_IN_CANCELLED;
    console.log(`[${name}] error`, String(error));
    if (error instanceof Error) crashReporting.recordError(error, name);
    throw error;
  };
}

async function chosenGoogleUser() {
  if (!(await googleSignIn.hasPlayServices())) throw new Error("don't has Google Play services");
  const { email } = await googleSignIn.signIn();
  const userExist = await checkUserExists(email);
  return { userExist, googleTokens: await googleSignIn.getTokens() };
}

const emailOf = (token: string): string => {
  const claims = token.split('.')[1]?.replaceAll('-', '+').replaceAll('_', '/') ?? '';
  return JSON.parse(atob(claims)).email;
};

async function chosenAppleUser() {
  const user: AppleUser = await appleSignIn.signIn();
  if (!(await appleSignIn.isAuthorized(user.id))) return;
  const appleUserData: AppleUserData = {
    jwt: user.identityToken ?? '',
    appleName: { firstName: user.givenName ?? 'User', lastName: user.familyName ?? '' },
    email: emailOf(user.identityToken ?? ''),
  };
  return { userExist: await checkUserExists(appleUserData.email), appleUserData };
}

export const Login = {
  checkUserExists,

  /** A 401 means a wrong password. One that is given up stores no tokens. */
  signIn: (email: string, password: string, signal?: AbortSignal) =>
    apiV4.post('/user/sign-in', UserMapper.fromAppToApiObject(email, password), { signal }).then(signedIn),

  async signOut() {
    forgetToken();
    googleSignIn.signOut().catch(() => {});
  },

  /** Lets the user choose a Google account, and tells whether it has one of ours. */
  googleLogin: () =>
    chosenGoogleUser().catch(cancelledOrReported('googleLogin', googleSignIn.isCancellation)),

  googleSignIn: ({ accessToken, idToken }: GoogleTokens) =>
    apiV4.post('/google/sign-in', { access_token: accessToken, id_token: idToken }).then(signedIn, titleText),

  /** Nothing when Apple doesn't vouch for the user. */
  appleLogin: () => chosenAppleUser().catch(cancelledOrReported('appleLogin', appleSignIn.isCancellation)),

  appleSignIn: ({ jwt, appleName, email }: AppleUserData) =>
    apiV4
      .post('/apple/sign-in', { id_token: jwt, user: { name: appleName, email } })
      .then(signedIn, (error) => {
        console.log('[appleSignIn] error', titleOf(error));
        return titleText(error);
      }),

  /** Signs in with the code that the user was sent; a 404 means a wrong code. */
  resetPassword: (email: string, token: string) =>
    apiV4.post('/user/confirmations/reset-password', { email, token }, SLOW).then(signedIn),
};
