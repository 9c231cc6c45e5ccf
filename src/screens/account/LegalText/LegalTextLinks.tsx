import { Fragment } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { Loader, useRequest } from '@/components';
import { SignUpMessages } from '@/components/messages';
import { GreyText2, LinkText2 } from '@/components/screen/texts';
import { useAuthContext } from '@/container';
import { CONSENT, PRIVACY, TERMS } from '@/core/constants/account';

const TEXTS = [
  { kind: TERMS, title: SignUpMessages.useTerms, next: ', ' },
  { kind: CONSENT, title: SignUpMessages.consentTerms, next: ' e ' },
  { kind: PRIVACY, title: SignUpMessages.privacyPolicies, next: '' },
] as const;

export type LegalTextLinksProps = {
  /** The sentence that they stand in; there their names are written small. */
  sentence?: { before: string; after: string };
  /** Shows a text that has been fetched; one that can't be had shows nothing. */
  onOpen: (legalText: { title: string; text: string }) => void;
  style?: StyleProp<TextStyle>;
};

/** A line with a link to each of the three legal texts. */
export function LegalTextLinks({ sentence, onOpen, style }: LegalTextLinksProps) {
  const { getLegalTexts } = useAuthContext().actions;
  const { send, isBusy } = useRequest(
    async ({ kind, title }: (typeof TEXTS)[number]) => ({ title, text: await getLegalTexts(kind) }),
    { onAnswer: onOpen },
  );

  return (
    <>
      <GreyText2 style={style}>
        {sentence?.before}
        {TEXTS.map((link) => (
          <Fragment key={link.kind}>
            <LinkText2 onPress={() => send(link)}>
              {sentence ? link.title.toLowerCase() : link.title}
            </LinkText2>
            {link.next}
          </Fragment>
        ))}
        {sentence?.after}
      </GreyText2>
      <Loader isVisible={isBusy} />
    </>
  );
}
