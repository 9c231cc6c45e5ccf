/*
 * Screen with two independent switches, for pausing and for ending an exercise automatically. Both
 * flags come from the container, are changed in the copy that useEditedSetting keeps, and go back
 * together through a single action.
 */
import { CardWithToggle, SettingsScreen, useEditedSetting } from '@/components';
import { useSmartWorkoutContext } from '@/container';
import { actionsOf } from '@/core/store';

const TEXT =
  'Ao habilitar a função "Pausa automática" os exercícios Corrida e Bike serão pausados automaticamente caso o relógio identifique que está parado. Ao habilitar a função "Fim automático" o relógio irá perguntar se você finalizou o exercício para Corrida, Bike, Remo, Elíptico e Natação.';

export function AutomaticPauseAndEndActivity() {
  // The flags are selected one by one, so each selector returns a value from the store and not an
  // object built anew on each call.
  const pause = useSmartWorkoutContext(({ data }) => data.smartWorkout.pause);
  const end = useSmartWorkoutContext(({ data }) => data.smartWorkout.end);
  const { setAutomaticPauseAndEndActivity } = useSmartWorkoutContext(actionsOf);
  const { edited, edit, leave } = useEditedSetting({
    title: 'Salvando',
    stored: { pause, end },
    // The flags go by position, pause before end, and both are sent even if just one was changed.
    save: (activity) => setAutomaticPauseAndEndActivity(activity.pause, activity.end),
  });

  return (
    <SettingsScreen title="Exercício automático" text={TEXT} onLeave={leave}>
      <CardWithToggle
        label="Pausa automática"
        isOn={edited.pause}
        onPress={() => edit({ pause: !edited.pause })}
      />
      <CardWithToggle label="Fim automático" isOn={edited.end} onPress={() => edit({ end: !edited.end })} />
    </SettingsScreen>
  );
}
