import type { RecordColumns } from './record-columns'

function columnOf<Row>(rows: readonly Row[], name: keyof Row): RecordColumns<Row>['columns'][number] {
  const placeByJson = new Map<string, number>()
  const values: Row[keyof Row][] = []
  const places = rows.map(({ [name]: value }) => {
    if (value === undefined) return -1
    const json = JSON.stringify(value)
    if (!placeByJson.has(json)) placeByJson.set(json, values.push(value) - 1)
    return placeByJson.get(json) ?? -1
  })
  return { name, values, places }
}

export function toRecordColumns<Row extends object>(rows: readonly Row[]): RecordColumns<Row> {
  const names = new Set(rows.flatMap((row) => Object.keys(row) as (keyof Row)[]))
  const columns = [...names].map((name) => columnOf(rows, name))
  const first: Partial<Row> = {}
  for (const { name, values, places } of columns) if (!places.includes(-1)) first[name] = values[0]
  return { count: rows.length, first, columns: columns.filter(({ places }) => places.some((place) => place !== 0)) }
}
