export type Selectable = { checked: boolean };

export type SelectionSection<Item> = { title: string; data: Item[] };

/** The entries under their titles, which come in the order of their first entries. */
export function groupByTitle<Item>(items: Item[], titleOf: (item: Item) => string): SelectionSection<Item>[] {
  const sections = new Map<string, Item[]>();
  for (const item of items) {
    const title = titleOf(item);
    const section = sections.get(title);
    if (section) section.push(item);
    else sections.set(title, [item]);
  }
  return [...sections].map(([title, data]) => ({ title, data }));
}

/** The list after a press on one of its entries. Where only one can be chosen, it takes the place of the one that was. */
export function pressItem<Item extends Selectable>(items: Item[], pressed: number, selectOnlyOne: boolean) {
  const chosen = selectOnlyOne ? items.findIndex(({ checked }) => checked) : pressed;
  return items.map((item, index) => {
    if (index === pressed) return { ...item, checked: chosen !== pressed || !item.checked };
    return index === chosen ? { ...item, checked: false } : item;
  });
}
