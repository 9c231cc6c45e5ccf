/*
 * Takes in heart rate and stress readings uploaded by a watch, and answers what they come to over
 * a period. An upload is flattened into pairs of a moment's text and the reading to keep, which go
 * to the shared records under their kind. A query by range reads those records back along with the
 * values that the phone sends, then puts one averaging function to the period, to the one before
 * it and to each slot of the chart. Stress differs from heart rate in adding the share and hours
 * of its levels.
 */
import type { AverageReading } from '../../life/dayOf';
import { highest, lowest, mean } from '../../life/figures';
import { HOUR } from '../../life/moments';
import { aMoment, aNumber, aWatchMoment, ifGiven, taking } from '../demands';
import type { Routes } from '../routes';
import { held, upload } from './heldRecords';
import { byPeriod, chartOf, inDays, momentOf, type Period, spanOf } from './periods';

/** A longer period's mean is that of its days, however often each was measured. */
const average = (readings: AverageReading[], period: Period) => ({
  mean: Math.round(mean(inDays(readings, period).map((day) => mean(day.map(({ value }) => value))))),
  min: lowest(readings.map(({ min }) => min)),
  max: highest(readings.map(({ max }) => max)),
});

/** Each with its lowest value, and the one above its highest. */
const STRESS_LEVELS = [
  ['relaxed', 1, 30],
  ['low_stress', 30, 60],
  ['medium_stress', 60, 80],
  ['high_stress', 80, 100],
] as const;

function averageStress(readings: AverageReading[], period: Period) {
  // Counts distinct clock hours, not readings: 08:00, 08:20 and 09:00 make two hours.
  const hours = new Set(readings.map(({ at }) => Math.floor(at / HOUR))).size;
  const levels = STRESS_LEVELS.flatMap(([level, from, to]) => {
    // The mean of ones and zeros is a share from 0 to 1. A level includes its lower bound but not
    // its upper, so 60 counts as medium_stress and not also as low_stress. With a share of 0.25
    // over 3 hours, the hours come to 0.75, rounded to 0.8.
    const share = mean(readings.map(({ value }) => (value >= from && value < to ? 1 : 0)));
    return [
      [`${level}_percentage`, share],
      [`${level}_hours`, Math.round(share * hours * 10) / 10],
    ];
  });
  return { ...average(readings, period), ...Object.fromEntries(levels) };
}

const OTHER_VALUES = { other_values: ifGiven([{ timestamp: aWatchMoment, value: aNumber }]) };

const readingsByPeriod = (kind: 'heartRate' | 'stress', averageOf: typeof average) =>
  byPeriod(OTHER_VALUES, (period, context, { other_values = [] }) => {
    // What the phone sends is a single measurement, so its value also stands as its own lowest and
    // highest.
    const readings = held(
      context,
      kind,
      period,
      other_values.map(({ timestamp, value }) => ({
        at: momentOf(timestamp),
        value,
        min: value,
        max: value,
      })),
    );
    return {
      ...averageOf(readings, period),
      previous_period_mean: averageOf(held(context, kind, period.previous), period).mean,
      chart_data: chartOf(readings, period, (readingsOfSlot) => {
        // A slot of the chart calls its mean `value`; whatever else the averaging gives, such as
        // the stress levels, passes through unchanged.
        const { mean: value, ...others } = averageOf(readingsOfSlot, period);
        return { value, ...others };
      }),
    };
  });

const HEART_RATE_UPLOAD = {
  heartRateMonitor: [
    { date: aMoment, avgValues: [{ registeredAt: aMoment, heartRate: aNumber, max: aNumber, min: aNumber }] },
  ],
} as const;

const STRESS_UPLOAD = {
  stress_monitor: [
    { date: aMoment, avgValues: [{ registered_at: aMoment, stress: aNumber, max: aNumber, min: aNumber }] },
  ],
} as const;

/**
 * The `date` of an uploaded group is demanded but then dropped: each reading is placed by its own
 * moment.
 */
export const readingRoutes: Routes = {
  'POST /heart_rate_monitor': taking(HEART_RATE_UPLOAD, ({ heartRateMonitor }, context) =>
    upload(
      context,
      'heartRate',
      heartRateMonitor
        .flatMap(({ avgValues }) => avgValues)
        .map(({ registeredAt, heartRate, max, min }) => [
          registeredAt,
          { at: momentOf(registeredAt), value: heartRate, max, min },
        ]),
    ),
  ),
  'GET /heart_rate_monitor': ({ query }, context) => ({
    status: 200,
    body: held(context, 'heartRate', spanOf(query)).map(({ at, value, max, min }) => ({
      registeredAt: new Date(at).toISOString(),
      heartRate: value,
      max,
      min,
    })),
  }),
  'POST /heart_rate_monitor_by_range': readingsByPeriod('heartRate', average),

  'POST /stress_monitor': taking(STRESS_UPLOAD, ({ stress_monitor }, context) =>
    upload(
      context,
      'stress',
      stress_monitor
        .flatMap(({ avgValues }) => avgValues)
        .map(({ registered_at, stress, max, min }) => [
          registered_at,
          { at: momentOf(registered_at), value: stress, max, min },
        ]),
    ),
  ),
  'POST /stress_monitor_by_range': readingsByPeriod('stress', averageStress),
};
