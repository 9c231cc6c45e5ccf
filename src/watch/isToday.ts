import { dayjs } from 'ui-kit/base';

/**
 * Goes by the date that the watch wrote. By the moment, a flight to the west turns today into yesterday: it would be
 * uploaded unfinished, and the backend takes no record twice.
 */
export const isToday = ({ date }: { date: string }) => date.startsWith(dayjs().format('YYYY-MM-DD'));
