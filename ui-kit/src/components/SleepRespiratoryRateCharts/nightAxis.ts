import { startOfBar, type TimeAxis } from '../../health/chart/axes';
import type { RespiratoryRatePeriod } from './respiratoryRatePeriod';

/** Of a night without readings. */
const NO_READINGS = { first: 1, last: 7, labels: ['00:00', '06:00'] };

/** The backend begins a night at 20:00 of the evening before: that hour has the first place. */
const placeOf = (date: string) => ((startOfBar(date).hour() + 4) % 24) + 1;

function readingsOf(night?: RespiratoryRatePeriod | null) {
  const measured = night?.chartData.filter(({ value }) => value > 0) ?? [];
  const [firstHour, lastHour] = [measured[0]?.startDate, measured.at(-1)?.startDate];
  if (!firstHour || !lastHour) return NO_READINGS;

  let { firstRegisteredDate: from, lastRegisteredDate: to } = night ?? {};
  // Readings from before 20:00 or after 20:00 of the next evening are in none of the night's hours.
  if (!from || placeOf(from) > placeOf(firstHour)) from = firstHour;
  if (!to || placeOf(to) < placeOf(lastHour)) to = lastHour;
  const first = placeOf(from);
  return {
    first,
    last: Math.max(placeOf(to), first + 1),
    labels: [from, to].map((date) => startOfBar(date).format('HH:mm')),
  };
}

/** From the hour of a night's first reading to that of its last. */
export function nightAxis(night?: RespiratoryRatePeriod | null): TimeAxis {
  const { first, last, labels } = readingsOf(night);
  const room = 0.1 * (last - first + 1);
  return { range: [first - room, last + room], at: [first, last], labels };
}
