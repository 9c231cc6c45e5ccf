/** "YYYY-MM-DD", as the watch wrote it: in another time zone the moment may fall on another day. */
export const dayWritten = (date: string) => date.slice(0, 'YYYY-MM-DD'.length);
