import { general } from '@/assetsV2/general';
import {
  CardWithToggle,
  ChoiceCard,
  ReminderTimesCards,
  SettingsScreen,
  SettingsTitle,
  TimeCard,
  useEditedSetting,
  useGoBackIfDisconnected,
  WhileOn,
} from '@/components';
import { useWaterReminderContext } from '@/container';
import { completed, withoutBlanks } from '@/core/completed';
import { EVERY_DAY } from '@/core/constants/repeatDays';
import { actionsOf } from '@/core/store';
import { formatHourNumberLabel } from '@/core/time';
import { usualTimes } from '@/stores/watchSettings/waterReminder';
import { useTrait } from '@/watch/useTrait';

const DEFAULTS = { enabled: false, reminderCount: 8, repeat: EVERY_DAY };

const HOURS = [60, 120, 180, 240].map((value) => ({ value, label: formatHourNumberLabel(value) }));
const COUNTS = Array.from({ length: 10 }, (_, index) => ({
  value: index + 1,
  label: `${index + 1} ${index === 0 ? 'vez' : 'vezes'}`,
}));

export function WaterReminder() {
  const stored = useWaterReminderContext(({ data }) => data.waterReminderSettings);
  const { setWaterReminder } = useWaterReminderContext(actionsOf);
  const hasPeriod = useTrait('remindsOfWaterInPeriod');
  const defaults = { ...DEFAULTS, ...usualTimes(hasPeriod) };
  const { edited, edit, leave } = useEditedSetting({
    stored: withoutBlanks(completed(defaults, stored), defaults),
    inEffect: (reminder) => reminder.enabled && reminder,
    save: (reminder) => setWaterReminder(reminder),
  });
  useGoBackIfDisconnected();

  return (
    <SettingsScreen
      title="Lembrete de água"
      text="Essa função te lembrará de beber água durante o período configurado. É recomendável que você beba pelo menos 35ml por quilo corporal por dia."
      onLeave={leave}
    >
      <CardWithToggle
        label="Ativar função"
        isOn={edited.enabled}
        onPress={() => edit({ enabled: !edited.enabled })}
      />
      <WhileOn isOn={edited.enabled}>
        {hasPeriod ? (
          <ReminderTimesCards times={edited} intervals={[15, 30, 60, 90, 120]} onChange={edit} />
        ) : (
          <>
            <SettingsTitle>Período do lembrete</SettingsTitle>
            <TimeCard
              label="Hora de início"
              iconSource={general.reminder}
              value={edited.startHour}
              onChange={(startHour) => edit({ startHour })}
            />
            <SettingsTitle>Intervalo entre os alertas</SettingsTitle>
            <ChoiceCard
              label="Intervalo"
              iconSource={general.greenWatch}
              imageSize="small"
              text={formatHourNumberLabel(edited.interval)}
              choices={HOURS}
              value={edited.interval}
              onSave={(interval) => edit({ interval })}
            />
            <SettingsTitle>Consumo de água</SettingsTitle>
            <ChoiceCard
              label="Vezes de consumo"
              iconSource={general.water}
              text={`${edited.reminderCount}x`}
              choices={COUNTS}
              value={edited.reminderCount}
              onSave={(reminderCount) => edit({ reminderCount })}
            />
          </>
        )}
      </WhileOn>
    </SettingsScreen>
  );
}
