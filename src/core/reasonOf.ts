/** A failure may be an error, an answer of the backend, a text or nothing. No record in it gets into the log. */
export function reasonOf(failure: unknown): string {
  const { message, title, data } = Object(failure);
  return message ?? title ?? data?.title ?? String(failure ?? '');
}

/** A crash report takes only errors. */
export const asError = (failure: unknown) =>
  failure instanceof Error ? failure : new Error(reasonOf(failure));
