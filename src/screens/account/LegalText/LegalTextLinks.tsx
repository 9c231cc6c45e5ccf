import { Fragment } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { Loader } from '@/components';
import { LEGAL_TITLES, type TitledText, useLegalText } from '@/components/help/useLegalText';
import { GreyText2, LinkText2 } from '@/components/screen/texts';
import { CONSENT, PRIVACY, TERMS } from '@/core/constants/account';

const LINKS = [
  { kind: TERMS, next: ', ' },
  { kind: CONSENT, next: ' e ' },
  { kind: PRIVACY, next: '' },
] as const;

type LegalTextLinksProps = {
  /** The sentence that they stand in; there their names are written small. */
  sentence?: { before: string; after: string };
  /** Shows a text that has been fetched; one that can't be had shows nothing. */
  onOpen: (legalText: TitledText) => void;
  style?: StyleProp<TextStyle>;
};

/** A line with a link to each of the three legal texts. */
export function LegalTextLinks({ sentence, onOpen, style }: LegalTextLinksProps) {
  const { send, isBusy } = useLegalText(onOpen);

  return (
    <>
      <GreyText2 style={style}>
        {sentence?.before}
        {LINKS.map(({ kind, next }) => (
          <Fragment key={kind}>
            <LinkText2 onPress={() => send(kind)}>
              {sentence ? LEGAL_TITLES[kind].toLowerCase() : LEGAL_TITLES[kind]}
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
