/*
 * Shows a fixed message for an unexpected failure. Its button only calls the owner's handler,
 * which must turn `isVisible` off for the dialog to go.
 */
import { BaseModal } from './BaseModal';

type GenericErrorModalProps = { isVisible: boolean; onPressPrimaryButton: () => void };

export const GenericErrorModal = ({ isVisible, onPressPrimaryButton }: GenericErrorModalProps) => (
  <BaseModal
    isVisible={isVisible}
    title="Erro inesperado"
    paragraphs={[
      'Houve um erro no processamento das informações. Reinicie seu aplicativo ou tente novamente mais tarde.',
    ]}
    footerType="vertical"
    primaryButtonLabel="Entendi"
    onPressPrimaryButton={onPressPrimaryButton}
  />
);
