/*
 * Names the routes that exist while nobody is signed in. Each is given as a function, so its
 * component is looked up only when that is called. MainRouter swaps this whole set for another
 * after the sign-in, so none of these screens has to navigate there.
 */
import { Login } from '@/screens/account/Login/Login';
import { LoginApple } from '@/screens/account/LoginApple/LoginApple';
import { LoginCodeConfirmationEntry } from '@/screens/account/LoginCodeConfirmationEntry/LoginCodeConfirmationEntry';
import { LoginEmailEntry } from '@/screens/account/LoginEmailEntry/LoginEmailEntry';
import { LoginPasswordEntry } from '@/screens/account/LoginPasswordEntry/LoginPasswordEntry';
import { NewPasswordEntry } from '@/screens/account/NewPasswordEntry/NewPasswordEntry';
import { SignUpNameIconEntry } from '@/screens/account/SignUpNameIconEntry/SignUpNameIconEntry';
import { TermsAcceptance } from '@/screens/account/TermsAcceptance/TermsAcceptance';
import { stackOf } from './stackOf';
import { HelpStack } from './stacks';

/** While nobody is signed in. */
export const PreAuthRoutes = stackOf('PreAuthRoutes', {
  Login: () => Login,
  LoginEmailEntry: () => LoginEmailEntry,
  SignUpNameIconEntry: () => SignUpNameIconEntry,
  NewPasswordEntry: () => NewPasswordEntry,
  LoginCodeConfirmationEntry: () => LoginCodeConfirmationEntry,
  // A link can open this one too. It then stands alone, as this set has no MainTab to lie below
  // it.
  LoginApple: () => LoginApple,
  TermsAcceptance: () => TermsAcceptance,
  LoginPasswordEntry: () => LoginPasswordEntry,
  HelpStack: () => HelpStack,
});
