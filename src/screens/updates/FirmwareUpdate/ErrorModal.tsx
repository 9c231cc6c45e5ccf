/*
 * Turns a failure of the update into a dialog with one button. The caller hands over a Failure or
 * nothing: its type picks title and text from WORDS, and mayTryAgain picks what the button says
 * and does. No state is kept here, so the dialog stays until the caller takes the failure away.
 */
import { BaseModal } from '@/components';

/** Why an update doesn't begin, or breaks off. */
export enum ErrorType {
  Network = 0,
  Bluetooth = 1,
  Connection = 2,
  WatchBattery = 3,
  PhoneBattery = 4,
  /** The phone didn't get the firmware. */
  Download = 5,
  /** The watch didn't get it from the phone. */
  BluetoothInProgress = 6,
}

const BROKEN_OFF = 'Não conseguimos atualizar o relógio.';

/**
 * The Record type demands words for each ErrorType, so a new member without an entry here doesn't
 * compile.
 */
const WORDS: Record<ErrorType, { title: string; text: string }> = {
  [ErrorType.Network]: {
    title: 'Conecte o celular à uma rede de internet estável',
    text: 'Verificamos que você não está conectado a uma rede Wi-Fi. Conecte o celular a um Wi-Fi estável e tente novamente.',
  },
  [ErrorType.Bluetooth]: {
    title: 'Bluetooth não está ligado no telefone',
    text: 'Ligue o bluetooth do seu celular e tente novamente.',
  },
  [ErrorType.Connection]: {
    title: 'Relógio não conectado',
    text: 'Aguarde até que a conexão seja estabelecida e tente novamente.',
  },
  [ErrorType.WatchBattery]: {
    title: 'Seu relógio está com bateria fraca',
    text: 'A carga de bateria do seu relógio é inferior a 50%. Carregue seu relógio e tente novamente.',
  },
  [ErrorType.PhoneBattery]: {
    title: 'Seu celular está com bateria fraca',
    text: 'A carga de bateria do seu celular é inferior a 50%. Carregue seu celular e tente novamente.',
  },
  [ErrorType.Download]: {
    title: BROKEN_OFF,
    text: 'A comunicação com o servidor falhou e a atualização não pôde ser finalizada. Verifique a conexão e tente novamente em alguns minutos.',
  },
  [ErrorType.BluetoothInProgress]: {
    title: BROKEN_OFF,
    text: 'A comunicação com o relógio falhou e a atualização não pôde ser finalizada. Verifique a conexão bluetooth e tente novamente em alguns minutos.',
  },
};

/**
 * An obstacle found before the transfer comes with mayTryAgain false. A transfer that broke off
 * comes with true, unless it had already been started again for a waiting watch.
 */
export type Failure = { type: ErrorType; mayTryAgain: boolean };

type ErrorModalProps = { failure?: Failure; close: () => void; tryAgain: () => void };

/** Only its button closes it: a press beside it would leave the user without an answer. */
export const ErrorModal = ({ failure, close, tryAgain }: ErrorModalProps) => {
  // The words are looked up even while nothing has failed, so type needs a default. mayTryAgain
  // stays undefined then, which leaves the button on close.
  const { type = ErrorType.Download, mayTryAgain } = failure ?? {};
  return (
    <BaseModal
      isVisible={failure !== undefined}
      title={WORDS[type].title}
      paragraphs={[WORDS[type].text]}
      footerType="vertical"
      primaryButtonLabel={mayTryAgain ? 'Tentar novamente' : 'Entendi'}
      onPressPrimaryButton={mayTryAgain ? tryAgain : close}
    />
  );
};
