/** Whether the table has an entry of its own under the key: a model or activity that it doesn't know has none. */
export const checkTypeObjectKey = <Table extends object>(
  table: Table,
  key: PropertyKey,
): key is keyof Table => Object.hasOwn(table, key);
