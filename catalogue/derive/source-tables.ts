/** The source is checked before anything is derived from it, so a missing key here is a fault of the check. */
export function entryOf<Entry>(table: Readonly<Record<string, Entry>>, key: string): Entry {
  const entry = table[key]
  if (entry === undefined) throw new Error(`The catalogue source has no "${key}"`)
  return entry
}

/** A table with the same keys. Positions count from 1; an entry that gives undefined is left out. */
export function mapTable<Entry, Result>(
  table: Readonly<Record<string, Entry>>,
  derive: (entry: Entry, key: string, position: number) => Result | undefined,
): Record<string, Result> {
  const results: Record<string, Result> = {}
  for (const [index, [key, entry]] of Object.entries(table).entries()) {
    const result = derive(entry, key, index + 1)
    if (result !== undefined) results[key] = result
  }
  return results
}

export function keysWhere<Entry>(table: Readonly<Record<string, Entry>>, test: (entry: Entry) => boolean): string[] {
  return Object.entries(table).flatMap(([key, entry]) => (test(entry) ? [key] : []))
}
