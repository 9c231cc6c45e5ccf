import { useState } from 'react';
import { BrevanoSleepRatingCard, toastCustomError } from 'ui-kit';
import { useSleepHistoryContext } from '@/container';
import { actionsOf } from '@/core/store';
import type { SleepByRange, SleepNight } from '@/sync/histories/sleep/SleepByRange';
import { HELD_BACK_ID } from '@/sync/histories/sleepHistory';
import type { Period } from '../shared/usePeriod';

const OPTIONS = [
  { id: 1, legend: 'Relaxado' },
  { id: 2, legend: 'Sonolento' },
  { id: 3, legend: 'Cansado' },
];

type SleepRatingProps = Pick<Period<SleepByRange>, 'start' | 'loading' | 'refresh'> & {
  night: SleepNight;
};

/** How its sleeper felt after the night: shown as soon as he says so, and taken back when it can't be saved. */
export function SleepRating({ night, start, loading, refresh }: SleepRatingProps) {
  const { updateSleepRatingDaily } = useSleepHistoryContext(actionsOf);
  const [given, setGiven] = useState<{ rating: number; hasFailed?: boolean }[]>([]);
  // A night that the phone still holds takes its rating up with it later.
  const shown = given.findLast(({ hasFailed }) => !hasFailed || night.id === HELD_BACK_ID);

  async function rate(rating: number) {
    const own = { rating };
    setGiven((earlier) => [...earlier, own]);
    try {
      await updateSleepRatingDaily(night.id, rating, start.format('YYYY-MM-DD'));
    } catch {
      toastCustomError({ title: 'Não foi possível salvar sua classificação.' });
      setGiven((all) => all.map((each) => (each === own ? { ...own, hasFailed: true } : each)));
    }
    // A night that has gone up with its rating has an id now.
    refresh();
  }

  return (
    <BrevanoSleepRatingCard
      rating={shown?.rating ?? (night.rating || undefined)}
      ratingOptions={OPTIONS}
      onSave={rate}
      disabled={loading}
    />
  );
}
