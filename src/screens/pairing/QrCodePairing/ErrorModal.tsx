/*
 * Holds the two dialogs of the QR code screen, of which errorType shows one at most. Both offer to
 * pair without a code. Their main buttons differ: after an unreadable code the dialog just closes
 * and scanning goes on, while after a wrong model the user is led back to choose again. The screen
 * owns the state, and the dialogs report to it through callbacks.
 */
import { BaseModal } from '@/components';
import { DEVICE_MODEL_INFO_MAP } from '@/core/constants/deviceModelInfo';

export enum ErrorType {
  /**
   * With this value neither dialog is visible.
   */
  NONE,
  INVALID_QR_CODE,
  WRONG_DEVICE_NAME,
}

type ErrorModalProps = {
  errorType: ErrorType;
  closeModal: () => void;
  pairManually: () => void;
  goBack: () => void;
  /** The model of the watch that was found in place of the chosen one. */
  routeWrongDevice?: string;
};

/** Tells why a code led to no watch. */
export function ErrorModal({
  errorType,
  closeModal,
  pairManually,
  goBack,
  routeWrongDevice,
}: ErrorModalProps) {
  // Clears the error before leaving. The screen may stay mounted below the next one, and would
  // still show the dialog when the user comes back.
  const closeAnd = (leave: () => void) => () => {
    closeModal();
    leave();
  };
  const shared = {
    closeCallback: closeModal,
    footerType: 'vertical',
    secondaryButtonLabel: 'Conectar manualmente',
    onPressSecondaryButton: closeAnd(pairManually),
  } as const;
  // Turns the model into the name that the user knows, or shows the raw value if the model isn't
  // in the map.
  const found = DEVICE_MODEL_INFO_MAP.get(routeWrongDevice)?.name ?? routeWrongDevice;

  return (
    <>
      <BaseModal
        {...shared}
        isVisible={errorType === ErrorType.INVALID_QR_CODE}
        title="Código QR inválido"
        paragraphs={[
          'Não conseguimos conectar com o código QR válido. Aponte a câmera do celular para o código QR da tela do seu relógio ou tente conectar manualmente.',
        ]}
        primaryButtonLabel="Tentar novamente"
        onPressPrimaryButton={closeModal}
      />
      <BaseModal
        {...shared}
        isVisible={errorType === ErrorType.WRONG_DEVICE_NAME}
        title="Dispositivo incorreto selecionado"
        paragraphs={[
          `Parece que você selecionou o dispositivo incorreto. Para continuar com a conexão por QR code, por favor selecione o dispositivo ${found} para continuar.`,
        ]}
        primaryButtonLabel="Selecionar novo dispositivo"
        onPressPrimaryButton={closeAnd(goBack)}
      />
    </>
  );
}
