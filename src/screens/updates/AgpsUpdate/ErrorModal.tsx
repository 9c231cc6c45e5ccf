/*
 * Shows one fixed failure message while the given error differs from `None`. It keeps no state, so
 * the caller's handler has to set the error back.
 */
import { BaseModal } from '@/components';

/**
 * `Connection` is 0, which is falsy: compare with `None`.
 */
export const ErrorType = { None: -1, Connection: 0 } as const;

type ErrorModalProps = {
  errorModal: (typeof ErrorType)[keyof typeof ErrorType];
  handleCloseModal: () => void;
};

/** The watch didn't get its GPS data. */
export const ErrorModal = ({ errorModal, handleCloseModal }: ErrorModalProps) => (
  <BaseModal
    isVisible={errorModal !== ErrorType.None}
    title="Não conseguimos atualizar o A-GPS."
    paragraphs={[
      'A comunicação com o servidor ou com o relógio falhou e a atualização do A-GPS não pôde ser finalizada. Tente novamente em alguns minutos.',
    ]}
    footerType="vertical"
    primaryButtonLabel="Entendi"
    onPressPrimaryButton={handleCloseModal}
  />
);
