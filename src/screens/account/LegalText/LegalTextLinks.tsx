import { useNavigation } from '@react-navigation/native';
import { Fragment } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { Loader } from '@/components';
import { SignUpMessages } from '@/components/messages';
import { GreyText2, LinkText2 } from '@/components/screen/texts';
import { useAuthContext } from '@/container';
import type { LegalTextKind } from '@/core/backend/Terms';
import { CONSENT, PRIVACY, TERMS } from '@/core/constants/account';
import { useRequest } from '../shared/useRequest';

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
  const navigation = useNavigation();
  const { send, isBusy } = useRequest();

  async function open(kind: LegalTextKind, title: string) {
    const text = await getLegalTexts(kind);
    // He may have gone back meanwhile.
    if (navigation.isFocused()) onOpen({ title, text });
  }

  return (
    <>
      <GreyText2 style={style}>
        {sentence?.before}
        {TEXTS.map(({ kind, title, next }) => (
          <Fragment key={kind}>
            <LinkText2 onPress={() => send(() => open(kind, title))}>
              {sentence ? title.toLowerCase() : title}
            </LinkText2>
            {next}
          </Fragment>
        ))}
        {sentence?.after}
      </GreyText2>
      <Loader isVisible={isBusy} />
    </>
  );
}
