/** A failure may be an error, an answer of the backend, a text or nothing. No record in it gets into the log. */
export function reasonOf(failure: unknown): string {
  const { message, data } = Object(failure);
  return message ?? data?.title ?? String(failure ?? '');
}
