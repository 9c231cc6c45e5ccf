import { getNativeEventData } from '@/bridge/getNativeEventData';
import type { NativeEvents } from '@/bridge/nativeEvents';
import { inThisSession } from '@/core/backend/client';
import { Sync } from '@/core/constants/sync';

type Payload<Name extends keyof NativeEvents> = NonNullable<NativeEvents[Name]>;

/** The records with which the watch answers a request, in the list of that name. */
export async function readFromWatch<Name extends keyof NativeEvents, List extends keyof Payload<Name>>(
  request: () => void,
  event: Name,
  list: List,
) {
  const answer = getNativeEventData(event, Sync.TIMEOUT_MILLISECONDS);
  request();
  // Or they would be uploaded as those of whoever signed in next.
  const payload = (await inThisSession(answer)) as Partial<Payload<Name>> | null;
  const records = payload?.[list];
  if (!records) throw new Error(`${event} without ${String(list)}`);
  return records;
}
