import { type Shaped, text } from '@/bridge/shape';
import type { CONSENT, PRIVACY, TERMS } from '../constants/account';
import { body, bodyAs, failedAnswer, orWhenMissing, titleText } from './answers';
import { apiV4, TEXT } from './client';

export type LegalTextKind = typeof TERMS | typeof CONSENT | typeof PRIVACY;

const legalVersion = { version: text, description: text } as const;
export type LegalVersion = Shaped<typeof legalVersion>;

export const Terms = {
  /** The text as HTML. */
  getLegalTexts: (kind: LegalTextKind) => apiV4.get<string>(`/${kind}`, TEXT).then(body, titleText),

  /** An empty text when there are no legal texts. */
  getLegalTextVersion: () =>
    apiV4
      .get('/legal_infos')
      .then(bodyAs(legalVersion), orWhenMissing('' as const))
      .catch(failedAnswer),
};
