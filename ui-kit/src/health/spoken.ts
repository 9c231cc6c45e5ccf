import { separateMinutesIntoHourMinutes } from '../base/dates';

/** A number and what it counts, for screen readers: "1 hora", "2 horas". */
export const spokenCount = (count: number, thing: string) => `${count} ${thing}${count === 1 ? '' : 's'}`;

/** 425 as "7 horas e 5 minutos". */
export function spokenMinutes(total: number) {
  const { hours, minutes } = separateMinutesIntoHourMinutes(total);
  if (hours === 0) return spokenCount(minutes, 'minuto');
  return spokenCount(hours, 'hora') + (minutes > 0 ? ` e ${spokenCount(minutes, 'minuto')}` : '');
}
