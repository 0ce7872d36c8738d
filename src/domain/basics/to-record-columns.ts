/*
 * Turns rows into columns, in which a repeated value can be held once and pointed to by its index.
 * toRecordColumns sends each field through toColumn, which hands the distinct values to
 * toColumnValues; that one splits nested records and lists again, so the three call one another
 * until plain values are left.
 */
import { type Column, type ColumnValues, noPlace, nullPlace, type RecordColumns } from './record-columns'
import { isFiniteNumber, isRecord } from './unknown-values'

/** As JSON has them. */
const namesOf = (record: object) => Object.keys(record).filter((name) => Reflect.get(record, name) !== undefined)

const isMapOfRecords = (record: object) => Object.values(record).every(isRecord)

function toColumnValues(values: unknown[]): ColumnValues {
  if (values.length === 0) return values
  if (values.every(Array.isArray) && values.some((list) => list.some(isRecord)))
    return { lengths: values.map((list) => list.length), members: toColumn(values.flat()) }
  if (!values.every(isRecord)) return values
  if (!values.every(isMapOfRecords)) return toRecordColumns(values)
  return { keys: toColumn(values.map(namesOf)), members: toColumn(values.flatMap(Object.values)) }
}

function toColumn(values: readonly unknown[]): Column {
  // Equal means the same JSON text, so records with their keys in another order count as
  // different. ['a', 'b', 'a'] gives the distinct values a and b with the places 0, 1, 0.
  const placeByJson = new Map<string, number>()
  const distinct: unknown[] = []
  const places = values.map((value) => {
    if (value === undefined) return noPlace
    if (value === null) return nullPlace
    const json = JSON.stringify(value)
    const place = placeByJson.get(json) ?? distinct.push(value) - 1
    placeByJson.set(json, place)
    return place
  })
  // Without places where each has its own, and for most numbers, which are hardly longer than a place.
  if (distinct.length === values.length) return [toColumnValues(distinct)]
  // 60, 60, 80 takes 8 characters as it stands against 11 for 60,80,0,0,1, so it stays plain.
  if (values.every(isFiniteNumber) && `${values}`.length <= `${distinct},${places}`.length) return [[...values]]
  return [toColumnValues(distinct), places]
}

export function toRecordColumns<Row extends object>(rows: readonly Row[]): RecordColumns<Row> {
  const model: Partial<Row> = {}
  const columns: RecordColumns<Row>['columns'] = []
  for (const name of new Set(rows.flatMap(namesOf)) as Set<keyof Row>) {
    const column = toColumn(rows.map((row) => row[name]))
    const [values, places] = column
    // A key in the model tells that no row lacks the field; where some row does, the name is left
    // out.
    if (!places?.includes(noPlace)) model[name] = null as Row[keyof Row]
    const isSame = places ? places.every((place) => place === places[0]) : rows.length === 1
    if (isSame && Array.isArray(values)) model[name] = (values[0] ?? null) as Row[keyof Row]
    else columns.push([name, ...column])
  }
  return { count: rows.length, model: model as Row, columns }
}
