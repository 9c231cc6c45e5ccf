import { dayjs } from 'ui-kit/base';
import type { WatchHistoryDay } from '@/bridge/records';
import type { Reader, Shape, Shaped } from '@/bridge/shape';
import { startAll } from '@/core/async';
import type { ReadingsQuery } from '@/core/backend/ranges';
import { DEBUG } from '@/core/consoleFormats';
import { useTodaySnapshot } from '@/watch/useTodaySnapshot';
import { useOtherValues } from './useOtherValues';
import { useRangeHistory } from './useRangeHistory';

interface ReadingKind<Averaged, Other, OtherValue, Figures extends Shape, Uploader extends unknown[]> {
  /** What the console calls it. */
  name: string;
  /** Where the days of the last sync and today's figures outlive a restart. */
  keys: { lastSync: string; today: string };
  /** Of a day as the watch tells it. */
  day: Reader<WatchHistoryDay<Averaged, Other>>;
  /** Of a period's figures. */
  shape: Figures;
  readFromWatch: () => Promise<WatchHistoryDay<Averaged, Other>[]>;
  /** Also gets what `syncHistoryData` is called with. */
  upload: (days: WatchHistoryDay<Averaged, Other>[], ...uploader: Uploader) => Promise<void>;
  getByRange: (query: ReadingsQuery<OtherValue>) => Promise<Shaped<Figures> & { chartData: object[] }>;
  /** How a reading that isn't averaged yet goes with a question. */
  otherValue: (reading: Other) => OtherValue;
}

/** The way of a kind of reading from the watch to the backend, and back as the figures of a period. */
export function useReadingHistory<
  Averaged,
  Other extends { timestamp: string },
  OtherValue,
  const Figures extends Shape,
  Uploader extends unknown[],
>(kind: ReadingKind<Averaged, Other, OtherValue, Figures, Uploader>) {
  const snapshot = useTodaySnapshot(kind.keys.today, kind.shape);
  const otherValues = useOtherValues(kind.keys.lastSync, kind.day);
  const { getAnnualHistory, ...queries } = useRangeHistory(
    kind.getByRange,
    () => {
      const readings = otherValues.get();
      return readings && { other_values: readings.map(kind.otherValue) };
    },
    () => otherValues.get()?.[0]?.timestamp,
  );

  async function setHomeCard() {
    const today = dayjs();
    const values = await queries.getDailyHistory(today);
    // An answer that comes after midnight would pass for the new day's.
    if (!dayjs().isSame(today, 'day')) return;
    if (values.chartData.length > 0) snapshot.receive(values);
    else snapshot.reset();
  }

  async function syncHistoryData(...uploader: Uploader) {
    const days = await kind.readFromWatch();
    otherValues.receive(days);
    await kind.upload(days, ...uploader);
    await setHomeCard();
    console.log(DEBUG.BgYellow, `${kind.name} History Sincronizado com sucesso!`);
  }

  return {
    today: snapshot.today,
    /** What every kind's store offers as it is. */
    actions: { ...queries, syncHistoryData },
    getAnnualHistory,
    load: async () => startAll([snapshot.load, otherValues.load]),
    reset: () => startAll([snapshot.reset, otherValues.reset]),
  };
}
