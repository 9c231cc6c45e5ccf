type Options<Key, Entry> = {
  values: readonly Entry[];
  /** The key of an entry, or the keys of an entry that serves several. */
  extractKey: (entry: Entry) => Key | readonly Key[];
  /** What a key without an entry gets. */
  defaultValue?: Entry;
};

/** A fixed lookup, as the app's tables by watch model are. */
export class GenericMapWithDefault<Key, Entry> {
  private readonly entries: Map<unknown, Entry>;
  private readonly defaultValue?: Entry;

  constructor({ values, extractKey, defaultValue }: Options<Key, Entry>) {
    this.entries = new Map(values.flatMap((entry) => [extractKey(entry)].flat().map((key) => [key, entry])));
    this.defaultValue = defaultValue;
  }

  get(key: unknown): Entry | undefined {
    return this.entries.get(key) ?? this.defaultValue;
  }
}
