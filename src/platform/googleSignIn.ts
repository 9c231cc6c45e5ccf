import { CANCELLED, chosenPerson, identityToken } from './signInStandIn';

export interface GoogleTokens {
  accessToken: string;
  idToken: string;
}

/** Google's sign-in. It needs client ids registered with Google; until there are some, a stand-in answers. */
export const googleSignIn = {
  configure(_options: { webClientId?: string; offlineAccess: boolean }) {},
  hasPlayServices: async () => true,
  signIn: async () => chosenPerson(),
  async getTokens(): Promise<GoogleTokens> {
    const token = identityToken(chosenPerson());
    return { accessToken: token, idToken: token };
  },
  async signOut() {},
  isCancellation: (error: unknown) => error instanceof Error && error.message === CANCELLED,
};
