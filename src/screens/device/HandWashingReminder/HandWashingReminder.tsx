/*
 * Edits the reminder to wash one's hands: a switch and, while it is on, the times and the
 * interval. Changes gather in useEditedSetting and go to the store as one whole reminder.
 */
import {
  CardWithToggle,
  ReminderTimesCards,
  SettingsScreen,
  useEditedSetting,
  useGoBackIfDisconnected,
  WhileOn,
} from '@/components';
import { useHandWashingReminderContext } from '@/container';
import { completed } from '@/core/completed';
import { EVERY_DAY } from '@/core/constants/repeatDays';
import { actionsOf } from '@/core/store';
import { USUAL_TIMES } from '@/stores/watchSettings/handWashingReminder';

/**
 * Stand behind what is stored, so the cards have times to show even before the first save.
 */
const DEFAULTS = { enabled: false, ...USUAL_TIMES, repeat: EVERY_DAY };

export function HandWashingReminder() {
  const stored = useHandWashingReminderContext(({ data }) => data.handWashingReminderSettings);
  const { setHandWashingReminder } = useHandWashingReminderContext(actionsOf);
  const { edited, edit, leave } = useEditedSetting({
    stored: completed(DEFAULTS, stored),
    // A reminder that is off comes down to false, whatever its times. Two that are off and differ
    // only in their interval, say 30 and 60, are thus alike in effect.
    inEffect: (reminder) => reminder.enabled && reminder,
    save: (reminder) => setHandWashingReminder(reminder),
  });
  useGoBackIfDisconnected();

  return (
    <SettingsScreen
      title="Alerta de lavar as mãos"
      text="O relógio irá te alertar de lavar as mãos no período, intervalo e dias de repetição configurados."
      onLeave={leave}
    >
      <CardWithToggle
        label="Ativar função"
        isOn={edited.enabled}
        onPress={() => edit({ enabled: !edited.enabled })}
      />
      <WhileOn isOn={edited.enabled}>
        <ReminderTimesCards times={edited} intervals={[30, 60, 90, 120]} onChange={edit} />
      </WhileOn>
    </SettingsScreen>
  );
}
