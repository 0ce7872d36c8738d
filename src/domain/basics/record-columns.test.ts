import { expect, test } from 'vitest'
import { fromRecordColumns } from './record-columns'
import { toRecordColumns } from './to-record-columns'

test.each<[string, Record<string, unknown>[]]>([
  ['no records', []],
  ['equal and differing fields', [7, 7, 8].map((id) => ({ id, unit: 'kg', load: { value: id / 2 }, flags: [] }))],
  ['a field that the first lacks', [{ id: 1 }, { id: 2, note: null }, { id: 3, note: 'Heavy' }]],
  ['a field that only the first has', [{ id: 1, revision: 0 }, { id: 2 }]],
  ['values that only look alike', [{ id: 1 }, { id: '1' }, { id: null }, { id: 'null' }]],
])('%s come back through JSON as they were', (_, rows) => {
  expect(fromRecordColumns(JSON.parse(JSON.stringify(toRecordColumns(rows))))).toStrictEqual(rows)
})
