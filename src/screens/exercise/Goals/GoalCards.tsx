/*
 * Shows a card for each offered goal and one number modal that they share. The chosen goal belongs
 * to the parent; here it is only remembered which type's modal is open. A press opens the modal,
 * and its answer goes up through `onChange`, replacing whatever goal there was.
 */
import { useState } from 'react';
import { CardWithButton } from '@/components';
import { NumberModal } from '@/components/profile/NumberModal';
import type { GOAL_TYPES } from '@/exercise/vocabulary';
import { type ChosenGoal, GOALS } from './goals';

type GoalCardsProps = {
  offered: readonly GOAL_TYPES[];
  chosen?: ChosenGoal;
  onChange: (goal: ChosenGoal | undefined) => void;
};

/** One goal at most: a new one takes the place of the other. */
export function GoalCards({ offered, chosen, onChange }: GoalCardsProps) {
  const [open, setOpen] = useState<GOAL_TYPES>();
  return (
    <>
      {offered.map((type) => {
        const { title, icon, format } = GOALS[type];
        // A value exists for the card of the chosen type alone. The others are darkened as soon as
        // there is a choice.
        const value = chosen?.type === type ? chosen.value : undefined;
        const isChosen = value !== undefined;
        return (
          <CardWithButton
            key={type}
            label={title}
            iconSource={icon}
            value={isChosen && format(value)}
            darkenCard={chosen && !isChosen}
            buttonBackgroundColor={isChosen && 'primaryColor'}
            buttonColor={isChosen && 'fontIconBackgroundColor'}
            onPress={() => setOpen(type)}
          />
        );
      })}
      <NumberModal
        question={
          open && {
            title: GOALS[open].title,
            picker: GOALS[open].picker,
            value: undefined,
            // Saving 0 removes the goal, even one of another type.
            onSave: (value) => onChange(value > 0 ? { type: open, value } : undefined),
          }
        }
        closeCallback={() => setOpen(undefined)}
      />
    </>
  );
}
