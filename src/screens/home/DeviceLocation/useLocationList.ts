/*
 * Keeps the list that the screen shows apart from the stored records: a deletion changes the list
 * at once, while the record goes only through `remove`, handed to the undo helper.
 */
import { useState } from 'react';
import type { DeviceLocationEntry } from '@/bridge/records';
import { useDeleteWithUndo } from '@/components';
import { GENERAL_MESSAGES } from '@/components/messages';
import { deleteLocationOf } from '../shared/deviceLocations';

/** The screen's own copy of the locations, and the one whose details it shows. */
export function useLocationList(initial: DeviceLocationEntry[]) {
  const [locations, setLocations] = useState(initial);
  // A single location skips the list and opens its details.
  const [selected, select] = useState(initial.length === 1 ? initial[0] : undefined);
  const { deleteWithUndo } = useDeleteWithUndo();

  function deleteLocation(entry: DeviceLocationEntry) {
    // Without this the panel would go on showing the deleted watch.
    select(undefined);
    setLocations((all) => all.filter(({ macAddress }) => macAddress !== entry.macAddress));
    deleteWithUndo({
      title: GENERAL_MESSAGES.deletedSuccessfully,
      remove: () => deleteLocationOf(entry.macAddress),
      onUndo: () => setLocations((all) => [...all, entry]),
    });
  }

  return { locations, selected, select, deleteLocation };
}
