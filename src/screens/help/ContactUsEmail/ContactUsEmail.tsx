/*
 * Draws the contact form, while `useContactForm` keeps the fields and the request. A signed-in
 * user sees no e-mail field, but a note that records of the app go along. The keyboard's submit
 * key leads from e-mail to phone, subject and message through the refs. Sending needs a complete
 * form and a connection, and the loader covers the time that the request takes.
 */
import { useRef } from 'react';
import type { ScrollView } from 'react-native';
import type { FieldHandle } from 'ui-kit';
import { hideKeyboard, pixelToDP } from 'ui-kit/base';
import { general } from '@/assetsV2/general';
import { help } from '@/assetsV2/help';
import {
  Alert,
  Loader,
  MainBackgroundContainer,
  MainButton,
  MainHeader,
  MainTextInput,
  StyledScrollView,
} from '@/components';
import { GreyText2 } from '@/components/screen/texts';
import { goToWifiSettings } from '@/platform/permissions/phoneSettings';
import { useIsOnline } from '@/platform/useIsOnline';
import { useIsIosKeyboardShown } from '../shared/useIsIosKeyboardShown';
import { formatPhoneNumber } from './formatPhoneNumber';
import { useContactForm } from './useContactForm';

/** Until the keyboard has come, or the field has grown. */
const TIME_TO_MAKE_ROOM = 200;

/** A message to the support, which goes out as an e-mail. */
export function ContactUsEmail() {
  const { isSignedIn, form, change, isComplete, request } = useContactForm();
  // `phone` is kept as formatted text and not as digits, since `formatPhoneNumber` compares each
  // edit with it. An edit that formats to the same text is refused: a hyphen typed after "(11) 9"
  // changes nothing. The field's limit of 15 is the length of "(11) 98765-4321".
  const { email, phone, subject, message } = form;
  // Compared with `false` for the alert, so that a state not yet known doesn't claim the phone is
  // offline. The button stays disabled in both cases.
  const isOnline = useIsOnline();
  // While that keyboard is up, the button gives up its bottom margin of 24.
  const isIosKeyboardShown = useIsIosKeyboardShown();
  const scrollView = useRef<ScrollView>(null);
  // The e-mail field needs no ref, as it is the first and no other field leads to it.
  const phoneField = useRef<FieldHandle>(null);
  const subjectField = useRef<FieldHandle>(null);
  const messageField = useRef<FieldHandle>(null);

  // Scrolling at once would go by the old height and stop short of the end, where the message
  // field is. If the screen has gone by then, the ref is empty and nothing happens.
  const scrollToMessage = () => setTimeout(() => scrollView.current?.scrollToEnd(), TIME_TO_MAKE_ROOM);

  return (
    <MainBackgroundContainer>
      <MainHeader title="E-mail" showBackButton />
      <StyledScrollView
        ref={scrollView}
        gap={24}
        paddingBottom={24}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
      >
        {isOnline === false && (
          <Alert
            iconSource={general.alert}
            text="Seu celular está sem internet, toque para ligar."
            onPress={goToWifiSettings}
          />
        )}
        <GreyText2>
          Precisa de ajuda com seu Orvalen Smartwtches? Manda pra gente aqui embaixo! Entraremos em contato o
          quanto antes, via e-mail.
        </GreyText2>
        {!isSignedIn && (
          <MainTextInput
            placeholder="Email"
            iconSource={help.email}
            input={email}
            onChange={(typed) => change({ email: typed })}
            keyboardType="email-address"
            autoComplete="email"
            autoCapitalize="none"
            autoCorrect={false}
            blurOnSubmit={false}
            onSubmitEditing={() => phoneField.current?.focus()}
          />
        )}
        <MainTextInput
          placeholder="Telefone para contato"
          iconSource={help.contactUsPhone}
          input={phone}
          accepts={(typed) => formatPhoneNumber(typed, phone) !== phone}
          onChange={(typed) => change({ phone: formatPhoneNumber(typed, phone) })}
          keyboardType="number-pad"
          maxLength={15}
          forwardedRef={phoneField}
          blurOnSubmit={false}
          onSubmitEditing={() => subjectField.current?.focus()}
        />
        <MainTextInput
          placeholder="Assunto Ex. Conexão"
          iconSource={help.contactUsSubject}
          input={subject}
          onChange={(typed) => change({ subject: typed })}
          maxLength={50}
          forwardedRef={subjectField}
          blurOnSubmit={false}
          onSubmitEditing={() => messageField.current?.focus()}
        />
        <MainTextInput
          placeholder="Explique com detalhes seu problema"
          iconSource={help.contactUsMessage}
          input={message}
          onChange={(typed) => {
            change({ message: typed });
            // The field has several lines and may have grown with this edit, so the end is sought
            // again and not only on focus.
            scrollToMessage();
          }}
          onFocus={scrollToMessage}
          maxLength={500}
          multiline
          showCounter="when-not-empty"
          forwardedRef={messageField}
        />
        {isSignedIn && (
          <GreyText2>
            Junto com essa mensagem, serão enviados registros do aplicativo para ajudar na solução do seu
            caso.
          </GreyText2>
        )}
      </StyledScrollView>
      <MainButton
        label="Enviar"
        disabled={!isOnline || !isComplete}
        onPress={() => {
          // Done first, so the keyboard isn't left open over the loader.
          hideKeyboard();
          request.send();
        }}
        style={{ marginBottom: isIosKeyboardShown ? 0 : pixelToDP(24) }}
      />
      <Loader isVisible={request.isBusy} />
    </MainBackgroundContainer>
  );
}
