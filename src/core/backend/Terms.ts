import type { CONSENT, PRIVACY, TERMS } from '../constants/account';
import { body, failedAnswer, orWhenMissing, titleText } from './answers';
import { apiV4, TEXT } from './client';

export type LegalTextKind = typeof TERMS | typeof CONSENT | typeof PRIVACY;

export interface LegalVersion {
  version: string;
  description: string;
}

export const Terms = {
  /** The text as HTML. */
  getLegalTexts: (kind: LegalTextKind) => apiV4.get<string>(`/${kind}`, TEXT).then(body, titleText),

  /** An empty text when there are no legal texts. */
  getLegalTextVersion: () =>
    apiV4
      .get<LegalVersion>('/legal_infos')
      .then(body, orWhenMissing('' as const))
      .catch(failedAnswer),
};
