import { text } from '@/bridge/shape';
import { Login } from '@/core/backend/Login';
import { User } from '@/core/backend/User';
import { Logger } from '@/core/logger';
import { Storage } from '@/core/storage';
import { forgetPlacesOf } from '@/watch/watchOwners';
import { useAuthContext, useUserContext } from '.';
import { useLogoutHelper } from './useLogoutHelper';

/** The address of the account that was to be deleted: without an answer, nobody knows whether it was. */
const TO_BE_DELETED = 'accountToBeDeleted';

const report = (failure: unknown) => Logger.error('Erro ao excluir a conta:', failure);

/** An account counts as gone only when the backend says so. */
async function isGone(email?: string) {
  if (!email) return false;
  const account = await Login.checkUserExists(email).catch(() => undefined);
  return account?.exist === false;
}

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
    const { id, email } = getLoggedUser();
    if (email) Storage.persist(TO_BE_DELETED, email);
    await User.deleteUserAccount().catch(async (failure) => {
      report(failure);
      // Only the answer may have been lost, to this attempt or to one before it.
      if (!(await isGone(email))) throw failure;
    });
    // The account is gone, whatever fails from here on and wherever its user has gone.
    clearPhoneOf(id).catch(report);
  }

  /** For who gets no new token. His records wait for him, unless that is because his account is gone. */
  async function throwOut() {
    const { id, email } = getLoggedUser();
    await logout();
    const toBeDeleted = await Storage.getJsonData(TO_BE_DELETED, text).catch(() => null);
    if (toBeDeleted === email && (await isGone(email))) await clearPhoneOf(id);
  }

  return { deleteAccount, throwOut: () => throwOut().catch(report) };
}
