/*
 * Edits whether and in which hours the watch dims its screen by itself. `useEditedSetting` holds
 * the draft between the stored setting and `leave`. The toggle and the period cards change parts
 * of that draft through the same `edit`, and the period may pass midnight.
 */
import {
  CardWithToggle,
  PeriodCards,
  SettingsScreen,
  SettingsTitle,
  useEditedSetting,
  WhileOn,
} from '@/components';
import { useAutomaticBrightnessContext } from '@/container';
import { actionsOf } from '@/core/store';

export function AutomaticBrightness() {
  const stored = useAutomaticBrightnessContext(({ data }) => data.automaticBrightness);
  const { setAutomaticBrightness } = useAutomaticBrightnessContext(actionsOf);
  const { edited, edit, leave } = useEditedSetting({
    title: 'Salvando',
    stored,
    // Gives `false` for a setting that is off, whatever its hours, and the whole setting while it
    // is on.
    inEffect: (brightness) => brightness.enabled && brightness,
    save: (brightness) => setAutomaticBrightness(brightness),
  });

  return (
    <SettingsScreen
      title="Brilho automático"
      text="Ao habilitar, o relógio reduzirá o brilho de tela todos os dias no período configurado."
      onLeave={leave}
    >
      <CardWithToggle
        label="Ativar função"
        isOn={edited.enabled}
        onPress={() => edit({ enabled: !edited.enabled })}
      />
      <WhileOn isOn={edited.enabled} opacityWhileOff={0.2}>
        <SettingsTitle>Período do brilho de tela</SettingsTitle>
        <PeriodCards period={edited} onChange={edit} mayPassMidnight endLabel="Hora de fim" />
      </WhileOn>
    </SettingsScreen>
  );
}
