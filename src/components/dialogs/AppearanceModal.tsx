/*
 * Ties the general choice dialog to the theme store: the stored mode goes in as the value, and
 * saving passes the chosen mode to the store and shows a toast.
 */
import { toastCustomSuccess } from 'ui-kit';
import { useOrvalenThemeContext } from '@/container';
import { THEME_MODE } from '@/stores/theme';
import { GENERAL_MESSAGES } from '../messages';
import { ChoiceModal } from './ChoiceModal';

/**
 * The values are the store's own modes, so the stored one can be matched to a choice and the
 * chosen one handed back without translation.
 */
const CHOICES = [
  { label: 'Modo claro', value: THEME_MODE.LIGHT },
  { label: 'Modo escuro', value: THEME_MODE.DARK },
  { label: 'Configuração do celular', value: THEME_MODE.SYSTEM },
];

/**
 * Passed on whole to ChoiceModal, so opening and closing stay with the caller.
 */
type AppearanceModalProps = { isVisible: boolean; closeCallback: () => void };

/** Nothing changes before the choice is saved. */
export function AppearanceModal(frame: AppearanceModalProps) {
  const { data, actions } = useOrvalenThemeContext();
  return (
    <ChoiceModal
      {...frame}
      title="Aparência"
      paragraph="Personalize a aparência do aplicativo de acordo com suas preferências! Manter a configuração do celular usará as mesmas configurações de aparência do seu celular."
      choices={CHOICES}
      value={data.themeMode}
      keepsMark
      onSave={(mode) => {
        // The toast follows the call directly and doesn't wait for a result.
        actions.updateThemeMode(mode);
        toastCustomSuccess({ title: GENERAL_MESSAGES.savedSuccessfully, visibilityTime: 3000 });
      }}
    />
  );
}
