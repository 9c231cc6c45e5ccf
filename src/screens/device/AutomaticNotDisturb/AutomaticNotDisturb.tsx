/*
 * Screen that edits the watch's quiet period. The stored setting is read from its container,
 * completed, and given to useEditedSetting, which hands back the working copy, a function for
 * partial changes, and the handler that runs on leaving. The toggle, the hours and the days change
 * just that copy; the container's action is reached through save and onUndo.
 */
import {
  CardWithToggle,
  PeriodCards,
  RepeatDays,
  SettingsScreen,
  SettingsTitle,
  useEditedSetting,
  useGoBackIfDisconnected,
  WhileOn,
} from '@/components';
import { useAutomaticNotDisturbContext } from '@/container';
import { DEVICE } from '@/core/capabilities';
import { EVERY_DAY } from '@/core/constants/repeatDays';
import { actionsOf } from '@/core/store';
import { formatStringTimeWithZero } from '@/core/time';
import { useTrait } from '@/watch/useTrait';

export function AutomaticNotDisturb() {
  const stored = useAutomaticNotDisturbContext(({ data }) => data.automaticNotDisturb);
  const { setAutomaticNotDisturb } = useAutomaticNotDisturbContext(actionsOf);
  // Decides just whether the row of days is shown. The repeat value stays in the edited copy
  // either way and goes along to save.
  const hasDays = useTrait('isQuietByDay');
  // A repeat that is null or undefined becomes EVERY_DAY, so RepeatDays has a value to show.
  const { edited, edit, leave } = useEditedSetting({
    title: 'Salvando',
    stored: {
      ...stored,
      startHour: formatStringTimeWithZero(stored.startHour),
      endHour: formatStringTimeWithZero(stored.endHour),
      repeat: stored.repeat ?? EVERY_DAY,
    },
    // Gives false for a silence that is switched off, whatever hours and days it holds, and the
    // whole silence otherwise.
    inEffect: (silence) => silence.onOff && silence,
    save: (silence) => setAutomaticNotDisturb(silence),
    // Sends the setting as the container held it, without the reformatted hours and the filled-in
    // repeat of the copy above.
    onUndo: () => setAutomaticNotDisturb(stored),
  });
  useGoBackIfDisconnected();

  return (
    <SettingsScreen
      title={DEVICE.AUTOMATIC_NOT_DISTURB.LABEL}
      text="Com essa função ativada, nenhuma notificação será recebida no relógio durante o período selecionado."
      onLeave={leave}
    >
      <CardWithToggle
        label="Ativar função"
        isOn={edited.onOff}
        onPress={() => edit({ onOff: !edited.onOff })}
      />
      <WhileOn isOn={edited.onOff} opacityWhileOff={0.2}>
        <SettingsTitle>Período do lembrete</SettingsTitle>
        <PeriodCards period={edited} onChange={edit} mayPassMidnight />
        {hasDays && <RepeatDays value={edited.repeat} onChange={(repeat) => edit({ repeat })} />}
      </WhileOn>
    </SettingsScreen>
  );
}
