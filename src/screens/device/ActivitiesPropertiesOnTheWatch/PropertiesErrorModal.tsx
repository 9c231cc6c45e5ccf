import { BaseModal } from '@/components';

/** Tells that the watch didn't say which metrics it shows. */
export const PropertiesErrorModal = ({ isVisible, onClose }: { isVisible: boolean; onClose: () => void }) => (
  <BaseModal
    isVisible={isVisible}
    title="Não conseguimos sincronizar com o relógio"
    paragraphs={[
      'Não conseguimos sincronizar os dados de exercícios configurados no relógio. Por favor, tente novamente em alguns minutos.',
    ]}
    footerType="vertical"
    primaryButtonLabel="Entendi"
    onPressPrimaryButton={onClose}
  />
);
