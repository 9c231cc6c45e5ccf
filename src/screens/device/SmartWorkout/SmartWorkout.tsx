import { CardWithToggle, SettingsScreen, useEditedSetting } from '@/components';
import { useSmartWorkoutContext } from '@/container';
import { actionsOf } from '@/core/store';
import { useTrait } from '@/watch/useTrait';

const textAbout = (exercises: string) =>
  `Ao habilitar as funções abaixo e caso não haja treino iniciado manualmente, o relógio identifica se você está praticando um exercício (${exercises}) e irá solicitar uma confirmação.\nAo confirmar, o exercício será automaticamente iniciado.`;

export function SmartWorkout() {
  const stored = useSmartWorkoutContext(({ data }) => data.smartWorkout);
  const { setSmartWorkout } = useSmartWorkoutContext(actionsOf);
  const knowsMachines = useTrait('noticesMachines');
  const { edited, edit, leave } = useEditedSetting({
    title: 'Salvando',
    stored,
    save: ({ run, walk, elliptical, rowing }) => setSmartWorkout(run, walk, elliptical, rowing),
  });
  const { walk, run, elliptical, rowing } = edited;

  return (
    <SettingsScreen
      title="Exercício automático"
      text={textAbout(knowsMachines ? 'corrida, caminhada, elíptico e remo' : 'corrida e caminhada')}
      onLeave={leave}
    >
      <CardWithToggle label="Caminhada" isOn={walk} onPress={() => edit({ walk: !walk })} />
      <CardWithToggle label="Corrida" isOn={run} onPress={() => edit({ run: !run })} />
      {knowsMachines && (
        <>
          <CardWithToggle
            label="Elíptico"
            isOn={elliptical}
            onPress={() => edit({ elliptical: !elliptical })}
          />
          <CardWithToggle label="Remo" isOn={rowing} onPress={() => edit({ rowing: !rowing })} />
        </>
      )}
    </SettingsScreen>
  );
}
