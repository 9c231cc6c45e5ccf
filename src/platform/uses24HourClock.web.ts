/** A browser tells only what is usual in its language. */
export const uses24HourClock = () =>
  !new Intl.DateTimeFormat(undefined, { hour: 'numeric' }).resolvedOptions().hour12;
