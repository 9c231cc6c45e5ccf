import { useRequest } from '@/components';
import { useAuthContext, useUserContext } from '@/container';
import { useLogoutHelper } from '@/container/useLogoutHelper';
import { Login } from '@/core/backend/Login';
import { User } from '@/core/backend/User';
import { Logger } from '@/core/logger';
import { forgetPlacesOf } from '@/watch/watchOwners';

const report = (failure: unknown) => Logger.error('Erro ao excluir a conta:', failure);

/** An account counts as gone only when the backend says so. */
async function isGone(email?: string) {
  if (!email) return false;
  const account = await Login.checkUserExists(email).catch(() => undefined);
  return account?.exist === false;
}

export function useAccountDeletion() {
  const { signOut } = useAuthContext().actions;
  const { getLoggedUser } = useUserContext().actions;
  const { clearStateAfterLogoutOrDeletion } = useLogoutHelper();

  async function deleteAccount() {
    const { id, email } = getLoggedUser();
    await User.deleteUserAccount().catch(async (failure) => {
      report(failure);
      // Only the answer may have been lost, to this attempt or to one before it.
      if (!(await isGone(email))) throw failure;
    });
    async function clearPhone() {
      // Who is thrown out meanwhile may have signed in with another one.
      if ((getLoggedUser().id ?? id) === id) await signOut().then(clearStateAfterLogoutOrDeletion);
      if (id) await forgetPlacesOf(id);
    }
    // The account is gone, whatever fails from here on and wherever its user has gone.
    clearPhone().catch(report);
  }

  return useRequest(deleteAccount);
}
