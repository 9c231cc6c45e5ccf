type QueryValue = string | number | boolean | undefined;

/** A path with its query: values are encoded, those that are undefined left out, and a list repeats its name. */
export function address(path: string, query: Record<string, QueryValue | QueryValue[]>) {
  const pairs = Object.entries(query).flatMap(([name, value]) =>
    [value]
      .flat()
      .filter((item) => item !== undefined)
      .map((item) => `${name}=${encodeURIComponent(item)}`),
  );
  return `${path}?${pairs.join('&')}`;
}
