import dayjs from 'dayjs';
import ptBr from 'dayjs/locale/pt-br';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import isBetween from 'dayjs/plugin/isBetween';
import utc from 'dayjs/plugin/utc';
import { Months } from './history';

dayjs.extend(utc);
dayjs.extend(customParseFormat);
dayjs.extend(isBetween);

const KIT_LOCALE = 'brevano-ui-pt-br-cap';

/** Defines the kit's locale, Brazilian Portuguese with capitalised names, and makes it the default of every date. */
export function initCustomLocales() {
  dayjs.locale({
    ...ptBr,
    name: KIT_LOCALE,
    months: [...Months],
    monthsShort: ['Jan', 'Fev', 'Mar', 'Abr', 'Mai', 'Jun', 'Jul', 'Ago', 'Set', 'Out', 'Nov', 'Dez'],
    weekdaysShort: ['Dom', 'Seg', 'Ter', 'Qua', 'Qui', 'Sex', 'Sáb'],
  });
}

initCustomLocales();

export { dayjs };

/** A date whose names come from the kit's locale, whatever the default is. */
export const getLocalMoment = (date: dayjs.ConfigType) => dayjs(date).locale(KIT_LOCALE);

const twoDigits = (value: number) => String(value).padStart(2, '0');

export function separateMinutesIntoHourMinutes(minutes: number) {
  const total = Math.abs(minutes);
  const wholeHours = Math.floor(total / 60);
  const restMinutes = Math.floor(total % 60);
  return {
    hours: minutes < 0 && wholeHours > 0 ? -wholeHours : wholeHours,
    minutes: restMinutes,
    formattedMinutes: twoDigits(restMinutes),
  };
}

export const separateSecondsIntoHourMinutes = (seconds: number) =>
  separateMinutesIntoHourMinutes(Math.round(seconds / 60));

/** 425 as "7h05". */
export function formatMinutesToHoursMinutes(minutes: number) {
  const { hours, formattedMinutes } = separateMinutesIntoHourMinutes(minutes);
  return `${hours}h${formattedMinutes}`;
}

/** 3725 as "01:02:05"; a day and more starts again at zero. */
export const formatSecondsToHourFormat = (seconds: number) =>
  dayjs.utc(Math.floor(seconds) * 1000).format('HH:mm:ss');

/** 90061 as "25:01:01": a sum of times is no time of the day. */
export const formatDuration = (seconds: number) =>
  twoDigits(Math.floor(seconds / 3600)) + formatSecondsToHourFormat(seconds).slice(2);
