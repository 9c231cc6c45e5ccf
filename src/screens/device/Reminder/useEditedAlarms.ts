import { useEffect, useRef } from 'react';
import { dayjs } from 'ui-kit/base';
import { useDeleteWithUndo, useSaveOnLeaving } from '@/components';
import { endUndoOffer } from '@/components/saving/offerUndo';
import { useReminderContext } from '@/container';
import type { Alarm } from '@/core/alarm';
import { startAll } from '@/core/async';
import { actionsOf, useLatestState } from '@/core/store';
import { useTrait } from '@/watch/useTrait';

/** An alarm on the screen. One that is deleted keeps its place until the user leaves: it may come back. */
type Row = { key: string; alarm: Omit<Alarm, 'position'>; isNew?: boolean; isDeleted?: boolean };

/** A card remembers the time that it began with, so an alarm that the store changes gets another card. */
const rowOf = (alarm: Row['alarm'], place: number): Row => ({
  key: `${place} ${alarm.hour}:${alarm.minute}`,
  alarm,
});

const isShown = ({ isDeleted }: Row) => !isDeleted;

const alarmsIn = (rows: Row[]): Alarm[] =>
  rows
    .filter(isShown)
    .map(({ alarm }, place) => ({ ...alarm, enable: alarm.enable ? 1 : 0, position: String(place + 1) }));

/** The watch's alarms as the user changes them. They are saved as he leaves, a deletion by itself before that. */
export function useEditedAlarms() {
  const isKeptByWatch = useTrait('keepsAlarms');
  const stored = useReminderContext(({ data }) => data.reminder);
  const storedRows = stored.map(rowOf);
  const { saveReminder, syncWatchData } = useReminderContext(actionsOf);
  const { deleteWithUndo } = useDeleteWithUndo();
  const [edited, setEdited, getEdited] = useLatestState<Row[] | undefined>(undefined);
  const rows = edited ?? storedRows;
  /** What the rows were made from: the watch, or another phone, may have changed the list since. */
  const seen = useRef<Alarm[]>(undefined);
  const isLeaving = useRef(false);
  useEffect(endUndoOffer, []);
  // The wearer may have set one there since the last sync.
  useEffect(() => {
    if (isKeptByWatch) startAll([syncWatchData]);
  }, [isKeptByWatch, syncWatchData]);

  async function saveChanges(alarms: Alarm[]) {
    await saveReminder(alarms, !isKeptByWatch, true, seen.current);
    seen.current = alarms;
  }

  function edit(changed: (rows: Row[]) => Row[]) {
    seen.current ??= stored;
    setEdited((earlier = storedRows) => changed(earlier));
  }

  const change = (key: string, changed: (row: Row) => Partial<Row>) =>
    edit((earlier) => earlier.map((row) => (row.key === key ? { ...row, ...changed(row) } : row)));

  function createAlarm(time: Date) {
    const today = dayjs();
    const alarm = {
      enable: 1,
      hour: time.getHours(),
      minute: time.getMinutes(),
      repeat: '0000000',
      month: today.month() + 1,
      day: today.date(),
      year: today.year(),
      ...(isKeptByWatch ? { type: 42, alarmName: '' } : { type: 0 }),
    };
    edit((earlier) => [...earlier, { ...rowOf(alarm, earlier.length), isNew: true }]);
  }

  function deleteAlarm(key: string) {
    const others = rows.filter((row) => row.key !== key);
    // One that was deleted before may be back: the backend kept it.
    const asItIsNow = (row: Row) => getEdited()?.find((own) => own.key === row.key) ?? row;
    const putBack = () => change(key, () => ({ isDeleted: false }));
    change(key, () => ({ isDeleted: true }));
    deleteWithUndo({
      title: 'Excluido com sucesso!',
      async remove() {
        // The deletion is then saved, or undone, with the rest.
        if (isLeaving.current) return;
        try {
          await saveChanges(alarmsIn(others.map((row) => (isShown(row) ? row : asItIsNow(row)))));
        } catch (reason) {
          putBack();
          throw reason;
        }
      },
      onUndo: putBack,
    });
  }

  const leave = useSaveOnLeaving({
    title: 'Salvando',
    getChanges() {
      const alarms = alarmsIn(rows);
      if (JSON.stringify(alarms) === JSON.stringify(alarmsIn(storedRows))) return undefined;
      isLeaving.current = true;
      return alarms;
    },
    save: saveChanges,
  });

  return {
    rows: rows.filter(isShown),
    createAlarm,
    changeAlarm: (key: string, changes: Partial<Alarm>) =>
      change(key, ({ alarm }) => ({ alarm: { ...alarm, ...changes } })),
    deleteAlarm,
    leave,
  };
}
