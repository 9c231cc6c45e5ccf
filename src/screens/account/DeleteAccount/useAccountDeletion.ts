import { useRequest } from '@/components';
import { useAuthContext } from '@/container';
import { useLogoutHelper } from '@/container/useLogoutHelper';
import { User } from '@/core/backend/User';
import { Logger } from '@/core/logger';

const report = (failure: unknown) => Logger.error('Erro ao excluir a conta:', failure);

export function useAccountDeletion() {
  const { signOut } = useAuthContext().actions;
  const { clearStateAfterLogoutOrDeletion } = useLogoutHelper();

  async function deleteAccount() {
    await User.deleteUserAccount().catch((failure) => {
      report(failure);
      throw failure;
    });
    // The account is gone, whatever fails from here on and wherever its user has gone.
    signOut().then(clearStateAfterLogoutOrDeletion).catch(report);
  }

  return useRequest(deleteAccount);
}
