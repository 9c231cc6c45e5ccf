import type { deletedCategory } from '@/bridge/codes';
import type { DeletionRecord } from '@/bridge/records';
import { figure, moment, readAs, required, type Shaped } from '@/bridge/shape';
import { RESPONSE_STATUS } from '../constants/api';
import { inWireForm } from '../time';

type Category = (typeof deletedCategory)[keyof typeof deletedCategory];

/** What became of a record that was sent; the id is its date and time. */
export const uploadAnswerItem = { id: required(moment), status: figure } as const;
type UploadAnswerItem = Shaped<typeof uploadAnswerItem>;

/** The records that the backend already held: only those may leave the watch. */
export const parseApiMonitorResponseToCore = (
  items: UploadAnswerItem[],
  category: Category,
): DeletionRecord[] =>
  items
    .filter(({ status }) => status === RESPONSE_STATUS.CONFLICT)
    .map(({ id }) => ({ category, registered_at: inWireForm(id) }));

export const parseApiActivityMonitorResponseToCore = (
  items: UploadAnswerItem[],
  location: string | undefined,
  category: Category,
) => ({
  deleteOnCore: parseApiMonitorResponseToCore(items, category),
  activityId: location?.split('/').at(-1),
});

/** Reads the answer of an upload of that kind of record. */
export const deletionList =
  (category: Category) =>
  ({ data }: { data: unknown }) =>
    parseApiMonitorResponseToCore(readAs([uploadAnswerItem], data), category);

let failedUploads = 0;

/** For records that didn't arrive: their kind may go on without them, but the sync has to know. */
export function noteFailedUpload() {
  failedUploads += 1;
}

/** For a sync: answers what tells whether an upload of records has failed since. */
export function markUploads() {
  const before = failedUploads;
  return () => before !== failedUploads;
}
