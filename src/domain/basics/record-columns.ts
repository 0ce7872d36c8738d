/**
 * Many like records as JSON that names each field once and holds each of its values once, at every depth. It is a
 * seventh as long for a diary, and the records that come back share their equal parts, so those must never be changed
 * in place.
 */
export interface RecordColumns<Row> {
  count: number
  /**
   * The fields that every record has, and null for those in which they differ. Always in the records' own order: the
   * engine keeps one layout for records with the same fields in the same order, and is many times slower over several.
   */
  model: Row
  columns: [name: keyof Row, ...Column][]
}

/** For each record the place of its value, or one of the two below. Without places, each has a value of its own. */
export type Column = [values: ColumnValues, places?: number[]]

export const noPlace = -1
export const nullPlace = -2

export type ColumnValues =
  | unknown[]
  | RecordColumns<Record<string, unknown>>
  /** Lists of records, one after the other. */
  | { lengths: number[]; members: Column }
  /** Maps of records, one after the other. */
  | { keys: Column; members: Column }

function toLists(lengths: readonly number[], members: readonly unknown[]): unknown[][] {
  let taken = 0
  return lengths.map((length) => {
    taken += length
    return members.slice(taken - length, taken)
  })
}

function toMaps(keyLists: readonly (readonly string[])[], members: readonly unknown[]): Record<string, unknown>[] {
  let taken = 0
  return keyLists.map((keys) => {
    const map: Record<string, unknown> = {}
    for (const key of keys) map[key] = members[taken++]
    return map
  })
}

function distinctValuesOf(values: ColumnValues): unknown[] {
  if (Array.isArray(values)) return values
  if ('lengths' in values) return toLists(values.lengths, membersOf(values.members))
  if ('keys' in values) return toMaps(membersOf(values.keys) as string[][], membersOf(values.members))
  return fromRecordColumns(values)
}

function membersOf([values, places]: Column): unknown[] {
  const distinct = distinctValuesOf(values)
  return places ? places.map((place) => (place === nullPlace ? null : distinct[place])) : distinct
}

// Plain loops over one column at a time: at a start this runs before the engine has optimised anything.
export function fromRecordColumns<Row extends object>({ count, model, columns }: RecordColumns<Row>): Row[] {
  const rows: Row[] = []
  for (let position = 0; position < count; position++) rows.push({ ...model })
  for (const [name, packed, places] of columns) {
    const values = distinctValuesOf(packed) as Row[keyof Row][]
    for (let position = 0; position < count; position++) {
      const place = places ? (places[position] as number) : position
      const row = rows[position] as Row
      if (place >= 0) row[name] = values[place] as Row[keyof Row]
      else if (place === nullPlace) row[name] = null as Row[keyof Row]
    }
  }
  return rows
}
