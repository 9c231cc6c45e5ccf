import { BrevanoCore } from '@/bridge/BrevanoCore';
import { recordOf, text } from '@/bridge/shape';
import { TOKEN_KEYS } from '@/core/constants/account';
import { Storage, WATCH_OWNERS } from '@/core/storage';
import { formatMacAddress } from './formatMacAddress';

// The phone records where its watches were, but not for whom: whoever signs in next would see that.

/** The user who connected each watch last, by its address. */
const readOwners = async () => (await Storage.getJsonData(WATCH_OWNERS, recordOf(text))) ?? {};

/** The last user, also one who was thrown out, until another signs in: his watch stays paired. */
const readUserId = () => Storage.getData(TOKEN_KEYS.LAST_USER_ID);

export async function noteOwner(deviceId: string) {
  const [userId, owners] = await Promise.all([readUserId(), readOwners()]);
  if (userId !== null) Storage.persist(WATCH_OWNERS, { ...owners, [formatMacAddress(deviceId)]: userId });
}

/** Answers what tells whether a watch is the user's. */
export async function readOwnWatches() {
  const [userId, owners] = await Promise.all([readUserId(), readOwners()]);
  return (macAddress: string) => userId !== null && owners[formatMacAddress(macAddress)] === userId;
}

/** For a user who has deleted his account, once his watch is unpaired. */
export async function forgetPlacesOf(userId: string) {
  const owners = Object.entries(await readOwners());
  const isHis = ([, owner]: [string, string]) => owner === String(userId);
  await Promise.allSettled(
    owners.filter(isHis).map(([address]) => BrevanoCore.deleteDeviceLocation(address)),
  );
  Storage.persist(WATCH_OWNERS, Object.fromEntries(owners.filter((entry) => !isHis(entry))));
}
