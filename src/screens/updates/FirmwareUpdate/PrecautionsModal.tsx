/*
 * Tells the user what to heed before the transfer, and passes the answer on. The main button calls
 * onConfirmUpdate and closing calls closeCallback; the parent must then change isVisible, as no
 * state is kept here.
 */
import { BaseModal } from '@/components';
import { NumberedStep } from '@/components/pairing/NumberedStep';
import { GreyText2 } from '@/components/screen/texts';

/**
 * Shown in this order and numbered from 1. Each text is also its React key, so no two may be
 * alike.
 */
const PRECAUTIONS = [
  'A conexão com a internet precisa estar estável;',
  'Relógio e celular com bateria acima de 50%;',
  'Seu relógio precisa estar ao lado do celular durante todo o processo;',
  'O seu celular não deve ser bloqueado durante a atualização;',
  'Não feche ou minimize o aplicativo até que a atualização seja finalizada;',
];

type PrecautionsModalProps = { isVisible: boolean; closeCallback: () => void; onConfirmUpdate: () => void };

export const PrecautionsModal = ({ isVisible, closeCallback, onConfirmUpdate }: PrecautionsModalProps) => (
  <BaseModal
    isVisible={isVisible}
    closeCallback={closeCallback}
    title="Cuidados durante a atualização"
    footerType="vertical"
    primaryButtonLabel="Atualizar versão"
    onPressPrimaryButton={onConfirmUpdate}
  >
    <GreyText2>Siga os passos abaixo para garantir que a atualização seja feita com sucesso.</GreyText2>
    {PRECAUTIONS.map((precaution, index) => (
      <NumberedStep key={precaution} number={index + 1}>
        {precaution}
      </NumberedStep>
    ))}
    <GreyText2 mt={24}>
      *Caso algum dos passos acima não seja cumprido, o funcionamento do relógio pode ficar comprometido.
    </GreyText2>
  </BaseModal>
);
