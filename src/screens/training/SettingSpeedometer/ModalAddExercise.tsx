/*
 * Lists defaultData in a ChoiceModal and hands back the type, not the label. Values already chosen
 * stay in the list, marked as taken. Nothing is preselected, and a save without a pick is dropped
 * before handleSave.
 */
import { ChoiceModal } from '@/components';
import { defaultData } from './defaultData';

type ModalAddExerciseProps = {
  visible: boolean;
  closeCallback: () => void;
  selectedExercises: string[];
  handleSave: (type: string) => void;
};

/** Offers the values that the speedometer doesn't show yet. */
export const ModalAddExercise = ({
  visible,
  closeCallback,
  selectedExercises,
  handleSave,
}: ModalAddExerciseProps) => (
  <ChoiceModal<string | undefined>
    isVisible={visible}
    closeCallback={closeCallback}
    title="Selecione o dado"
    choices={defaultData.map(({ name, type }) => ({
      label: name,
      value: type,
      isTaken: selectedExercises.includes(type),
    }))}
    value={undefined}
    onSave={(type) => type && handleSave(type)}
  />
);
