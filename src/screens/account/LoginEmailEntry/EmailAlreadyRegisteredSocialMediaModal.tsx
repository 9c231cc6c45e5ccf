/*
 * Tells somebody whose account has no password yet to sign in by social login and add one there.
 * It holds no state: visibility and both presses belong to the caller.
 */
import { BaseModal } from '@/components';

type EmailAlreadyRegisteredSocialMediaModalProps = {
  isVisible: boolean;
  closeCallback: () => void;
  onPressPrimaryButton: () => void;
};

export const EmailAlreadyRegisteredSocialMediaModal = (
  props: EmailAlreadyRegisteredSocialMediaModalProps,
) => (
  <BaseModal
    {...props}
    title="E-mail já cadastrado com outro método de login"
    paragraphs={[
      'Você se cadastrou no aplicativo usando o login por rede social, faça login por esse meio e cadastre uma senha.',
    ]}
    footerType="vertical"
    primaryButtonLabel="Fazer login"
  />
);
