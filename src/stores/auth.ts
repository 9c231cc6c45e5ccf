import { useRef } from 'react';
import { type AppleUserData, Login } from '@/core/backend/Login';
import { type LegalTextKind, Terms } from '@/core/backend/Terms';
import { User } from '@/core/backend/User';
import { containerStore } from '@/core/store';
import type { FilePart } from '@/platform/files/filePart';
import type { GoogleTokens } from '@/platform/services/googleSignIn';

/** What the account screens have gathered so far. */
interface LoginFlowData {
  email: string;
  name: string;
  password: string;
  avatarFile: FilePart | null;
  /** Address and password of the last account that was asked for and not refused: the user may know nothing of it. */
  lastSignUp?: string;
  googleSignInData?: GoogleTokens;
  appleSignInData?: AppleUserData;
}

const newLoginFlow = (): LoginFlowData => ({ email: '', name: '', password: '', avatarFile: null });

function useAuthData() {
  const loginFlowData = useRef(newLoginFlow());
  const form = () => loginFlowData.current;

  async function googleSignIn() {
    const { googleSignInData } = form();
    if (!googleSignInData) throw undefined;
    return Login.googleSignIn(googleSignInData);
  }

  async function appleSignIn() {
    const { appleSignInData } = form();
    if (!appleSignInData) throw undefined;
    return Login.appleSignIn(appleSignInData);
  }

  /**
   * Where the answer was lost, or its user had gone back before it came, the account is there, waits for its code, and is
   * refused as taken from then on.
   */
  async function signUp() {
    const { name, email, password } = form();
    const account = `${email} ${password}`;
    const last = form().lastSignUp;
    form().lastSignUp = account;
    await User.signUp(name, email, password).catch(async (failure) => {
      if (failure?.status < 500 && last !== account) {
        form().lastSignUp = last;
        throw failure;
      }
      const found = await Login.checkUserExists(email).catch(() => undefined);
      if (!found?.exist || found.email_confirmed) throw failure;
    });
  }

  /** A code is good once. When only the answer was lost it is used up, and the address confirmed. */
  async function validateToken(code: string) {
    const { email } = form();
    await User.validateToken(email, code).catch(async (failure) => {
      const account = await Login.checkUserExists(email).catch(() => undefined);
      if (!account?.email_confirmed) throw failure;
    });
  }

  return {
    /** A holder: the screens write into it, and nothing is drawn again for that. */
    data: { loginFlowData },
    actions: {
      signIn: (signal?: AbortSignal) => Login.signIn(form().email, form().password, signal),
      signUp,
      signOut: () => Login.signOut(),
      checkUserExists: () => Login.checkUserExists(form().email),
      hasCredentials: () => User.hasCredentials(),
      resetPassword: (code: string) => Login.resetPassword(form().email, code),
      validateToken,
      googleLogin: () => Login.googleLogin(),
      googleSignIn,
      appleLogin: () => Login.appleLogin(),
      appleSignIn,
      resendConfirmation: () => User.resendConfirmation(form().email),
      getLegalTexts: (kind: LegalTextKind) => Terms.getLegalTexts(kind),
      resetLoginFlow() {
        loginFlowData.current = newLoginFlow();
      },
    },
  };
}

export const [AuthStoreProvider, useAuthContext] = containerStore(useAuthData);

export { useAuthData as __useAuthData };
