import { useRef, useState } from 'react';
import {
  type Alarm,
  alarmIdentity,
  alarmShape,
  mapAppReminderToCoreReminder,
  mapCoreReminderToAppReminder,
  withPositions,
} from '@/core/alarm';
import { newQueue } from '@/core/async';
import { Storage } from '@/core/storage';
import { useLatestState } from '@/core/store';
import { markPairing } from '@/watch/markPairing';
import { Smartwatch } from '@/watch/Smartwatch';
import { isSame, listCarriedOver } from '../carriedOver';
import { ReminderService } from './ReminderService';

/** The alarms as the phone shows them. */
const LOCAL_COPY = 'useReminderContext-reminder';
/** Those that the user has changed, while the watch has yet to get that. */
const CHANGED_FROM = 'useReminderContext-changedFrom';
/** Where an older app noted that the watch had yet to get them. */
const OWED = 'useWatchSetting-owed-reminders';

const stored = (key: string): Promise<Alarm[] | null> =>
  Storage.getJsonData(key, [alarmShape]).catch(() => null);

export const sendAlarms = (alarms: Alarm[]) =>
  Smartwatch.setReminder(alarms.map(mapAppReminderToCoreReminder));

const isSameList = (one: Alarm[], other: Alarm[]) => isSame(one.map(alarmIdentity), other.map(alarmIdentity));

/**
 * The alarms of a watch that keeps them itself: its wearer can also set them there. So a change is made to what the
 * watch holds by then, never to what the phone remembers; one that the watch has missed is made when it is back.
 */
export function useAlarmsOnWatch() {
  /** Null until they are known. */
  const [alarms, setAlarms, getAlarms] = useLatestState<Alarm[] | null>(null);
  const changedFrom = useRef<Alarm[] | null>(null);
  const [inTurn] = useState(newQueue);

  function show(next: Alarm[]) {
    setAlarms(next);
    Storage.persist(LOCAL_COPY, next);
  }

  function noteChangedFrom(seen: Alarm[] | null) {
    changedFrom.current = seen;
    if (seen) Storage.persist(CHANGED_FROM, seen);
    else Storage.forget(CHANGED_FROM);
  }

  async function takeFromWatch() {
    const wasUnpaired = markPairing();
    const onWatch = (await ReminderService.getReminderDataFromWatch()).map(mapCoreReminderToAppReminder);
    if (wasUnpaired()) throw undefined;
    const wanted = getAlarms();
    const next =
      wanted && changedFrom.current
        ? withPositions(listCarriedOver(changedFrom.current, wanted, onWatch, { identityOf: alarmIdentity }))
        : onWatch;
    if (!isSameList(next, onWatch)) await sendAlarms(next);
    if (wasUnpaired()) throw undefined;
    // What the user has changed meanwhile was changed from these.
    if (getAlarms() !== wanted) return noteChangedFrom(wanted);
    noteChangedFrom(null);
    show(next);
  }

  /** Takes the watch's alarms, with what the user has changed since. */
  const meetWatch = () => inTurn(takeFromWatch);

  return {
    alarms,
    meetWatch,
    /** `seen` are those that the user has changed. */
    change(next: Alarm[], seen: Alarm[]) {
      if (!changedFrom.current) noteChangedFrom(seen);
      show(next);
      return meetWatch();
    },
    async load() {
      const [known, changed, owed] = await Promise.all([
        stored(LOCAL_COPY),
        stored(CHANGED_FROM),
        Storage.getData(OWED).catch(() => null),
      ]);
      if (!known || getAlarms()) return;
      changedFrom.current = changed;
      setAlarms(known);
      if (owed === null) return;
      // From what they were changed nobody knows: the watch's stay, and get these beside them.
      noteChangedFrom([]);
      Storage.forget(OWED);
    },
    reset() {
      noteChangedFrom(null);
      setAlarms(null);
      Storage.forget(LOCAL_COPY);
    },
  };
}
