import type { Spo2Day } from '@/bridge/records';
import { figure, nullable, required, type Shaped, text } from '@/bridge/shape';
import { SMART_WATCH_SLUG } from '@/core/constants/deviceModels';
import { inWireForm } from '@/core/time';
import { Smartwatch } from '@/watch/Smartwatch';

/** A day of blood-oxygen samples, in percent. */
export const oxygenationHistory = {
  /** The paired watch: its model in a day from the watch, its slug in one from the backend. */
  provider: nullable(text),
  /** In a day from the backend "YYYY-MM-DD". */
  datetime: text,
  // The card does without the time of a sample.
  spo2Data: [{ date: text, spo2Value: required(figure) }],
} as const;
export type OxygenationHistory = Shaped<typeof oxygenationHistory>;

/** A sample under the backend's names. */
export type OxygenationSample = { registered_at: string; oxygenation: number };

export const mapBrevanoOxygenationHistoryDayToOxygenationHistory = (day: Spo2Day): OxygenationHistory => ({
  provider: Smartwatch.getLastPairedDeviceModel(),
  datetime: inWireForm(day.date),
  spo2Data: day.items,
});

export const mapOxygenationHistoryArrayToCreateOxygenationMonitorsRequest = (days: OxygenationHistory[]) => ({
  oxygenation_monitor: days.flatMap(({ spo2Data }) =>
    spo2Data.map(({ date, spo2Value }) => ({ registered_at: inWireForm(date), oxygenation: spo2Value })),
  ),
});

/** Sorts the backend's samples into the days of the phone's calendar. */
export function mapApiOxygenationHistoryItemToOxygenationHistoryArray(samples: OxygenationSample[]) {
  const provider = SMART_WATCH_SLUG[String(Smartwatch.getLastPairedDeviceModel())] ?? null;
  const days = new Map<string, OxygenationHistory>();
  for (const { registered_at, oxygenation } of samples) {
    const date = inWireForm(registered_at);
    const datetime = date.slice(0, 'YYYY-MM-DD'.length);
    const day = days.get(datetime) ?? { provider, datetime, spo2Data: [] };
    day.spo2Data.push({ date, spo2Value: oxygenation });
    days.set(datetime, day);
  }
  return [...days.values()];
}
