import { CANCELLED, chosenPerson, identityToken } from './signInStandIn';

export interface AppleUser {
  id: string;
  identityToken?: string;
  givenName?: string;
  familyName?: string;
}

/** Apple's sign-in. It needs the app to be registered with Apple; until it is, a stand-in answers. */
export const appleSignIn = {
  async signIn(): Promise<AppleUser> {
    const person = chosenPerson();
    const [givenName, ...familyNames] = person.name.split(' ');
    return {
      id: person.email,
      identityToken: identityToken(person),
      givenName,
      familyName: familyNames.join(' '),
    };
  },
  isAuthorized: async (_userId: string) => true,
  isCancellation: (error: unknown) => error instanceof Error && error.message === CANCELLED,
};
