import { getCalendars } from 'expo-localization';

/** What the phone's owner has chosen at this moment. */
export const uses24HourClock = () => getCalendars()[0]?.uses24hourClock ?? true;
