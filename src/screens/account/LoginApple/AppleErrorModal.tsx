import { BaseModal } from '@/components';
import { openPage } from '@/components/help/openPage';

const ACCOUNT_PAGE = 'https://appleid.apple.com/account/manage';

type AppleErrorModalProps = { isVisible: boolean; onClose: () => void };

/** Apple asks only once for the user's name: a sign-in that broke off must be taken back there. */
export const AppleErrorModal = ({ isVisible, onClose }: AppleErrorModalProps) => (
  <BaseModal
    isVisible={isVisible}
    title="Houve um erro ao realizar seu login com o Apple ID"
    paragraphs={[
      `Por favor, acesse ${ACCOUNT_PAGE} e remova o app Orvalen Smartwatches da lista de sessões ativas antes de tentar realizar o login novamente.`,
    ]}
    footerType="vertical"
    primaryButtonLabel="Acessar link"
    onPressPrimaryButton={() => {
      openPage(ACCOUNT_PAGE);
      onClose();
    }}
    secondaryButtonLabel="Mais tarde"
    onPressSecondaryButton={onClose}
  />
);
