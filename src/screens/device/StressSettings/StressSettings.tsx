import { IDO_NOTIFY_FLAG } from '@/bridge/codes';
import {
  CardWithToggle,
  ReminderTimesCards,
  SettingsScreen,
  useEditedSetting,
  useGoBackIfDisconnected,
  WhileOn,
} from '@/components';
import { useAutomaticStressMonitoringContext } from '@/container';
import { completed } from '@/core/completed';
import { EVERY_DAY } from '@/core/constants/repeatDays';
import { actionsOf } from '@/core/store';
import { USUAL_TIMES } from '@/stores/watchSettings/automaticStressMonitoring';
import { useTrait } from '@/watch/useTrait';

const TEXT = 'Com essa função ativada, o relógio irá monitorar o seu nível de estresse 24h por dia.';
const REMINDER_TEXT =
  ' Caso ative o lembrete de estresse excessivo, o relógio te mostrará o nível de estresse nos dias e intervalo configurado.';

const DEFAULTS = { enabled: false, excessiveStressEnabled: false, ...USUAL_TIMES, repeat: EVERY_DAY };

export function StressSettings() {
  const stored = useAutomaticStressMonitoringContext(({ data }) => data.automaticStressMonitoring);
  const { setAutomaticStressMonitoring } = useAutomaticStressMonitoringContext(actionsOf);
  const hasReminder = !useTrait('lacksStressReminder');
  const { edited, edit, leave } = useEditedSetting({
    stored: completed(DEFAULTS, stored),
    inEffect: ({ enabled, excessiveStressEnabled, ...reminder }) =>
      enabled && [excessiveStressEnabled && reminder],
    save: (monitoring) =>
      setAutomaticStressMonitoring({
        ...monitoring,
        notifyFlag: monitoring.excessiveStressEnabled
          ? IDO_NOTIFY_FLAG.ALLOW_NOTIFICATIONS
          : IDO_NOTIFY_FLAG.DISABLE_NOTIFICATIONS,
      }),
  });
  const isReminding = edited.enabled && edited.excessiveStressEnabled;
  useGoBackIfDisconnected();

  return (
    <SettingsScreen
      title="Estresse automático"
      text={hasReminder ? TEXT + REMINDER_TEXT : TEXT}
      onLeave={leave}
    >
      <CardWithToggle
        label="Estresse automático"
        isOn={edited.enabled}
        onPress={() => edit({ enabled: !edited.enabled, excessiveStressEnabled: false })}
      />
      {hasReminder && (
        <>
          <WhileOn isOn={edited.enabled}>
            <CardWithToggle
              label="Lembrete de estresse"
              isOn={isReminding}
              onPress={() => edit({ excessiveStressEnabled: !isReminding })}
            />
          </WhileOn>
          <WhileOn isOn={isReminding}>
            <ReminderTimesCards times={edited} intervals={[15, 30, 60, 90]} onChange={edit} mayPassMidnight />
          </WhileOn>
        </>
      )}
    </SettingsScreen>
  );
}
