import { BaseModal } from '@/components';
import { INTERRUPTED_UPDATE } from '@/components/pairing/useContinueUpdate';

type InDFUModalProps = { isVisible: boolean; continueUpdate: () => void };

/** A watch that waits for the rest of its firmware can do nothing else: the only way out is to go on. */
export const InDFUModal = ({ isVisible, continueUpdate }: InDFUModalProps) => (
  <BaseModal
    {...INTERRUPTED_UPDATE}
    isVisible={isVisible}
    footerType="vertical"
    onPressPrimaryButton={continueUpdate}
  />
);
