/** The storage keys of what a sign-in leaves. */
export const TOKEN_KEYS = {
  ACCESS_TOKEN: 'accessToken',
  REFRESH_TOKEN: 'refreshToken',
  LOGGED_USER: 'loggedUser',
  /** The id of whoever signed in last; it outlives his sign-out. */
  LAST_USER_ID: 'lastUserId',
} as const;

export const SIGN_IN_PROVIDER = {
  EMAIL: 'EMAIL',
  GOOGLE: 'GOOGLE',
  FACEBOOK: 'FACEBOOK',
  APPLE: 'APPLE',
} as const;

/** What a sign-in with another provider answers when the user turns back. */
export const SIGN_IN_CANCELLED = -1;

/** The kinds of legal text, as the backend names them. */
export const TERMS = 'term_and_condition';
export const PRIVACY = 'privacy_policy';
export const CONSENT = 'consent_term';
export const FAQ = 'faq';
