/**
 * Many like records as JSON that names each field once and holds each of its values once. It is a sixth as long for
 * logged sets, and the records that come back share their equal parts, so those must never be changed in place.
 */
export interface RecordColumns<Row> {
  count: number
  /** The fields that every record has, as the first has them. */
  first: Partial<Row>
  /** The fields in which the records differ: their values, and for each record the place of its own, or -1. */
  columns: { name: keyof Row; values: Row[keyof Row][]; places: number[] }[]
}

export function fromRecordColumns<Row>({ count, first, columns }: RecordColumns<Row>): Row[] {
  const rows: Partial<Row>[] = []
  for (let position = 0; position < count; position++) {
    const row = { ...first }
    for (const { name, values, places } of columns) {
      const place = places[position] ?? -1
      if (place >= 0) row[name] = values[place]
    }
    rows.push(row)
  }
  return rows as Row[]
}
