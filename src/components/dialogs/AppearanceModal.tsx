import { useState } from 'react';
import { BrevanoBaseModalParagraph, BrevanoCardWithRadioBtn, toastCustomSuccess } from 'ui-kit';
import { useOrvalenThemeContext } from '@/container';
import { THEME_MODE } from '@/stores/theme';
import { GENERAL_MESSAGES } from '../messages';
import { Container } from '../screen/Container';
import { BaseModal } from './BaseModal';

const CHOICES = [
  { label: 'Modo claro', mode: THEME_MODE.LIGHT },
  { label: 'Modo escuro', mode: THEME_MODE.DARK },
  { label: 'Configuração do celular', mode: THEME_MODE.SYSTEM },
];

export type AppearanceModalProps = { isVisible: boolean; closeCallback: () => void };

/** Nothing changes before the choice is saved. */
export function AppearanceModal({ isVisible, closeCallback }: AppearanceModalProps) {
  const { data, actions } = useOrvalenThemeContext();
  const [chosenMode, setChosenMode] = useState(data.themeMode);

  function save() {
    actions.updateThemeMode(chosenMode);
    closeCallback();
    toastCustomSuccess({ title: GENERAL_MESSAGES.savedSuccessfully, visibilityTime: 3000 });
  }

  return (
    <BaseModal
      isVisible={isVisible}
      closeCallback={closeCallback}
      title="Aparência"
      footerType="horizontal"
      primaryButtonLabel="Salvar"
      onPressPrimaryButton={save}
    >
      <BrevanoBaseModalParagraph>
        Personalize a aparência do aplicativo de acordo com suas preferências! Manter a configuração do
        celular usará as mesmas configurações de aparência do seu celular.
      </BrevanoBaseModalParagraph>
      <Container>
        {CHOICES.map(({ label, mode }) => (
          <BrevanoCardWithRadioBtn
            key={label}
            label={label}
            selected={mode === chosenMode}
            onPress={() => setChosenMode(mode)}
          />
        ))}
      </Container>
    </BaseModal>
  );
}
