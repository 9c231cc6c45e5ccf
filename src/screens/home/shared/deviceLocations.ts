import { dayjs } from 'ui-kit/base';
import { BrevanoCore } from '@/bridge/BrevanoCore';
import { appEventEmitter } from '@/components/dialogs/appEvents';
import { formatMacAddress } from '@/watch/formatMacAddress';
import { readOwnWatches } from '@/watch/watchOwners';

const DELETED = 'device-location-deleted';

/** Where the user's watches were last seen, the newest first. */
export async function readLocations() {
  const [entries, isOwn] = await Promise.all([BrevanoCore.getLastDeviceLocation(), readOwnWatches()]);
  return entries
    .filter(({ isCurrentDevice, macAddress }) => isCurrentDevice || isOwn(macAddress))
    .map((entry) => ({ ...entry, macAddress: formatMacAddress(entry.macAddress) }))
    .sort((one, other) => dayjs(other.lastPairDate).diff(one.lastPairDate));
}

export async function deleteLocationOf(macAddress: string) {
  // A link's address can be any text.
  const answer = await BrevanoCore.deleteDeviceLocation(formatMacAddress(macAddress));
  appEventEmitter.emit(DELETED);
  return answer;
}

/** A deletion waits for its "Desfazer", so its user may be back on the home screen by then. */
export const onLocationDeleted = (listener: () => void) => appEventEmitter.addListener(DELETED, listener);
