/** What a user wanted a value to be, and when: from his leaving the screen until he was told what became of it. */
interface Wish {
  by: string;
  value: string | undefined;
  began: number;
  /** Nothing for one that may still be carried out. */
  ended?: number;
  isGranted?: boolean;
}

/** What the users of one account have changed, by the names of the values. */
export class Wishes {
  private readonly wishes = new Map<string, Wish[]>();

  /** Answers how to tell what became of it. */
  add(name: string, by: string, value: string | undefined) {
    const wish: Wish = { by, value, began: Date.now() };
    this.wishes.set(name, [...(this.wishes.get(name) ?? []), wish]);
    return () => Object.assign(wish, { ended: Date.now(), isGranted: true });
  }

  forget(start: string) {
    for (const name of this.wishes.keys()) if (name.startsWith(start)) this.wishes.delete(name);
  }

  get names() {
    return [...this.wishes.keys()];
  }

  /** The values that may stand now. None is told while no wish was granted for certain. */
  allowed(name: string) {
    const wishes = this.wishes.get(name) ?? [];
    const granted = wishes.filter(({ isGranted }) => isGranted);
    const isOutdated = ({ by, began, ended = Number.POSITIVE_INFINITY }: Wish) =>
      granted.some((other) => other.began > ended || (other.by === by && other.began > began));
    return granted.length > 0
      ? wishes.filter((wish) => !isOutdated(wish)).map(({ value }) => value)
      : undefined;
  }
}
