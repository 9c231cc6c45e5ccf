import { useAuthContext } from '@/container';
import type { LegalTextKind } from '@/core/backend/Terms';
import { CONSENT, PRIVACY, TERMS } from '@/core/constants/account';
import { useRequest } from '../leaving/useRequest';
import { SignUpMessages } from '../messages';

export const LEGAL_TITLES: Record<LegalTextKind, string> = {
  [TERMS]: SignUpMessages.useTerms,
  [CONSENT]: SignUpMessages.consentTerms,
  [PRIVACY]: SignUpMessages.privacyPolicies,
};

export type TitledText = { title: string; text: string };

/** Fetches a legal text for a screen that shows it. One that can't be had opens nothing. */
export function useLegalText(onOpen: (legalText: TitledText) => void) {
  const { getLegalTexts } = useAuthContext().actions;
  return useRequest(
    async (kind: LegalTextKind) => ({
      title: LEGAL_TITLES[kind],
      text: await getLegalTexts(kind),
    }),
    { onAnswer: onOpen },
  );
}
