import { useState } from 'react';
import { dayjs } from 'ui-kit/base';
import { useToday } from 'ui-kit/health';
import type { DayPlan } from '@/bridge/records';
import { getTotalWeeks, isInWeek } from '@/exercise/runningPlanTexts';

/** The date that the user looks at, and the plan's day that he can act on: today's, as far as the plan has one. */
export function useSelectedDay(days: DayPlan[]) {
  const today = dayjs(useToday()).format('YYYY-MM-DD');
  const [chosen, setChosen] = useState<string>();
  const [lastDay, setLastDay] = useState<DayPlan>();

  const weeks = getTotalWeeks(days);
  const first = weeks.some((week) => isInWeek(week, today)) ? today : weeks[0]?.startOfWeek;
  const date = chosen ?? first ?? today;
  const day = days.find((day) => day.date === date) ?? lastDay;

  return {
    today,
    date,
    day,
    /** A date that the plan doesn't know leaves the user the day that he had. */
    select(date: string) {
      setLastDay(day);
      setChosen(date);
    },
  };
}
