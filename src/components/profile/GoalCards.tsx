/*
 * Turns a table of goals into cards and a single number dialog. cardsWith builds the table, and
 * the paired model decides which entries remain. A pressed entry is kept in `open` and supplies
 * the dialog's title, picker and unit. Values are divided by the unit on their way to the screen
 * and multiplied by it when saved, so texts and pickers deal with shown numbers, never stored
 * ones.
 */
import { useState } from 'react';
import { BrevanoCardWithButton, BrevanoMainRow } from 'ui-kit';
import { general } from '@/assetsV2/general';
import { usePairingContext } from '@/container';
import { hasTrait } from '@/core/capabilities';
import type { DeviceModel } from '@/core/constants/deviceModels';
import { formatMinutesToHoursMinutes } from '@/core/time';
import type { Goals } from '@/stores/useUserGoals';
import { NumberModal, type Picker } from './NumberModal';
import type { Range } from './nearestOffered';

type Model = DeviceModel | null;

interface GoalCard {
  goal: keyof Goals;
  label: string;
  icon: 'calorie' | 'steps' | 'yellowMarker' | 'sleepZzz' | 'activities' | 'movement';
  imageSize?: 'small';
  /**
   * When it is left out, the goal is shown for every model.
   */
  isFor?: (model: Model) => boolean;
  /** How many of the stored unit make the shown one. */
  unit?: number;
  textOf: (shown: number) => string;
  picker: Picker;
}

const hasTimeGoals = (model: Model) => hasTrait(model, 'hasTimeGoals');

/**
 * Gives "1hr" for 1 and "8hrs" for 8.
 */
const hoursText = (hours: number) => `${hours}${hours > 1 ? 'hrs' : 'hr'}`;

/**
 * A function, because the range of the steps comes from the props. The cards appear in the order
 * of this list.
 */
const cardsWith = (stepsRange: Range): GoalCard[] => [
  {
    goal: 'calories_goal',
    label: 'Calorias',
    icon: 'calorie',
    textOf: String,
    picker: { kind: 'wheel', label: 'Kcal', start: 5, end: 9999, step: 5 },
  },
  {
    goal: 'steps_goal',
    label: 'Passos',
    icon: 'steps',
    textOf: String,
    picker: {
      kind: 'ruler',
      label: 'Passos',
      helpText: 'Arraste para a direita ou esquerda para configurar os passos',
      ...stepsRange,
    },
  },
  {
    goal: 'distance_goal',
    label: 'Distância',
    icon: 'yellowMarker',
    imageSize: 'small',
    // This trait marks the watches without the goal, hence the negation; hasTimeGoals marks those
    // that have theirs.
    isFor: (model) => !hasTrait(model, 'lacksDistanceGoal'),
    unit: 1000,
    textOf: (kilometres) => `${kilometres}km`,
    picker: { kind: 'wheel', label: 'Km', start: 1, end: 9999, step: 1 },
  },
  {
    goal: 'sleep_goal',
    label: 'Sono',
    icon: 'sleepZzz',
    // 480 minutes leave no remainder and become "8hrs", while 450 leave 30 and go through
    // formatMinutesToHoursMinutes. The picker ends at 1439 minutes, which is 23:59.
    textOf: (minutes) => (minutes % 60 ? formatMinutesToHoursMinutes(minutes) : hoursText(minutes / 60)),
    picker: { kind: 'duration', start: 0, end: 24 * 60 - 1, step: 1 },
  },
  {
    goal: 'exercise_time_goal',
    label: 'Tempo de exercício',
    icon: 'activities',
    isFor: hasTimeGoals,
    textOf: (minutes) => `${minutes}min`,
    picker: { kind: 'wheel', label: 'Minutos', start: 5, end: 60, step: 5 },
  },
  {
    goal: 'movement_time_goal',
    label: 'Tempo em movimento',
    icon: 'movement',
    isFor: hasTimeGoals,
    textOf: hoursText,
    picker: { kind: 'wheel', label: 'Horas', start: 6, end: 14, step: 1 },
  },
];

export interface GoalCardsProps {
  goals: Goals;
  stepsRange: Range;
  /** Told the one goal that was saved in its dialog. */
  onChange: (change: Partial<Goals>) => void;
}

/** The daily goals that the paired watch has, each with its dialog. */
export function GoalCards({ goals, stepsRange, onChange }: GoalCardsProps) {
  const model = usePairingContext(({ data }) => data.lastPairedDeviceModel);
  // Holds the pressed entry itself, but no value: that is taken from the current goals at each
  // render.
  const [open, setOpen] = useState<GoalCard>();
  const cards = cardsWith(stepsRange).filter(({ isFor }) => isFor?.(model) ?? true);
  // A stored distance of 5400 with unit 1000 gives 5.4 and is shown as 5. Goals without a unit are
  // just rounded.
  const shownOf = ({ goal, unit = 1 }: GoalCard) => Math.round(goals[goal] / unit);

  return (
    <>
      {cards.map((card) => (
        <BrevanoMainRow key={card.goal}>
          <BrevanoCardWithButton
            label={card.label}
            iconSource={general[card.icon]}
            imageSize={card.imageSize ?? 'normal'}
            value={card.textOf(shownOf(card))}
            onPress={() => setOpen(card)}
          />
        </BrevanoMainRow>
      ))}
      <NumberModal
        question={
          open && {
            title: open.label,
            picker: open.picker,
            value: shownOf(open),
            // Undoes the division in shownOf: a chosen 5 is saved as 5000 for the distance, and
            // unchanged for a goal without a unit.
            onSave: (shown) => onChange({ [open.goal]: shown * (open.unit ?? 1) }),
          }
        }
        closeCallback={() => setOpen(undefined)}
      />
    </>
  );
}
