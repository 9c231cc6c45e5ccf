/*
 * Edits the menstrual cycle that the watch predicts from: the two lengths, the latest period and,
 * where the model has them, the reminders. Two traits of the model decide which cards appear, what
 * the text promises and how far the lengths may go. Each card changes only its own fields through
 * `edit`, and useEditedSetting passes the whole cycle to the store.
 */
import {
  CardWithToggle,
  SettingsScreen,
  SettingsTitle,
  TimeCard,
  useEditedSetting,
  useGoBackIfDisconnected,
  WhileOn,
} from '@/components';
import { GreyText2 } from '@/components/screen/texts';
import { useMenstrualCycleContext } from '@/container';
import { actionsOf } from '@/core/store';
import { formatStringTimeWithZero } from '@/core/time';
import { INITIAL_STATE } from '@/stores/watchSettings/menstrualCycle';
import { useTrait } from '@/watch/useTrait';
import { LastPeriodCard } from './LastPeriodCard';
import { NumberCard } from './NumberCard';

/**
 * Has no full stop, because the screen adds either the rest of the sentence or the stop itself.
 */
const PREDICTION =
  'Ao ativar essa função, o smartwatch irá prever seu ciclo menstrual com base nas informações que você cadastrou sobre seu ciclo';

/**
 * The two ends of a range, as with the lengths, not a list of choices: 2 lies within it.
 */
const DAYS_BEFORE = [1, 3] as const;
/**
 * 1 gives '1 dia' and 3 gives '3 dias'.
 */
const inDays = (days: number) => `${days} ${days === 1 ? 'dia' : 'dias'}`;

export function MenstrualCycle() {
  const stored = useMenstrualCycleContext(({ data }) => data.menstrualCycle);
  const { saveMenstrualCycle } = useMenstrualCycleContext(actionsOf);
  // The trait names what is lacking, hence the negation. Without reminders the whole block goes,
  // the hour included, and the limits change too: from 1-10 to 3-8 days for the period and from
  // 21-35 to 24-40 for the cycle.
  const hasReminders = !useTrait('lacksCycleReminder');
  // Matters only inside the reminder block. A model that lacks the cycle reminder shows no
  // ovulation card, whatever this says.
  const remindsOfOvulation = !useTrait('lacksOvulationReminder');
  // What is stored wins over INITIAL_STATE, which fills the fields that are absent. With nothing
  // stored at all, the initial cycle is what the screen starts from.
  const { edited, edit, leave } = useEditedSetting({
    stored: { ...INITIAL_STATE, ...stored },
    save: (cycle) => saveMenstrualCycle(cycle),
  });
  useGoBackIfDisconnected();

  // The date of the latest period is kept as three numbers with months from 1, while Date counts
  // them from 0. The third of March is stored as 3 and 3, becomes new Date(year, 2, 3) for the
  // card, and returns as getMonth() + 1 = 3. Both conversions have to change together, or each
  // save would shift the month.
  return (
    <SettingsScreen
      title="Ciclo menstrual"
      text={`${PREDICTION}${hasReminders ? ' e irá enviar alguns lembretes.' : '.'}`}
      onLeave={leave}
    >
      <CardWithToggle
        label={edited.enabled ? 'Desativar função' : 'Ativar função'}
        isOn={edited.enabled}
        onPress={() => edit({ enabled: !edited.enabled })}
      />
      <WhileOn isOn={edited.enabled}>
        <SettingsTitle>Configuração do ciclo</SettingsTitle>
        <GreyText2>
          Configure abaixo a duração do seu ciclo, da menstruação e o seu período mais recente
        </GreyText2>
        <NumberCard
          label="Duração da menstruação"
          title="Quantos dias dura sua menstruação?"
          paragraph="Deve-se considerar o tempo entre o primeiro dia de sangramento, até o dia último de sangramento."
          text={edited.menstrualPeriodLength}
          unit="dia(s)"
          range={hasReminders ? [1, 10] : [3, 8]}
          value={edited.menstrualPeriodLength}
          onSave={(menstrualPeriodLength) => edit({ menstrualPeriodLength })}
        />
        <NumberCard
          label="Duração do ciclo"
          title="Quanto tempo em média dura seu ciclo menstrual?"
          paragraph="O ciclo menstrual é o intervalo de tempo entre o primeiro dia da menstruação e o último dia antes da menstruação seguinte."
          text={edited.menstrualCycleLength}
          unit="dias"
          range={hasReminders ? [21, 35] : [24, 40]}
          value={edited.menstrualCycleLength}
          onSave={(menstrualCycleLength) => edit({ menstrualCycleLength })}
        />
        <LastPeriodCard
          value={
            new Date(
              edited.lastMenstrualPeriodYear,
              edited.lastMenstrualPeriodMonth - 1,
              edited.lastMenstrualPeriodDay,
            )
          }
          onChange={(date) =>
            edit({
              lastMenstrualPeriodDay: date.getDate(),
              lastMenstrualPeriodMonth: date.getMonth() + 1,
              lastMenstrualPeriodYear: date.getFullYear(),
            })
          }
        />
        {hasReminders && (
          <>
            <SettingsTitle>Configuração do lembrete</SettingsTitle>
            <GreyText2>
              Você pode customizar com quantos dias de antecedência você quer receber{' '}
              {remindsOfOvulation ? 'os lembretes.' : 'o lembrete.'}
            </GreyText2>
            <NumberCard
              label="Lembrete do período"
              title="Lembrete do período menstrual"
              paragraph="Você pode customizar com quantos dias de antecedência você quer receber o lembrete do seu período menstrual."
              text={inDays(edited.reminderMenstrualPeriod)}
              unit="dia(s)"
              range={DAYS_BEFORE}
              value={edited.reminderMenstrualPeriod}
              onSave={(reminderMenstrualPeriod) => edit({ reminderMenstrualPeriod })}
            />
            {remindsOfOvulation && (
              <NumberCard
                label="Lembrete de ovulação"
                title="Lembrete de ovulação"
                paragraph="Você pode customizar com quantos dias de antecedência você quer receber o lembrete de ovulação."
                text={inDays(edited.reminderOvulation)}
                unit="dia(s)"
                range={DAYS_BEFORE}
                value={edited.reminderOvulation}
                onSave={(reminderOvulation) => edit({ reminderOvulation })}
              />
            )}
            <TimeCard
              label="Hora do lembrete"
              explanation="Escolha o horário que você deseja receber os lembretes."
              value={formatStringTimeWithZero(`${edited.reminderHour}:${edited.reminderMinute}`)}
              onChange={(time) => {
                // The time comes as text and is stored as two numbers: '00:05' gives 0 and 5. On
                // the way back the card gets '0:5', which formatStringTimeWithZero pads to
                // '00:05'.
                const [reminderHour, reminderMinute] = time.split(':').map(Number);
                // Both go into one edit, so that a new hour is not paired with the old minute.
                edit({ reminderHour, reminderMinute });
              }}
            />
          </>
        )}
        <GreyText2>
          *O smartwatch, bem como seu aplicativo e qualquer outra função ou software incluído, NÃO são
          dispositivos médicos e objetivam apenas auxiliar no seu dia-a-dia.
        </GreyText2>
      </WhileOn>
    </SettingsScreen>
  );
}
