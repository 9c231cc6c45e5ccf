import { useEffect, useEffectEvent, useState } from 'react';
import { dayjs } from 'ui-kit/base';

export type Unit = 'day' | 'week' | 'month' | 'year';

/** Answers the figures of the period that begins on a day, "YYYY-MM-DD". */
export type Load<Figures> = (firstDay: string) => Promise<Figures>;

type Answered<Figures> = {
  start?: dayjs.Dayjs;
  record?: Figures;
  /** The start of the period that the record is of. */
  recordOf?: dayjs.Dayjs;
};

/** The period that the user has stepped to, and the figures that came last. */
export function usePeriod<Figures>(unit: Unit, load: Load<Figures>) {
  const [question, setQuestion] = useState(() => ({ start: dayjs().startOf(unit) }));
  const [answered, setAnswered] = useState<Answered<Figures>>({});
  const ask = useEffectEvent(load);

  useEffect(() => {
    const { start } = question;
    let isAwaited = true;
    ask(start.format('YYYY-MM-DD')).then(
      (record) => {
        if (isAwaited) setAnswered({ start, record, recordOf: start });
      },
      () => {
        if (isAwaited) setAnswered((earlier) => ({ ...earlier, start }));
      },
    );
    return () => {
      isAwaited = false;
    };
  }, [question]);

  const { start } = question;
  const loading = answered.start !== start;
  return {
    start,
    /** Where summer time begins at midnight, a step from that day would pass its later hour on. */
    setStart: (next: dayjs.Dayjs) => setQuestion({ start: next.startOf(unit) }),
    loading,
    /** Another period's while its own load. */
    record: answered.record,
    /** Figures that were only asked for again stay right. */
    hasFailed: !loading && answered.recordOf !== start,
    /** Loads the period again while the present figures stay, unless the user has gone on to another. */
    refresh: () => setQuestion((newest) => (newest.start.isSame(start) ? { ...newest } : newest)),
    /** Loads the period that is shown by then as if the user had just come to it. */
    reload: () => setQuestion((newest) => ({ start: newest.start.clone() })),
  };
}

export type Period<Figures> = Omit<ReturnType<typeof usePeriod<Figures>>, 'setStart' | 'hasFailed'>;
