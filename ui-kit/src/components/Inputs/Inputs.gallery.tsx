/*
 * Shows the text, password, code and search inputs in their usual states and, where they have one,
 * in error. The state lives here because the inputs leave their value to an owner. Some examples
 * have a fixed text instead, so that their state stays on view.
 */
import { useState } from 'react';
import { kitAssets } from '../../assets';
import { Example } from '../../gallery/Example';
import { BrevanoConfirmationCodeInput } from './BrevanoConfirmationCodeInput';
import { BrevanoMainPasswordInput } from './BrevanoMainPasswordInput';
import { BrevanoMainTextInput } from './BrevanoMainTextInput';
import { BrevanoSearchInput } from './BrevanoSearchInput';

/**
 * Long enough to make the field of several lines grow.
 */
const LONG_TEXT =
  'O relógio não sincroniza desde ontem à noite, embora esteja bem perto do telefone e com a bateria cheia.';

export default function InputsGallery() {
  // Empty at first, so the counter starts at '0/24'.
  const [name, setName] = useState('');
  const [message, setMessage] = useState(LONG_TEXT);
  // Shared by both password fields: typing in one changes the other, while each hides or shows its
  // text by itself.
  const [password, setPassword] = useState('segredo1');
  // Written by both search boxes. The filled one has a fixed `value`, so clearing it empties the
  // first box and not itself.
  const [search, setSearch] = useState('');
  // Three digits, so that the fourth cell shows the cursor on focus. The wrong code has the same
  // setter but a fixed value: a press on its third cell leaves '54321' there and puts '54' here.
  const [code, setCode] = useState('123');
  return (
    <>
      <Example name="BrevanoMainTextInput: empty, in error, of several lines">
        <BrevanoMainTextInput
          placeholder="Nome do alarme"
          input={name}
          onChange={setName}
          maxLength={24}
          showCounter="always"
        />
        <BrevanoMainTextInput
          placeholder="Email"
          iconSource={kitAssets.general.contactUsMessageRed}
          input="ana@"
          hasError
          errorText="Digite um email válido, como ana@exemplo.com.br, para receber o código."
        />
        <BrevanoMainTextInput
          placeholder="Escreva aqui sua avaliação"
          multiline
          input={message}
          onChange={setMessage}
          showCounter="when-not-empty"
        />
      </Example>
      <Example name="BrevanoMainPasswordInput: hidden, in error">
        <BrevanoMainPasswordInput placeholder="Senha" input={password} onChange={setPassword} />
        <BrevanoMainPasswordInput placeholder="Senha" input={password} onChange={setPassword} hasError />
      </Example>
      <Example name="BrevanoConfirmationCodeInput: in use, wrong">
        <BrevanoConfirmationCodeInput value={code} setValue={setCode} />
        <BrevanoConfirmationCodeInput value="54321" setValue={setCode} hasError />
      </Example>
      <Example name="BrevanoSearchInput: empty, filled">
        <BrevanoSearchInput value={search} setValue={setSearch} placeholder="Pesquisar dispositivo" />
        <BrevanoSearchInput value="Como trocar a pulseira do relógio?" setValue={setSearch} />
      </Example>
    </>
  );
}
