import { newQueue } from '@/core/async';
import { markSession } from '@/core/backend/client';
import { User } from '@/core/backend/User';
import type { LoggedUser } from '@/core/loggedUser';
import { type AccountRecord, forgetOwed, getOwed, owe, payOwed, writeChanges } from './owedChanges';

const PROFILE: AccountRecord<LoggedUser, LoggedUser> = {
  owedKey: 'profileOwedToAccount',
  // Who saves hears of the save, not of the question before it.
  read: () => User.getUserInfos().catch(() => Promise.reject()),
  write: (user, changes) => User.updateUserProfile({ ...user, ...changes }),
};

const queue = newQueue();

/** A write sends the whole profile: none may begin while another is on its way, nor as the next user's. */
function inTurn<Result>(operation: () => Promise<Result>) {
  const hasLeft = markSession();
  return queue(() => (hasLeft() ? Promise.reject() : operation()));
}

/** The user's profile, as his account holds it. Each write answers it. */
export const accountProfile = {
  /** With what the account has yet to get. */
  read: () =>
    inTurn(async () => ({
      ...(await PROFILE.read()),
      ...(await getOwed<LoggedUser>(PROFILE.owedKey)),
    })),
  change: (changes: Partial<LoggedUser>) => inTurn(() => writeChanges(PROFILE, changes)),
  /** Moves the account to its new address. */
  verifyEmail: (code: string) => inTurn(() => User.changeUserEmailVerify(code)),
  setPicture: (address: string) => inTurn(() => User.updateUserProfilePicture(address)),
  /** For what is to reach the account in any case: `payOwed` tries until it has. */
  owe: (changes: Partial<LoggedUser>) => inTurn(() => owe(PROFILE.owedKey, changes)),
  payOwed: () => inTurn(() => payOwed(PROFILE)),
  forgetOwed: () => forgetOwed(PROFILE.owedKey),
};
