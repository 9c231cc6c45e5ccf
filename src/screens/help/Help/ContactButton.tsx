/*
 * Opens a chooser between an e-mail form and a chat. The chat's phone number is requested when the
 * user picks it, with a loader meanwhile, and the answer is turned into an address with a prepared
 * first message.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { help } from '@/assetsV2/help';
import { ButtonCard, ContactUsModal, Loader, MainRow, useRequest } from '@/components';
import { openPage } from '@/components/help/openPage';
import { HelpCenter } from '@/core/backend/HelpCenter';
import { buildSettings } from '@/core/buildSettings';

/**
 * Plain ASCII suits escape, which would write 'á' as %E1 and not as the UTF-8 bytes %C3%A1.
 */
const FIRST_MESSAGE = escape('Oi, tudo bem? Preciso de ajuda!');

/** Leads to people who help: by e-mail, or in a chat outside the app. */
export function ContactButton() {
  const navigation = useNavigation();
  const [isAsking, setAsking] = useState(false);
  const contacts = useRequest(HelpCenter.getContacts, {
    // Without a number or a configured chat address nothing opens.
    onAnswer({ phone_number }) {
      if (phone_number && buildSettings.WHATSAPP_URL)
        openPage(`${buildSettings.WHATSAPP_URL}/send?phone=${phone_number}&text=${FIRST_MESSAGE}`);
    },
  });

  // Closes the chooser before going on, so it does not stay open over the next screen.
  const closeAnd = (goOn: () => void) => () => {
    setAsking(false);
    goOn();
  };

  return (
    <MainRow spaceAbove>
      <ButtonCard label="Fale com a gente" iconSource={help.contactUs} onPress={() => setAsking(true)} />
      <ContactUsModal
        isVisible={isAsking}
        closeCallback={() => setAsking(false)}
        emailContact={closeAnd(() => navigation.navigate('ContactUsEmail'))}
        openWhatsapp={closeAnd(contacts.send)}
      />
      <Loader isVisible={contacts.isBusy} />
    </MainRow>
  );
}
