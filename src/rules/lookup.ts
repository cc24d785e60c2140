/** A table's own row. Keys come from outside, and "toString" is no hero. */
export function ownRow<T>(
  table: Readonly<Record<string, T>> | undefined,
  key: string,
): T | undefined {
  return table && Object.hasOwn(table, key) ? table[key] : undefined;
}
