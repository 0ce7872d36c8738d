import fc from 'fast-check'
import { expect, test } from 'vitest'
import { fromRecordColumns } from './record-columns'
import { toRecordColumns } from './to-record-columns'

const throughJson = (rows: object[]): object[] => fromRecordColumns(JSON.parse(JSON.stringify(toRecordColumns(rows))))

const set = (id: number, fields = {}) => ({
  id,
  load: { value: id / 2, unit: 'kg' },
  flags: ['hard'],
  note: null,
  ...fields,
})
const score = (stimulus: number) => ({ stimulus, work: { performance: { 7: { reps: stimulus } } } })

test.each<[string, object[]]>([
  ['no records', []],
  ['lists of records, of which one is empty and one missing', [{ sets: [set(1), set(2)] }, { sets: [] }, {}]],
  ['records by a key, in an order of their own', [{ chest: score(1), back: score(2) }, { back: score(2) }, {}]],
  ['a field that the first lacks', [set(1), set(2, { note: 'Heavy' }), set(3, { rir: 0 })]],
  ['values that only look alike', [{ id: 1 }, { id: '1' }, { id: null }, { id: 'null' }, { id: [] }, { id: {} }]],
])('%s come back through JSON as they were', (_, rows) => {
  expect(throughJson(rows)).toStrictEqual(rows)
})

test('so does any record of records', () => {
  // Few names and values, so that the records are as alike as those of a diary.
  const { record } = fc.letrec((tie) => ({
    record: fc.dictionary(fc.constantFrom('a', 'b', '12'), tie('value'), { noNullPrototype: true }),
    value: fc.oneof(
      { depthSize: 'small' },
      fc.constantFrom(null, 0, 1.5, '', '0'),
      fc.array(tie('value'), { maxLength: 3 }),
      tie('record'),
    ),
  }))
  fc.assert(
    fc.property(fc.array(record, { maxLength: 5 }), (rows) => {
      expect(throughJson(rows as object[])).toStrictEqual(rows)
    }),
    { numRuns: 500 },
  )
})
