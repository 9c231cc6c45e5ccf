/*
 * Turns days of oxygen samples into figures for a day or a week: one set for the whole period and
 * one for each hour or day in it. The slots are laid out from the start date first and filled
 * afterwards, so a slot without samples still appears, with zeros.
 */
import { dayjs } from 'ui-kit/base';
import type { OxygenationHistory } from './mappers';

/** In percent; all 0 where nothing was measured. */
type Figures = { mean: number; min: number; max: number };

export interface Spo2ByRange extends Figures {
  /** The 24 hours of a day or the 7 days of a week, in whole numbers. */
  items: (Figures & { date: Date })[];
}

type Samples = OxygenationHistory['spo2Data'];

function figuresOf(samples: Samples): Figures {
  if (samples.length === 0) return { mean: 0, min: 0, max: 0 };
  // A value that isn't a number counts as 0 and so pulls down the mean and the minimum.
  const values = samples.map(({ spo2Value }) => Number(spo2Value) || 0);
  const sum = values.reduce((total, value) => total + value);
  return { mean: sum / values.length, min: Math.min(...values), max: Math.max(...values) };
}

/**
 * Rounds for the slots only: samples of 95 and 98 give 97 here, while the whole period keeps 96.5.
 */
function bucket(start: dayjs.Dayjs, samples: Samples) {
  const { mean, min, max } = figuresOf(samples);
  return { date: start.toDate(), mean: Math.round(mean), min: Math.round(min), max: Math.round(max) };
}

const samplesOn = (day: dayjs.Dayjs, days: OxygenationHistory[]) =>
  days.find(({ datetime }) => day.isSame(datetime, 'day'))?.spo2Data ?? [];

export function formatOxygenationByHourOfDay(
  days: OxygenationHistory[],
  start: dayjs.ConfigType,
): Spo2ByRange {
  const midnight = dayjs(start).startOf('day');
  const samples = samplesOn(midnight, days);
  const hours = Array.from({ length: 24 }, (): Samples => []);
  // The hour is that of the phone's clock. A date that can't be parsed has the hour NaN, finds no
  // slot and is skipped.
  for (const sample of samples) hours[dayjs(sample.date).hour()]?.push(sample);
  return {
    ...figuresOf(samples),
    items: hours.map((ofHour, hour) => bucket(midnight.hour(hour), ofHour)),
  };
}

export function formatOxygenationByDayOfWeek(
  days: OxygenationHistory[],
  start: dayjs.ConfigType,
): Spo2ByRange {
  const week = Array.from({ length: 7 }, (_, index) => dayjs(start).startOf('day').add(index, 'day'));
  return {
    ...figuresOf(days.flatMap(({ spo2Data }) => spo2Data)),
    items: week.map((day) => bucket(day, samplesOn(day, days))),
  };
}
