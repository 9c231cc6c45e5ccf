/*
 * Lets the user type a name for an exercise or pick one from a searchable list. Both ways write to
 * the same `name` state, and the list marks the entry that equals it. Nothing is saved while
 * editing: leaving hands the difference from the initial name to a shared hook, which calls `save`
 * or, on undo, puts the old name back. `saving` then runs from unset over 'running' to 'over',
 * which shows the loader and finally closes the screen.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { FlatList, Image, StyleSheet, View } from 'react-native';
import { hideKeyboard, pixelToDP } from 'ui-kit/base';
import { general } from '@/assetsV2/general';
import {
  CardWithRadioBtn,
  Loader,
  MainBackgroundContainer,
  MainHeader,
  MainTextInput,
  SearchInput,
  useBlockBackButtonOnFocus,
  useCloseScreen,
  useLeadOn,
  useSaveOnLeaving,
} from '@/components';
import { useExerciseContext } from '@/container';
import { actionsOf } from '@/core/store';
import type { ExerciseStackParams } from '@/navigation/params';
import { Section } from '../shared/Section';
import { LoadingNames } from './LoadingNames';

/** The name of an exercise that has none of its own. */
const NO_NAME = 'Outros';

/**
 * Tests the complete text: up to 20 letters and blanks, with accents in either case. Zero
 * characters must pass, or the field could not be emptied.
 */
const TYPEABLE = /^[ a-záéíóúâêîôûãõç]{0,20}$/i;

const inLowerCase = (text: string) => text.toLocaleLowerCase();
/**
 * Ignores case but not accents: "PETECA" equals "Peteca", while "Volei" differs from "Vôlei".
 */
const isSame = (one: string, other: string) => inLowerCase(one) === inLowerCase(other);

/** The user's own name for an exercise, typed or picked. */
export function CustomActivity() {
  const { activity } = useRoute<RouteProp<ExerciseStackParams, 'CustomActivity'>>().params;
  // Undefined until the names have arrived; placeholders are shown that long.
  const names = useExerciseContext(({ data }) => data.customExercicesList);
  const { getExercicesCustomNames, updateCustomName } = useExerciseContext(actionsOf);
  // The stored "Outros" stands for no name and becomes an empty field. The result is also what
  // changes are measured against, so opening and leaving such an exercise saves nothing.
  const initialName = isSame(activity.customName ?? '', NO_NAME) ? '' : (activity.customName ?? '');
  const [name, setName] = useState(initialName);
  const [search, setSearch] = useState('');
  const [saving, setSaving] = useState<'running' | 'over'>();
  // The screen closes on the end of the save, not on the press, so the loader can be seen until
  // then.
  useLeadOn(saving === 'over', 0, useCloseScreen());

  // As an effect event it needs no place among the dependencies, and the names are asked for on
  // mounting.
  const loadNames = useEffectEvent(getExercicesCustomNames);
  useEffect(() => loadNames(), []);

  async function save(newName: string) {
    setSaving('running');
    // `finally` marks the end after a failure too; without it the loader would stay for good. The
    // rejection still reaches the caller. An empty name is sent as "Outros", the reverse of what
    // the initial name does.
    await updateCustomName(activity.id, newName || NO_NAME).finally(() => setSaving('over'));
  }

  // Undefined means no change. An empty text is a change of its own, by which a name is removed.
  const saveAndClose = useSaveOnLeaving({
    getChanges: () => (name === initialName ? undefined : name),
    save,
    onUndo: () => setName(initialName),
    successTime: 5000,
    // The summary tells it.
    onError: () => {},
    staysOpen: true,
  });
  // The header's button and the back button's hook share this function, so neither way out skips
  // the saving.
  function leave() {
    hideKeyboard();
    saveAndClose();
  }
  useBlockBackButtonOnFocus(leave);

  return (
    <MainBackgroundContainer>
      <MainHeader title={NO_NAME} showBackButton onBackButtonPress={leave} showHelpButton />
      <View style={styles.sections}>
        <Section title="Nome personalizado">
          <MainTextInput
            iconSource={general.pencilRed}
            placeholder="Insira o nome do exercício"
            input={name}
            onChange={setName}
            // A picked name may hold more than can be typed, and is shortened letter by letter.
            accepts={(text) => TYPEABLE.test(text) || name.includes(text)}
          />
        </Section>
        <Section title="Selecione da nossa lista">
          <SearchInput
            placeholder="Procure por um exercício"
            searchIcon={<Image source={general.searchRed} style={styles.searchIcon} />}
            value={search}
            setValue={setSearch}
          />
        </Section>
      </View>
      {names ? (
        <FlatList
          data={names.filter((entry) => inLowerCase(entry.name).includes(inLowerCase(search)))}
          keyExtractor={(entry) => entry.name}
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.list}
          renderItem={({ item }) => (
            <CardWithRadioBtn
              label={item.name}
              selected={isSame(item.name, name)}
              onPress={() => setName(item.name)}
            />
          )}
        />
      ) : (
        <LoadingNames />
      )}
      <Loader isVisible={saving === 'running'} />
    </MainBackgroundContainer>
  );
}

const styles = StyleSheet.create({
  sections: { gap: pixelToDP(24), marginTop: pixelToDP(16) },
  searchIcon: { width: pixelToDP(32), height: pixelToDP(32) },
  list: { gap: pixelToDP(8), paddingBottom: pixelToDP(16) },
});
