import { chosenPerson, identityToken, isCancellation, type Person } from './signInStandIn';

export interface GoogleTokens {
  accessToken: string;
  idToken: string;
}

let signedIn: Person | undefined;

/** Google's sign-in. It needs client ids registered with Google; until there are some, a stand-in answers. */
export const googleSignIn = {
  configure(_options: { webClientId?: string; offlineAccess: boolean }) {},
  hasPlayServices: async () => true,
  async signIn() {
    signedIn = await chosenPerson('Google');
    return signedIn;
  },
  async getTokens(): Promise<GoogleTokens> {
    if (!signedIn) throw new Error('Nobody is signed in with Google');
    const token = identityToken(signedIn);
    return { accessToken: token, idToken: token };
  },
  async signOut() {
    signedIn = undefined;
  },
  isCancellation,
};
