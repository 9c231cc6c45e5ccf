import { useRef, useState } from 'react';
import { SortingScreen, useCloseScreen, useLeadOn, useSaveOnLeaving } from '@/components';
import { useHomeContext } from '@/container';
import type { CardOrderEntry } from '@/core/constants/homeCards';
import type { CardGroup } from './cardGroups';
import { useCardOrder } from './useCardOrder';

const isSameOrder = (one: CardOrderEntry[], other: CardOrderEntry[]) =>
  one.every(({ id, isEnabled }, place) => id === other[place]?.id && isEnabled === other[place].isEnabled);

/** The group's order, and a copy of it once the user edits that, which is saved as he leaves. */
function useEditedOrder(group: CardGroup) {
  const setOrder = useHomeContext(({ actions }) => actions[group.setOrder]);
  const newest = useCardOrder(group);
  const [edited, setEdited] = useState<{ entries: CardOrderEntry[]; from: typeof newest }>();
  const { offered: opening, setAside } = edited?.from ?? newest;
  const entries = edited?.entries ?? opening;
  const hasFailed = useRef(false);
  const [isSaved, setIsSaved] = useState(false);
  useLeadOn(isSaved, 0, useCloseScreen());

  function edit(next: CardOrderEntry[]) {
    setEdited({ entries: next, from: edited?.from ?? newest });
    // The home screen shows even an order that the backend didn't take.
    if (hasFailed.current && isSameOrder(next, opening)) setOrder([...opening, ...setAside], false);
  }

  const leave = useSaveOnLeaving({
    staysOpen: true,
    successTime: 5000,
    getChanges: () => (isSameOrder(entries, opening) ? undefined : entries),
    async save(changed) {
      hasFailed.current = false;
      await setOrder([...changed, ...setAside], true, [...opening, ...setAside]).catch((reason) => {
        hasFailed.current = true;
        throw reason;
      });
      setIsSaved(true);
    },
    onUndo: () => edit(opening),
  });
  return { entries, edit, leave };
}

/** Lets the user sort and hide the cards of a group. */
export function CardEditor({ group, explanation }: { group: CardGroup; explanation: string }) {
  const { entries, edit, leave } = useEditedOrder(group);
  return (
    <SortingScreen
      title="Reordenar atalhos"
      onLeave={leave}
      explanation={explanation}
      rows={entries}
      labelOf={({ id }) => group.names[id] ?? ''}
      onChange={edit}
    />
  );
}
