/*
 * Collects body data as the second step of the first pairing. The cards show the logged user's
 * data with the changes made here laid over it, while only the changes go to the first-time
 * settings on confirmation.
 */
import { useState } from 'react';
import { BodyDataCards, bodyDataOf } from '@/components';
import { useFirstTimeSettingsContext, useUserContext } from '@/container';
import type { BodyData } from '@/core/loggedUser';
import { actionsOf } from '@/core/store';
import { SettingsStep } from '../shared/SettingsStep';

/**
 * Moves by halves: 1, 1.5, 2 and so on up to 600.
 */
const WEIGHT_RANGE = { start: 1, end: 600, step: 0.5 };

const NAMES = { genderDialog: 'Gênero', weightCard: 'Peso', heightCard: 'Altura' };

/** Hands over only what the user has set here: the phone's copy of the rest may be older than the account's. */
export function FirstPairingPersonalInfo() {
  const { setFirstTimePersonalInfoSettingsData } = useFirstTimeSettingsContext(actionsOf);
  const loggedUser = useUserContext(({ data }) => data.loggedUser);
  // Undefined until the first edit, so confirming an untouched step makes useHandOver owe the
  // account no profile. Later edits are merged: a new weight and then a new height leave both in
  // it.
  const [changes, setChanges] = useState<BodyData>();

  return (
    <SettingsStep
      step={2}
      title="Configurações pessoais"
      explanation="Essas informações vão nos ajudar a estimar com mais precisão o gasto calórico basal e durante as atividades."
      onConfirm={() => setFirstTimePersonalInfoSettingsData(changes)}
    >
      <BodyDataCards
        body={{ ...bodyDataOf(loggedUser), ...changes }}
        weightRange={WEIGHT_RANGE}
        names={NAMES}
        onChange={(change) => setChanges({ ...changes, ...change })}
      />
    </SettingsStep>
  );
}
