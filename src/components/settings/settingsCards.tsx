import { type ComponentProps, useState } from 'react';
import { BrevanoCardWithButton, BrevanoDateTimePicker, BrevanoWeekDayCirclesPicker } from 'ui-kit';
import { dayjs } from 'ui-kit/base';
import { general } from '@/assetsV2/general';
import { ChoiceModal, type ChoiceModalProps } from '../dialogs/ChoiceModal';
import { SettingsTitle } from './SettingsScreen';

// Cards that open the dialog in which their value is chosen. Times of day are texts, "HH:mm".

type CardIcon = Pick<ComponentProps<typeof BrevanoCardWithButton>, 'iconSource' | 'imageSize'>;

type ChoiceCardProps<Value> = CardIcon &
  Pick<ChoiceModalProps<Value>, 'choices' | 'value' | 'onSave'> & {
    label: string;
    /** The dialog's title, if not the card's. */
    title?: string;
    /** The value in the card's own words. */
    text: string;
  };

export function ChoiceCard<Value>({
  label,
  title = label,
  text,
  iconSource,
  imageSize,
  ...choice
}: ChoiceCardProps<Value>) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <BrevanoCardWithButton
        label={label}
        iconSource={iconSource}
        imageSize={imageSize}
        value={text}
        onPress={() => setIsOpen(true)}
      />
      <ChoiceModal {...choice} title={title} isVisible={isOpen} closeCallback={() => setIsOpen(false)} />
    </>
  );
}

type IntervalCardProps<Minutes> = {
  value: Minutes;
  choices: readonly Minutes[];
  onChange: (minutes: Minutes) => void;
};

const inWords = (minutes: number | string) => `${minutes} min`;

export const IntervalCard = <Minutes extends number | string>({
  value,
  choices,
  onChange,
}: IntervalCardProps<Minutes>) => (
  <ChoiceCard
    label="Intervalo"
    iconSource={general.greenWatch}
    imageSize="small"
    text={inWords(value)}
    choices={choices.map((minutes) => ({ value: minutes, label: inWords(minutes) }))}
    value={value}
    onSave={onChange}
  />
);

/** All on one day, which doesn't end while a dialog is open, and on which no clock is changed. */
const momentOf = (time: string) => dayjs(`2001-01-15 ${time}`);

/** An hour before or after, but on the same day: a limit beyond it would leave only one time to choose, for good. */
function anHourFrom(time: string, direction: 1 | -1) {
  const moment = momentOf(time).add(direction, 'hour');
  return moment.isSame(momentOf(time), 'day') ? moment : momentOf(direction > 0 ? '23:59' : '00:00');
}

type TimeCardProps = CardIcon & {
  label: string;
  /** The dialog's title, if not the card's. */
  title?: string;
  explanation?: string;
  value: string;
  onChange: (time: string) => void;
  earliest?: dayjs.Dayjs;
  latest?: dayjs.Dayjs;
  /** Takes a time as soon as the wheels stand at it, also when the dialog is then cancelled. */
  takesEachTurn?: boolean;
};

export function TimeCard({
  label,
  title = label,
  explanation,
  value,
  onChange,
  earliest,
  latest,
  takesEachTurn,
  ...icon
}: TimeCardProps) {
  const [isOpen, setIsOpen] = useState(false);
  const take = (time: Date) => onChange(dayjs(time).format('HH:mm'));
  /** The wheels turn beyond the limits too. */
  function takeTurn(time: Date) {
    if (latest?.isBefore(time)) take(latest.toDate());
    else if (earliest?.isAfter(time)) take(earliest.toDate());
    else take(time);
  }
  return (
    <>
      <BrevanoCardWithButton {...icon} label={label} value={value} onPress={() => setIsOpen(true)} />
      <BrevanoDateTimePicker
        isVisible={isOpen}
        headerIOS={title}
        explanation={explanation}
        date={momentOf(value).toDate()}
        minimumDate={earliest?.toDate()}
        maximumDate={latest?.toDate()}
        onChange={takesEachTurn ? takeTurn : undefined}
        onCancel={() => setIsOpen(false)}
        onConfirm={(time) => {
          setIsOpen(false);
          take(time);
        }}
      />
    </>
  );
}

type Period = { startHour: string; endHour: string };

type PeriodCardsProps = Pick<TimeCardProps, 'takesEachTurn'> & {
  period: Period;
  onChange: (changed: Partial<Period>) => void;
  /** A period that may not pass midnight lasts an hour at least, if there is one left of the day. */
  mayPassMidnight?: boolean;
  endLabel?: string;
};

export const PeriodCards = ({
  period: { startHour, endHour },
  onChange,
  mayPassMidnight,
  endLabel = 'Hora do fim',
  takesEachTurn,
}: PeriodCardsProps) => (
  <>
    <TimeCard
      label="Hora de início"
      iconSource={general.reminder}
      value={startHour}
      latest={mayPassMidnight ? undefined : anHourFrom(endHour, -1)}
      takesEachTurn={takesEachTurn}
      onChange={(time) => time !== endHour && onChange({ startHour: time })}
    />
    <TimeCard
      label={endLabel}
      title="Hora do fim"
      iconSource={general.reminderEnd}
      value={endHour}
      earliest={mayPassMidnight ? undefined : anHourFrom(startHour, 1)}
      takesEachTurn={takesEachTurn}
      onChange={(time) => time !== startHour && onChange({ endHour: time })}
    />
  </>
);

type RepeatDaysProps = {
  value: ComponentProps<typeof BrevanoWeekDayCirclesPicker>['selectedDays'];
  onChange: (days: RepeatDaysProps['value']) => void;
};

/** The days of the week as switches, of which the last one stays on. */
export const RepeatDays = ({ value, onChange }: RepeatDaysProps) => (
  <>
    <SettingsTitle>Dias de repetição:</SettingsTitle>
    <BrevanoWeekDayCirclesPicker
      selectedDays={value}
      setSelectedDays={(days) => Object.values(days).includes(true) && onChange(days)}
    />
  </>
);

type ReminderTimes = Period & { interval: number; repeat: RepeatDaysProps['value'] };

type ReminderTimesCardsProps = Pick<PeriodCardsProps, 'mayPassMidnight'> & {
  times: ReminderTimes;
  /** In minutes. */
  intervals: readonly number[];
  onChange: (changed: Partial<ReminderTimes>) => void;
};

/** When the watch reminds its wearer again and again. */
export const ReminderTimesCards = ({
  times,
  intervals,
  onChange,
  mayPassMidnight,
}: ReminderTimesCardsProps) => (
  <>
    <SettingsTitle>Período do lembrete</SettingsTitle>
    <PeriodCards period={times} onChange={onChange} mayPassMidnight={mayPassMidnight} />
    <SettingsTitle>Intervalo entre os alertas</SettingsTitle>
    <IntervalCard
      value={times.interval}
      choices={intervals}
      onChange={(interval) => onChange({ interval })}
    />
    <RepeatDays value={times.repeat} onChange={(repeat) => onChange({ repeat })} />
  </>
);
