/*
 * Offers fixed snooze intervals in the shared choice dialog, passing visibility and closing
 * straight through.
 */
import { BrevanoChoiceModal, type ChoiceModalFrameProps } from '../ReadyModals/BrevanoChoiceModal';

/**
 * The value stays a plain number of minutes: 10 is shown as '10 minutos' and saved as 10.
 */
const CHOICES = [5, 10, 15, 20].map((minutes) => ({ label: `${minutes} minutos`, value: minutes }));

type SnoozeDurationModalProps = ChoiceModalFrameProps & {
  snoozeInterval?: number;
  setSnoozeInterval?: (minutes?: number) => void;
};

export const SnoozeDurationModal = ({
  snoozeInterval,
  setSnoozeInterval,
  ...frame
}: SnoozeDurationModalProps) => (
  <BrevanoChoiceModal
    {...frame}
    title="Intervalo"
    choices={CHOICES}
    value={snoozeInterval}
    onSave={setSnoozeInterval}
  />
);
