/*
 * Stores nights uploaded by a watch and answers how someone slept over a day or a longer period.
 * Uploaded nights and those that the phone sends along with a query are brought into the same held
 * form, so that one set of functions can sum up both. The sleep answer joins the minutes and
 * phases of the nights with the heart rate measured during them and with their breathing, which
 * also has a route of its own. A night's moment is its key throughout: it gives the id in an
 * answer, by which a later rating finds the night again.
 */
import { RangeType } from '@/core/constants/history';
import { highest, lowest, mean, sum } from '../../life/figures';
import { HOUR } from '../../life/moments';
import type { SleepStage } from '../../life/nightBefore';
import { aFlag, aMoment, aNumber, anyOf, aText, type Demanded, ifGiven, taking, together } from '../demands';
import { DONE, type RouteContext, type Routes, refusal } from '../routes';
import { held, replace, upload } from './heldRecords';
import { byPeriod, chartOf, momentOf, type Period, type Span, textOf } from './periods';
import type { HeldNight } from './recordKinds';

const BREATHS = [{ date: aMoment, respiratory_rate: aNumber }] as const;

const RATING = anyOf(1, 2, 3);

/**
 * `breath_quality` and `awrr_status` must be present, but heldNight does not keep them.
 */
const NIGHT = {
  registered_at: aMoment,
  light_sleep_minutes: aNumber,
  deep_sleep_minutes: aNumber,
  rem_sleep_minutes: aNumber,
  wake_up_minutes: aNumber,
  total_sleep_minutes: aNumber,
  sleep_score: aNumber,
  breath_quality: aNumber,
  awrr_status: aNumber,
  records: [{ start: aMoment, end: aMoment, sleep_type: aNumber }],
} as const;

const UPLOAD = {
  disable_one_day_rule: aFlag,
  sleep_monitor: [{ ...NIGHT, respiratory_rate_records: BREATHS, rating: ifGiven(RATING) }],
} as const;

const LENT_BREATHING = [{ registered_at: aMoment, records: BREATHS }] as const;

/**
 * The two lists are demanded together because they are matched by position: the breathing at index
 * 0 belongs to the night at index 0.
 */
const LENT_NIGHT = together({ other_values: [NIGHT], respiratory_rate_other_values: LENT_BREATHING });

type Breaths = Demanded<typeof BREATHS>;

const breathingOf = (breaths: Breaths) =>
  breaths.map(({ date, respiratory_rate }) => ({ at: momentOf(date), value: respiratory_rate }));

/**
 * The moment of registration becomes the night's key, so two nights registered at the same moment
 * count as one record.
 */
const heldNight = (night: Demanded<typeof NIGHT>, breaths: Breaths = []): HeldNight => ({
  at: momentOf(night.registered_at),
  minutes: {
    total: night.total_sleep_minutes,
    light: night.light_sleep_minutes,
    deep: night.deep_sleep_minutes,
    rem: night.rem_sleep_minutes,
    awake: night.wake_up_minutes,
  },
  score: night.sleep_score,
  phases: night.records.map(({ start, end, sleep_type }) => ({
    start: momentOf(start),
    end: momentOf(end),
    stage: sleep_type as SleepStage,
  })),
  breathing: breathingOf(breaths),
});

/**
 * Fills up a night of which only the breathing is known. breathingAnswer reads just `at` and
 * `breathing`, so these zeros reach no figure.
 */
const NO_NIGHT: Omit<HeldNight, 'at'> = {
  minutes: { total: 0, light: 0, deep: 0, rem: 0, awake: 0 },
  score: 0,
  phases: [],
  breathing: [],
};

/** The id of a night that the backend does not hold. */
const NOT_HELD = '00000000-0000-0000-0000-000000000000';

type Minutes = keyof HeldNight['minutes'];

const total = (nights: HeldNight[], minutes: Minutes) => sum(nights.map((night) => night.minutes[minutes]));
/**
 * Rounded to whole minutes, so a mean times the number of nights can differ a little from the
 * total.
 */
const usual = (nights: HeldNight[], minutes: Minutes) =>
  Math.round(mean(nights.map((night) => night.minutes[minutes])));
const usualScore = (nights: HeldNight[]) => Math.round(mean(nights.map(({ score }) => score)));

