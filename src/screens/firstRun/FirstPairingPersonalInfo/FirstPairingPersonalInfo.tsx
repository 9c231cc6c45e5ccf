import { useState } from 'react';
import { BodyDataCards, bodyDataOf } from '@/components';
import { useFirstTimeSettingsContext, useUserContext } from '@/container';
import { actionsOf } from '@/core/store';
import { SettingsStep } from '../shared/SettingsStep';

const WEIGHT_RANGE = { start: 1, end: 600, step: 0.5 };

const NAMES = { genderDialog: 'Gênero', weightCard: 'Peso', heightCard: 'Altura' };

export function FirstPairingPersonalInfo() {
  const { setFirstTimePersonalInfoSettingsData } = useFirstTimeSettingsContext(actionsOf);
  const loggedUser = useUserContext(({ data }) => data.loggedUser);
  const [body, setBody] = useState(() => bodyDataOf(loggedUser));

  return (
    <SettingsStep
      step={2}
      title="Configurações pessoais"
      explanation="Essas informações vão nos ajudar a estimar com mais precisão o gasto calórico basal e durante as atividades."
      onConfirm={() => setFirstTimePersonalInfoSettingsData(body)}
    >
      <BodyDataCards
        body={body}
        weightRange={WEIGHT_RANGE}
        names={NAMES}
        onChange={(change) => setBody({ ...body, ...change })}
      />
    </SettingsStep>
  );
}
