/*
 * Offers how often an alarm snoozes, worded as on the card itself because both use the same
 * formatter.
 */
import { BrevanoChoiceModal, type ChoiceModalFrameProps } from '../ReadyModals/BrevanoChoiceModal';
import { formatSnoozeRepeat } from './formatSnoozeRepeat';

/**
 * Undefined comes first and reads 'Nunca'; saving it is how snoozing is switched off.
 */
const CHOICES = [undefined, 1, 2, 3].map((count) => ({ label: formatSnoozeRepeat(count), value: count }));

type SnoozeRepeatModalProps = ChoiceModalFrameProps & {
  snoozeRepeat?: number;
  /** Gets no count for an alarm that doesn't snooze. */
  setSnoozeRepeat?: (count?: number) => void;
};

export const SnoozeRepeatModal = ({ snoozeRepeat, setSnoozeRepeat, ...frame }: SnoozeRepeatModalProps) => (
  <BrevanoChoiceModal
    {...frame}
    title="Repetição"
    choices={CHOICES}
    value={snoozeRepeat}
    onSave={setSnoozeRepeat}
  />
);
