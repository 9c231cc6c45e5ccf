export const RESPONSE_STATUS = {
  SUCCESS: 200,
  UPDATED: 204,
  CONFLICT: 409,
  PRE_CONDITION_FAILED: 412,
} as const;

/** Requests whose 401 means wrong credentials, not an expired token. */
export const URL_WITHOUT_AUTH = [
  '/user/sign-in',
  '/google/sign-in',
  '/facebook/sign-in',
  '/apple/sign-in',
  '/user/recover-password',
];