/** A night begins on the evening before: its hours are those of the day from 20:00 on. */
const nightHours = (period: Period): Period => ({
  ...period,
  slots: period.slots.map(({ from, to }) => ({ from: from - 4 * HOUR, to: to - 4 * HOUR })),
});

/** Marks the slots that hold the lowest and the highest value. */
function withExtremes<Slot extends { min: number; max: number }>(slots: Slot[]) {
  // A highest value of 0 means that nothing was measured in the slot. Without this filter such a
  // slot would always be the lowest. Of the slots 12 to 18, 0 to 0 and 10 to 16, the first is
  // marked as highest and the third as lowest; slots that tie are all marked.
  const measured = slots.filter(({ max }) => max > 0);
  const [min, max] = [lowest(measured.map((slot) => slot.min)), highest(measured.map((slot) => slot.max))];
  return slots.map((slot) => ({
    ...slot,
    is_min: slot.max > 0 && slot.min === min,
    is_max: slot.max > 0 && slot.max === max,
  }));
}

function breathingAnswer(nights: HeldNight[], period: Period) {
  const isDay = period.type === RangeType.Daily;
  // A day's chart places each breath at its own time. In a longer one it counts to the moment of
  // its night, or a breath at 23:00 would land on the day before the one that the night belongs
  // to. `breathedAt` keeps the real time for the dates in the answer.
  const breaths = nights.flatMap(({ at, breathing }) =>
    breathing.map((breath) => ({ at: isDay ? breath.at : at, breathedAt: breath.at, value: breath.value })),
  );
  const figures = (list: typeof breaths) => {
    const values = list.map(({ value }) => value);
    return { min: lowest(values), max: highest(values), value: Math.round(mean(values)) };
  };
  const whole = figures(breaths);
  // Without any breaths the dates fall back to the start of the period and six hours after it, so
  // both members are always filled.
  return {
    min_respiratory_rate: whole.min,
    max_respiratory_rate: whole.max,
    mean_respiratory_rate: whole.value,
    first_registered_date: textOf(breaths[0]?.breathedAt ?? period.from, period),
    last_registered_date: textOf(breaths.at(-1)?.breathedAt ?? period.from + 6 * HOUR, period),
    chart_data: withExtremes(
      chartOf(breaths, isDay ? nightHours(period) : period, (list, slot) => ({
        ...figures(list),
        first_registered_date: textOf(list[0]?.breathedAt ?? slot.from, period),
        last_registered_date: textOf(list.at(-1)?.breathedAt ?? slot.from, period),
      })),
    ),
  };
}

function heartRateAnswer(nights: HeldNight[], period: Period, context: RouteContext) {
  // Takes only what was measured between the start of a night's first phase and the end of its
  // last, which relies on the phases being in order of time. A night without phases asks for the
  // span from 0 to 0.
  const readings = nights.flatMap(({ phases }) =>
    held(context, 'heartRate', { from: phases[0]?.start ?? 0, to: phases.at(-1)?.end ?? 0 }),
  );
  const figures = (list: typeof readings) => ({
    mean: Math.round(mean(list.map(({ value }) => value))),
    min: lowest(list.map(({ min }) => min)),
    max: highest(list.map(({ max }) => max)),
  });
  const whole = figures(readings);
  return {
    mean_heart_rate: whole.mean,
    min_heart_rate: whole.min,
    max_heart_rate: whole.max,
    // Only a single night has a chart of it.
    heart_rate_chart_data:
      period.type === RangeType.Daily
        ? withExtremes(chartOf(readings, nightHours(period), figures).filter(({ max }) => max > 0))
        : [],
  };
}

/**
 * Sums up the nights of one slot as a single entry. Minutes and phases are those of all of them,
 * but id and rating come from the first alone. The id is the night's moment as text, which 'PUT
 * /sleep/rating' turns back into a number. A night that is only lent gets NOT_HELD, as there is no
 * record to rate.
 */
const nightsOfDay = (nights: HeldNight[], { from }: Span, period: Period) => {
  const [night] = nights;
  const phases = nights.flatMap((each) => each.phases);
  return {
    id: night?.lent ? NOT_HELD : String(night?.at ?? ''),
    rating: night?.rating ?? null,
    total_sleep_time: total(nights, 'total'),
    light_sleep_time: total(nights, 'light'),
    deep_sleep_time: total(nights, 'deep'),
    rem_sleep_time: total(nights, 'rem'),
    wake_up_time: total(nights, 'awake'),
    sleep_start_time: textOf(phases[0]?.start ?? from, period),
    sleep_end_time: textOf(phases.at(-1)?.end ?? from, period),
    records: phases.map(({ start, end, stage }) => ({
      start: textOf(start, period),
      end: textOf(end, period),
      sleep_type: stage,
    })),
  };
};

