/*
 * Lets the user pick one exercise from a list and reports by a toast whether the choice was saved.
 * The dialog itself is the general choice modal: this component turns the exercises into its
 * choices, passes the frame's props through and supplies the save handler. The exercise's NAME is
 * both the text and the value, so the current activity has to be given by that same name.
 */
import { BrevanoChoiceModal, type ChoiceModalFrameProps } from '../ReadyModals/BrevanoChoiceModal';
import { toastCustomError, toastCustomSuccess } from '../Toast/toastCustom';

export type EditQuickActivityProps = {
  currentQuickActivity: string;
  exercisesList: { NAME: string }[];
  /** Answers whether it was saved. */
  saveNewQuickActivity: (name: string) => Promise<boolean>;
};

/** Chooses the exercise that can be started from anywhere. Closed without saving, it keeps the choice. */
export function BrevanoEditQuickActivityModal({
  currentQuickActivity,
  exercisesList,
  saveNewQuickActivity,
  ...frame
}: EditQuickActivityProps & ChoiceModalFrameProps) {
  async function save(name: string) {
    // A rejected promise counts as not saved, so the user gets the same error toast for a failure
    // as for an answer of false.
    const isSaved = await saveNewQuickActivity(name).catch(() => false);
    if (isSaved) toastCustomSuccess({ title: 'Salvo com sucesso!', visibilityTime: 3000 });
    else toastCustomError({ title: 'Não foi possível salvar', visibilityTime: 3000 });
  }

  return (
    <BrevanoChoiceModal
      {...frame}
      title="Editar exercício rápido"
      paragraph="Escolha apenas 1 exercício para o inicio rápido de atividade. Esse exercício poderá ser alterado quando quiser, pela tela de início."
      choices={exercisesList.map(({ NAME }) => ({ label: NAME, value: NAME }))}
      value={currentQuickActivity}
      keepsMark
      onSave={save}
    />
  );
}
