import { Login } from '@/core/backend/Login';
import { User } from '@/core/backend/User';
import { Logger } from '@/core/logger';
import { forgetPlacesOf } from '@/watch/watchOwners';
import { useAuthContext, useUserContext } from '.';
import { useLogoutHelper } from './useLogoutHelper';

const report = (failure: unknown) => Logger.error('Erro ao excluir a conta:', failure);

const isUnknown = (email: string) => Login.checkUserExists(email).then(({ exist }) => !exist);

/** The ways out that the user doesn't choose, or can't take back. */
export function useAccountEnd() {
  const { signOut } = useAuthContext().actions;
  const { getLoggedUser, logout } = useUserContext().actions;
  const { clearStateAfterLogoutOrDeletion } = useLogoutHelper();

  async function clearPhoneOf(id?: string) {
    // Who is thrown out meanwhile may have signed in with another account.
    if ((getLoggedUser().id ?? id) === id) await signOut().then(clearStateAfterLogoutOrDeletion);
    if (id) await forgetPlacesOf(id);
  }

  async function deleteAccount() {
    const { id } = getLoggedUser();
    await User.deleteUserAccount().catch(async (failure) => {
      report(failure);
      // Only the answer may have been lost, to this attempt or to one before it.
      if (!(await User.isAccountGone())) throw failure;
    });
    // The account is gone, whatever fails from here on and wherever its user has gone.
    clearPhoneOf(id).catch(report);
  }

  /** For who gets no new token. His records wait for him, unless his account is gone. */
  async function throwOut(seemsGone: boolean) {
    const { id, email } = getLoggedUser();
    await logout();
    // What the backend doesn't know may also be the token.
    if (seemsGone && id && email && (await isUnknown(email))) await clearPhoneOf(id);
  }

  return { deleteAccount, throwOut: (seemsGone: boolean) => void throwOut(seemsGone).catch(report) };
}
