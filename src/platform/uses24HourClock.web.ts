let isUsual: boolean | undefined;

/** A browser tells only what is usual in its language, and takes its time for it: it is asked once. */
export function uses24HourClock() {
  isUsual ??= !new Intl.DateTimeFormat(undefined, { hour: 'numeric' }).resolvedOptions().hour12;
  return isUsual;
}
