import { useRef } from 'react';
import { dayjs, system } from 'ui-kit/base';
import { figure, moment, type Shaped, text } from '@/bridge/shape';
import { inThisSession } from '@/core/backend/client';
import { Logger } from '@/core/logger';
import { Storage } from '@/core/storage';
import { containerStore } from '@/core/store';
import { timeSince } from '@/core/time';
import { countContacts } from '@/platform/countContacts';
import { PermissionResult } from '@/platform/permissions/permissionResult';
import { Permission } from '@/watch/PermissionChecks';
import { usePairingContext } from '@/watch/pairing';
import { Smartwatch } from '@/watch/Smartwatch';

const LAST_COPY = 'useContactsContext-numberOfContactsWithDevice';

/** A changed name or number leaves the count as it was: after this long they are copied anyway. */
const COPY_LASTS_HOURS = 48;

const contactsCopy = {
  /** The model that got them. */
  deviceName: text,
  contactCount: figure,
  /** Such as "Sat Dec 26 2026 09:30:00 GMT-0300". */
  lastSyncDate: moment,
} as const;
type ContactsCopy = Shaped<typeof contactsCopy>;

const now = () => dayjs().locale('en').format('ddd MMM DD YYYY HH:mm:ss [GMT]ZZ');

const isDue = (last: ContactsCopy | null, deviceName: string, contactCount: number) =>
  last?.deviceName !== deviceName ||
  last.contactCount !== contactCount ||
  timeSince(Date.parse(last.lastSyncDate), 'hour') >= COPY_LASTS_HOURS;

/** Has the watch copy an Android phone's contacts, when they may have changed. */
function useContactsData() {
  const { lastPairedDeviceModel } = usePairingContext().data;
  const lastCopy = useRef<ContactsCopy>(null);

  /** Nothing is waited for in here: of two calls that overlap, only one copies. */
  function copyIfDue(deviceName: string, contactCount: number) {
    const due = isDue(lastCopy.current, deviceName, contactCount);
    Logger.log('Should sync Contacts', due, ' - Last Sync Date:', lastCopy.current?.lastSyncDate);
    if (!due) return;
    Smartwatch.syncContactsOnWatch();
    lastCopy.current = { deviceName, contactCount, lastSyncDate: now() };
    Storage.persist(LAST_COPY, lastCopy.current);
    Logger.log('Syncing contacts to device:', lastCopy.current);
  }

  /** Never fails: the next sync tries again. */
  async function sendAllContacts2Device() {
    if (system.isIos || !lastPairedDeviceModel) return;
    try {
      if ((await Permission.checkReadContactsPermissions()) === PermissionResult.GRANTED)
        copyIfDue(lastPairedDeviceModel, await inThisSession(countContacts()));
      else Logger.error('Permission to read contacts was not granted.');
    } catch (error) {
      Logger.error('Error syncing contacts:', error);
    }
  }

  function hold(copy: ContactsCopy | null) {
    lastCopy.current = copy;
  }

  return {
    data: {},
    actions: {
      sendAllContacts2Device,
      loadCachedData() {
        Storage.getJsonData(LAST_COPY, contactsCopy).then(hold, () => {});
      },
      resetStore: () => hold(null),
    },
  };
}

export const [ContactsStoreProvider, useContactsContext] = containerStore(useContactsData);

export { useContactsData as __useContactsData };
