import { dayjs } from 'ui-kit/base';
import { BrevanoCore } from '@/bridge/BrevanoCore';
import { coreEmitter } from '@/bridge/BrevanoNativeEventEmitter';
import { deletedCategory } from '@/bridge/codes';
import { type DeletionRecord, type PedometerDay, pedometerDay } from '@/bridge/records';
import { figure, optional, readAs, recordOf, text } from '@/bridge/shape';
import { getSessionUser } from '@/core/backend/client';
import { TOKEN_KEYS } from '@/core/constants/account';
import { Storage, WATCH_OWNERS } from '@/core/storage';
import { inWireForm } from '@/core/time';
import { formatMacAddress } from './formatMacAddress';
import { heardRecords } from './heardRecords';
import { isToday } from './isToday';
import { beginsOn, ownPart, type Turn } from './ownPart';

// Neither a watch's records nor the phone's of where it was say whose they are: whoever signs in next would get them.

const turn = { userId: text, since: figure, countBefore: optional(pedometerDay) } as const;

/** An older app noted only whose each watch was last. */
const readTurns = (noted: unknown): Turn[] =>
  typeof noted === 'string' ? [{ userId: noted, since: 0 }] : readAs([turn], noted);

interface Known {
  /** The last user, also one who was thrown out, until another signs in: his watch stays paired. */
  userId: string | null;
  /** Who has had each watch, by its address, the latest last. */
  owners: Record<string, Turn[]>;
}

async function readKnown(): Promise<Known> {
  const [lastUserId, owners] = await Promise.all([
    Storage.getData(TOKEN_KEYS.LAST_USER_ID).catch(() => null),
    Storage.getJsonData(WATCH_OWNERS, recordOf(readTurns)).catch(() => null),
  ]);
  // A full storage may not have taken the last one.
  return { userId: getSessionUser() ?? lastUserId, owners: owners ?? {} };
}

let known: Known | undefined;

/** The address of the watch that is heard. */
let heard = '';

/** For whoever asks for a watch: it speaks as soon as it is there. */
export async function recallOwners() {
  [known] = await Promise.all([readKnown(), heardRecords.recall()]);
  return known;
}

/** What can't be written leaves the last ones. */
const keep = (owners: Known['owners']) => Storage.persistLong(WATCH_OWNERS, owners);

/**
 * The watch is the user's from now on, and he hears nothing that it measured for others. When it was just paired, what
 * he has heard before stays as it is.
 */
export async function noteOwner(deviceId: string, isNew = false) {
  // The watch may connect by itself before it was asked for.
  const { userId, owners } = known ?? (await recallOwners());
  if (userId === null) return;
  if (isNew) heardRecords.leaveWatch(userId);
  const address = formatMacAddress(deviceId);
  const turns = owners[address] ?? [];
  heard = address;

  function beginTurn() {
    const last = turns.at(-1);
    // A turn that lies ahead was noted by a wrong clock.
    if (last?.userId === userId && last.since <= Date.now()) return;
    // The watch tells whole seconds.
    turns.push({ userId: String(userId), since: last ? dayjs().startOf('second').valueOf() : 0 });
    owners[address] = turns;
    keep(owners);
  }
  beginTurn();

  function hear(told: object) {
    // The clock may have been put right since the watch connected.
    beginTurn();
    if ('historypedometer' in told && noteCount(turns, told.historypedometer as PedometerDay[])) keep(owners);
    const own = turns.length > 1 ? (ownPart(told, turns, String(userId)) as object) : told;
    return heardRecords.complete(String(userId), address, own);
  }
  coreEmitter.hearOnly(hear);
}

const NO_STEPS = { pedometer: 0, calorie: 0, distance: 0 };

/** For when the connected watch is unpaired. */
export function noteEmptied() {
  if (!known?.userId) return;
  heardRecords.emptyWatch(known.userId, heard);
  const turn = known.owners[heard]?.at(-1);
  if (!turn?.countBefore) return;
  turn.countBefore = { ...turn.countBefore, ...NO_STEPS };
  keep(known.owners);
}

/** What the user may have from another watch, while this one has it for somebody else. */
const HEARD_FROM_ANY: number[] = [deletedCategory.PEDOMETER, deletedCategory.SLEEP];

/** For records that the account holds. Answers those that may also leave the watch. */
export function letGo(held: DeletionRecord[]) {
  const { userId, owners } = known ?? {};
  if (userId) heardRecords.drop(userId, held);
  // A day on which the watch changed hands is also another user's, who may have yet to get his part.
  const shared = Object.values(owners ?? {})
    .flat()
    .flatMap(({ countBefore }) => (countBefore ? inWireForm(countBefore.date) : []));
  // What lies before his turn isn't his at all.
  const firstDay = dayjs(owners?.[heard]?.at(-1)?.since ?? 0).startOf('day');
  const isOthers = (moment: string) => shared.includes(moment) || dayjs(moment).isBefore(firstDay);
  return held.filter(
    ({ category, registered_at }) => !HEARD_FROM_ANY.includes(category) || !isOthers(registered_at),
  );
}

/** The first count of a turn is what the watch had counted before. Answers whether that has changed. */
function noteCount(turns: Turn[], days: PedometerDay[]) {
  const turn = turns.at(-1);
  const day = turn && days.find((day) => isToday(day) && beginsOn(turn, day));
  if (!day || (turn.countBefore && turn.countBefore.pedometer <= day.pedometer)) return false;
  // A watch that counts less than it did was emptied, and has begun anew.
  turn.countBefore = turn.countBefore ? { ...day, ...NO_STEPS } : day;
  return true;
}

/** Answers what tells whether a watch is the user's. */
export async function readOwnWatches() {
  const { userId, owners } = await readKnown();
  return (macAddress: string) =>
    userId !== null && owners[formatMacAddress(macAddress)]?.at(-1)?.userId === userId;
}

/** For a user who has deleted his account, once his watch is unpaired: what it measured for him is nobody's. */
export async function forgetOwner(userId: string) {
  const { owners } = await readKnown();
  const isHis = (turn?: Turn) => turn?.userId === String(userId);
  const last = Object.keys(owners).filter((address) => isHis(owners[address]?.at(-1)));
  await Promise.allSettled(last.map((address) => BrevanoCore.deleteDeviceLocation(address)));
  for (const turn of Object.values(owners).flat()) if (isHis(turn)) turn.userId = '';
  keep(owners);
  heardRecords.forget(userId);
}
