import { getSessionUser } from '@/core/backend/client';
import { Login } from '@/core/backend/Login';
import { User } from '@/core/backend/User';
import { Logger } from '@/core/logger';
import { CUT_EXERCISES, Storage } from '@/core/storage';
import { forgetOwner } from '@/watch/watchOwners';
import { useAuthContext, useUserContext } from '.';
import { useLogoutHelper } from './useLogoutHelper';

const report = (failure: unknown) => Logger.error('Erro ao excluir a conta:', failure);

/** For who was thrown out while he waited: he can't ask for his account any more. */
async function isUnknown(email = '') {
  if (getSessionUser() || !email) return false;
  const { exist } = await Login.checkUserExists(email);
  return !exist;
}

export function useAccountEnd() {
  const { signOut } = useAuthContext().actions;
  const { getLoggedUser } = useUserContext().actions;
  const { clearStateAfterLogoutOrDeletion } = useLogoutHelper();

  async function clearPhoneOf(id?: string) {
    // Who is thrown out meanwhile may have signed in with another account.
    if ((getLoggedUser().id ?? id) === id) await signOut().then(clearStateAfterLogoutOrDeletion);
    if (!id) return;
    Storage.persistLong(CUT_EXERCISES + id, []);
    await forgetOwner(id);
  }

  async function deleteAccount() {
    const { id, email } = getLoggedUser();
    await User.deleteUserAccount().catch(async (failure) => {
      report(failure);
      // Only the answer may have been lost, to this attempt or to one before it.
      const wasRefused = failure?.status < 500;
      if (!(await User.isAccountGone()) && (wasRefused || !(await isUnknown(email)))) throw failure;
    });
    // The account is gone, whatever fails from here on and wherever its user has gone.
    clearPhoneOf(id).catch(report);
  }

  return { deleteAccount };
}
