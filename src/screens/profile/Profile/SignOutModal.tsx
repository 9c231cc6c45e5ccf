import { BaseModal } from '@/components';
import { useAuthContext } from '@/container';
import { useLogoutHelper } from '@/container/useLogoutHelper';
import { Logger } from '@/core/logger';

type SignOutModalProps = { isVisible: boolean; closeCallback: () => void };

export function SignOutModal({ isVisible, closeCallback }: SignOutModalProps) {
  const { signOut } = useAuthContext().actions;
  const { clearStateAfterLogoutOrDeletion } = useLogoutHelper();

  function leave() {
    closeCallback();
    signOut()
      .then(clearStateAfterLogoutOrDeletion)
      .catch((failure) => Logger.error('Erro ao sair do aplicativo:', failure));
  }

  return (
    <BaseModal
      isVisible={isVisible}
      closeCallback={closeCallback}
      title="Sair do aplicativo."
      paragraphs={[
        'Ao sair do aplicativo, seus dados sincronizados continuarão salvos e seu relógio será resetado para o padrão de fábrica.',
      ]}
      footerType="vertical"
      primaryButtonLabel="Sair do aplicativo"
      onPressPrimaryButton={leave}
      secondaryButtonLabel="Continuar no aplicativo"
      onPressSecondaryButton={closeCallback}
    />
  );
}
