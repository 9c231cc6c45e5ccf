import { system } from 'ui-kit/base';
import { phone } from '../phone';
import { chosenPerson, identityToken, isCancellation } from './signInStandIn';

export interface AppleUser {
  id: string;
  identityToken?: string;
  givenName?: string;
  familyName?: string;
}

/** Apple's sign-in. It needs the app to be registered with Apple; until it is, a stand-in answers. */
export const appleSignIn = {
  /** Other phones, and iPhones before iOS 13, have only Apple's page. */
  isBuiltIn: () => system.isIos && Number.parseInt(phone.systemVersion, 10) >= 13,
  async signIn(): Promise<AppleUser> {
    const person = await chosenPerson('Apple');
    const [givenName, ...familyNames] = person.name.split(' ');
    return {
      id: person.email,
      identityToken: identityToken(person),
      givenName,
      familyName: familyNames.join(' '),
    };
  },
  isAuthorized: async (_userId: string) => true,
  isCancellation,
};
