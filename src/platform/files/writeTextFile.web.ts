/** A browser has no files of its own: the address holds the text itself. */
export const writeTextFile = async (_name: string, text: string) =>
  `data:text/plain;charset=utf-8,${encodeURIComponent(text)}`;
