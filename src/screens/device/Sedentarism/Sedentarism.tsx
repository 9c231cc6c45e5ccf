import {
  CardWithToggle,
  IntervalCard,
  SettingsScreen,
  SettingsTitle,
  useEditedSetting,
  WeekDayCirclesPicker,
  WhileOn,
} from '@/components';
import { useSedentarismContext } from '@/container';
import { DEVICE } from '@/core/capabilities';
import { repeatDays } from '@/core/constants/repeatDays';
import { AvailableIntervalsEnum } from '@/core/constants/sedentarism';
import { actionsOf } from '@/core/store';
import { useTrait } from '@/watch/useTrait';

const { NEVER, ...INTERVALS } = AvailableIntervalsEnum;
const NO_DAY = repeatDays(() => false);

export function Sedentarism() {
  const stored = useSedentarismContext(({ data }) => data.sedentarism);
  const { setSedentarismAlert } = useSedentarismContext(actionsOf);
  const hasDays = !useTrait('lacksSedentarismDays');
  const { edited, edit, leave } = useEditedSetting({
    title: 'Salvando',
    stored: { ...stored, repeat: Array.isArray(stored.repeat) ? NO_DAY : stored.repeat },
    save: (alert) => setSedentarismAlert(alert),
    onUndo: () => setSedentarismAlert(stored),
  });
  const isOn = edited.interval !== NEVER;

  return (
    <SettingsScreen
      title={DEVICE.MOVEMENT_REMINDER.LABEL}
      text="Alerta de sedentarismo será permitido através do dispositivo depois de ligado. As medições são realizadas entre 8h e 22h."
      onLeave={leave}
    >
      <CardWithToggle
        label="Ativar função"
        isOn={isOn}
        onPress={() => edit({ interval: isOn ? NEVER : INTERVALS.HALF_HOUR })}
      />
      <WhileOn isOn={isOn} opacityWhileOff={0.2}>
        <SettingsTitle>Intervalo entre os alertas:</SettingsTitle>
        <IntervalCard
          value={isOn ? edited.interval : INTERVALS.HALF_HOUR}
          choices={Object.values(INTERVALS)}
          onChange={(interval) => edit({ interval })}
        />
        {hasDays && (
          <>
            <SettingsTitle>Dias de repetição:</SettingsTitle>
            <WeekDayCirclesPicker
              selectedDays={edited.repeat}
              setSelectedDays={(repeat) => edit({ repeat })}
            />
          </>
        )}
      </WhileOn>
    </SettingsScreen>
  );
}
