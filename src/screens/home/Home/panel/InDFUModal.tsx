import { BaseModal } from '@/components';
import { GreyText2 } from '@/components/screen/texts';

type InDFUModalProps = { isVisible: boolean; continueUpdate: () => void };

/** A watch that waits for the rest of its firmware can do nothing else: the only way out is to go on. */
export const InDFUModal = ({ isVisible, continueUpdate }: InDFUModalProps) => (
  <BaseModal
    isVisible={isVisible}
    title="O aplicativo foi fechado durante a atualização do relógio"
    footerType="vertical"
    primaryButtonLabel="Continuar atualização"
    onPressPrimaryButton={continueUpdate}
  >
    <GreyText2>
      Parece que o aplicativo foi fechado durante a atualização do relógio, para finalizar o processo, toque
      no botão abaixo.
    </GreyText2>
  </BaseModal>
);