function sleepAnswer(nights: HeldNight[], period: Period, context: RouteContext) {
  const before = held(context, 'sleep', period.previous);
  // `total` is the time asleep, so the time awake is added to get the whole. With 400 minutes
  // asleep, all of them light, and 100 awake, the shares are 0.8 and 0.2. Without any minutes each
  // share is 0 instead of a division by zero.
  const inBed = total(nights, 'total') + total(nights, 'awake');
  const share = (minutes: Minutes) => (inBed > 0 ? total(nights, minutes) / inBed : 0);
  // A day is cut into hours for the other charts, but here it has to be one slot, the period
  // itself, so that the night is one entry with all its minutes.
  const days = period.type === RangeType.Daily ? { ...period, slots: [period] } : period;
  return {
    total_sleep_time: total(nights, 'total'),
    total_light_sleep_time: total(nights, 'light'),
    total_deep_sleep_time: total(nights, 'deep'),
    total_rem_sleep_time: total(nights, 'rem'),
    total_wake_up_time: total(nights, 'awake'),
    mean_sleep_time: usual(nights, 'total'),
    mean_light_sleep_time: usual(nights, 'light'),
    mean_deep_sleep_time: usual(nights, 'deep'),
    mean_rem_sleep_time: usual(nights, 'rem'),
    mean_wake_up_time: usual(nights, 'awake'),
    light_sleep_percentage: share('light'),
    deep_sleep_percentage: share('deep'),
    rem_sleep_percentage: share('rem'),
    wake_up_percentage: share('awake'),
    mean_sleep_score: usualScore(nights),
    previous_period_total_sleep_time: total(before, 'total'),
    previous_period_mean_sleep_time: usual(before, 'total'),
    previous_period_mean_sleep_score: usualScore(before),
    chart_data: chartOf(nights, days, (nightsOfSlot, slot) => nightsOfDay(nightsOfSlot, slot, period)),
    ...heartRateAnswer(nights, period, context),
    respiratory_rate_monitors_by_range_model: breathingAnswer(nights, period),
  };
}

export const sleepRoutes: Routes = {
  'POST /sleep_monitor': taking(UPLOAD, ({ sleep_monitor }, context) =>
    upload(
      context,
      'sleep',
      sleep_monitor.map((night) => [
        night.registered_at,
        { ...heldNight(night, night.respiratory_rate_records), rating: night.rating },
      ]),
    ),
  ),
  'PUT /sleep/rating': taking({ sleep_id: aText, rating: RATING }, ({ sleep_id, rating }, context) => {
    // The id is the night's moment in milliseconds, so a span of one millisecond from there finds
    // that night and no other.
    const at = Number(sleep_id);
    const [night] = held(context, 'sleep', { from: at, to: at + 1 });
    if (!night) return refusal(404, 'Noite não encontrada.');
    // Stores a copy with the new rating under the same moment, so the id stays valid.
    replace(context, 'sleep', at, { ...night, rating });
    return DONE;
  }),
  'POST /sleep_monitor_by_range': byPeriod(
    LENT_NIGHT,
    (period, context, { other_values = [], respiratory_rate_other_values = [] }) => {
      // `lent` marks the phone's copy, so that its answer carries no id to rate it by. A night
      // without breathing at its index gets an empty list.
      const lent = other_values.map((night, index) => ({
        ...heldNight(night, respiratory_rate_other_values[index]?.records),
        lent: true,
      }));
      return sleepAnswer(held(context, 'sleep', period, lent), period, context);
    },
  ),
  'POST /sleep_respiratory_rate_by_range': byPeriod(
    { other_values: ifGiven(LENT_BREATHING) },
    (period, context, { other_values = [] }) => {
      // Breathing arrives here without its night, so each entry becomes a bare night that can be
      // held alongside the stored ones.
      const lent = other_values.map(({ registered_at, records }) => ({
        ...NO_NIGHT,
        at: momentOf(registered_at),
        breathing: breathingOf(records),
      }));
      return breathingAnswer(held(context, 'sleep', period, lent), period);
    },
  ),
};
