/** 5 and 30 as 5'30". Seconds below ten have one digit. */
export const formatActivityPace = (minutes = 0, seconds = 0) =>
  `${minutes || 0}'${seconds ? String(seconds).slice(0, 2) : '00'}"`;
