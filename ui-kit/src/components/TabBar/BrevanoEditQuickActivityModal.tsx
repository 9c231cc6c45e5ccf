import { useRef, useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { pixelToDP } from '../../base';
import { BrevanoBaseModal } from '../BaseModal/BrevanoBaseModal';
import { BrevanoBaseModalParagraph } from '../BaseModal/BrevanoBaseModalParagraph';
import { BrevanoCardWithRadioBtn } from '../ListCards/BrevanoCardWithRadioBtn';
import { toastCustomError, toastCustomSuccess } from '../Toast/toastCustom';

const TITLE = 'Editar exercício rápido';
const PARAGRAPH =
  'Escolha apenas 1 exercício para o inicio rápido de atividade. Esse exercício poderá ser alterado quando quiser, pela tela de início.';

/** Milliseconds in which a second press doesn't save again. */
const SAVE_PAUSE = 1000;

export type EditQuickActivityProps = {
  currentQuickActivity: string;
  exercisesList: { NAME: string }[];
  /** Answers whether it was saved. */
  saveNewQuickActivity: (name: string) => Promise<boolean>;
};

type BrevanoEditQuickActivityModalProps = EditQuickActivityProps & {
  isVisible: boolean;
  closeCallback: () => void;
};

/** Chooses the exercise that can be started from anywhere. Closed without saving, it keeps the choice. */
export function BrevanoEditQuickActivityModal({
  isVisible,
  currentQuickActivity,
  exercisesList,
  closeCallback,
  saveNewQuickActivity,
}: BrevanoEditQuickActivityModalProps) {
  const [pressedName, setPressedName] = useState<string>();
  const chosenName = pressedName ?? currentQuickActivity;
  const lastSave = useRef(Number.NEGATIVE_INFINITY);

  async function save() {
    if (Date.now() - lastSave.current < SAVE_PAUSE) return;
    lastSave.current = Date.now();
    closeCallback();
    const isSaved = await saveNewQuickActivity(chosenName).catch(() => false);
    if (isSaved) toastCustomSuccess({ title: 'Salvo com sucesso!', visibilityTime: 3000 });
    else toastCustomError({ title: 'Não foi possível salvar', visibilityTime: 3000 });
  }

  return (
    <BrevanoBaseModal
      isVisible={isVisible}
      closeCallback={closeCallback}
      title={TITLE}
      footerType="horizontal"
      primaryButtonLabel="Salvar"
      onPressPrimaryButton={save}
    >
      <BrevanoBaseModalParagraph>{PARAGRAPH}</BrevanoBaseModalParagraph>
      <FlatList
        role="radiogroup"
        aria-label={TITLE}
        data={exercisesList}
        extraData={chosenName}
        keyExtractor={({ NAME }) => NAME}
        renderItem={({ item: { NAME }, index }) => (
          <BrevanoCardWithRadioBtn
            label={NAME}
            selected={NAME === chosenName}
            onPress={() => setPressedName(NAME)}
            style={index > 0 && styles.next}
          />
        )}
        showsVerticalScrollIndicator={false}
      />
    </BrevanoBaseModal>
  );
}

const styles = StyleSheet.create({ next: { marginTop: pixelToDP(16) } });
