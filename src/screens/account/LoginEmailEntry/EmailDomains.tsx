/*
 * Offers four mail domains as buttons and puts the pressed one in place of whatever follows the
 * "@".
 */
import { BrevanoSuggestionButtons } from 'ui-kit';

const DOMAINS = ['gmail.com', 'outlook.com', 'hotmail.com', 'yahoo.com'];

type EmailDomainsProps = { email: string; onChange: (email: string) => void };

/** From the "@" on, one press completes the address. */
export function EmailDomains({ email, onChange }: EmailDomainsProps) {
  // "ana" has no second part, so nothing shows; "ana@" has an empty one, so the buttons appear.
  const [localPart, domain] = email.split('@');
  if (domain === undefined) return null;
  return (
    <BrevanoSuggestionButtons
      suggestions={DOMAINS}
      checkIsHighlighted={({ suggestion }) => suggestion === domain}
      onPress={({ suggestion }) => localPart && onChange(`${localPart}@${suggestion}`)}
    />
  );
}
