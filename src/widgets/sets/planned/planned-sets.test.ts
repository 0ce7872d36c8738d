/*
 * Covers the path of planned sets from list to text: numbering, merging, visibility, table labels
 * and the wording of each row. Rows come from fixtures, which by default give a single planned set
 * without detail. A logged set with a RIR of 10 counts as a warm-up here, one with 2 as a work
 * set.
 */
import { expect, test } from 'vitest'
import { currentWording } from '@/services/i18n/translate'
import { loggedRow, plannedRow, plannedSetFixture } from '../set-rows.fixture'
import { setTableEntries } from '../set-table-entries'
import { mergeBarePlannedRows, numberPlannedSetRows, type PlannedSet, visibleSetRows } from './planned-set-rows'
import { type PlannedSetTexts, plannedSetTexts } from './planned-set-texts'

const group = (setCount?: number) => ({ individualSet: false, setCount })

test('planned sets are numbered after the logged ones of their kind, wherever they stand', () => {
  // The planned rows stand before the logged ones on purpose, since numbering must not depend on
  // position.
  const planned = [{ warmup: true }, {}, {}, { ...group(3), setNumber: 99 }, {}].map((fields) => plannedRow(fields))
  const logged = [10, 10, 2, 2].map((rir) => loggedRow({ rir }))
  const numbers = numberPlannedSetRows([...planned, ...logged]).flatMap((row) =>
    row.kind === 'planned' ? row.planned.setNumber : [],
  )
  // Two warm-ups and two work sets are logged, so the planned warm-up is 3 and the next work sets
  // are 3 and 4. The group keeps its 99 but takes up 5 to 7, which leaves 8 for the last.
  expect(numbers).toEqual([3, 3, 4, 99, 8])
})

test('runs of bare placeholders merge, and the input stays as it was', () => {
  const rows = [
    loggedRow(),
    plannedRow({ setNumber: 2 }),
    plannedRow(group(2)),
    plannedRow({ targetRir: 0 }),
    plannedRow(group()),
    plannedRow({ weightLabel: '—' }),
  ]
  const before = structuredClone(rows)
  // The single placeholder and the group of 2 become one row of 3. A target RIR of 0 is a detail,
  // so that row stays and ends the run. The group without a count disappears, and a dash as load
  // still counts as bare.
  expect(mergeBarePlannedRows(rows)).toEqual([
    rows[0],
    plannedRow({ setNumber: 2, ...group(3) }),
    rows[3],
    plannedRow({ weightLabel: '—', ...group(1) }),
  ])
  // Merging raises a count in place, so this proves that it does so on a copy.
  expect(rows).toEqual(before)
})

test.each([
  ['failed', 2],
  ['pending', 3],
] as const)('beside a %s set %i rows are visible', (optimisticSyncStatus, count) => {
  // A failed set does not begin the exercise, so the bare placeholder stays hidden; a pending one
  // does.
  expect(
    visibleSetRows([loggedRow({ optimisticSyncStatus }), plannedRow(), plannedRow({ note: 'Slow' })]),
  ).toHaveLength(count)
})

test('a warm-up between work sets does not shift their labels, and a prepared label wins', () => {
  const rows = [10, 2, 10, 2].map((rir) => loggedRow({ rir }))
  expect(setTableEntries(rows).map(({ setLabel }) => setLabel)).toEqual(['W1', '1', 'W2', '2'])
  // An empty prepared label counts as none, so those rows keep their computed label.
  const prepared = rows.map((row, index) => ({ row, setLabel: index === 1 ? '7' : '' }))
  expect(setTableEntries(rows, prepared).map(({ setLabel }) => setLabel)).toEqual(['W1', '7', 'W2', '2'])
})

// The number is the unit id, which decides whether the first detail is read as repetitions and
// whether a RIR is shown.
test.each<[string, number, Partial<PlannedSet>, Partial<PlannedSetTexts>]>([
  ['repetitions and a time', 1, { detailLabel: '8–12 Reps · 1:30' }, { main: '8–12 reps', extras: ['1:30'] }],
  ['the same without repetitions to count', 2, { detailLabel: '8-12 · 1:30' }, { main: '8-12 · 1:30', extras: [] }],
  ['an empty range', 1, { detailLabel: '8 · 1:30', repetitionRangeLabel: '' }, { main: '', extras: ['8', '1:30'] }],
  ['a range of its own', 1, { detailLabel: '8', repetitionRangeLabel: ' 6–10 ' }, { main: '6–10 reps' }],
  ['a dash for a range', 1, { detailLabel: '8', repetitionRangeLabel: '–' }, { main: '8 reps' }],
  [
    'a repeated count',
    1,
    { ...group(3), detailLabel: '3 sets · 3 · Rep.område 8-12' },
    { badge: '3×', main: '8-12 reps', extras: [] },
  ],
  ['rounds', 5, group(2), { badge: '2×', setLabel: '2 rounds left', remaining: '2 rounds left' }],
  ['a group without a count', 1, group(), { badge: '', remaining: '1 work set left' }],
  ['a RIR text', 1, { targetRirLabel: 'RIR 2–3', targetRir: 1 }, { rir: '2–3' }],
  ['a RIR of 0', 4, { targetRir: 0 }, { rir: '0' }],
  ['a RIR for repetitions and time', 6, { targetRir: 2 }, { rir: '' }],
  [
    'a first warm-up',
    1,
    { warmup: true, weightLabelKind: 'start_weight' },
    { badge: 'W1', load: 'Choose a light starting weight' },
  ],
  [
    'an assisted first warm-up',
    1,
    { warmup: true, weightLabelKind: 'start_assistance' },
    { badge: 'W1', load: 'Choose starting weight' },
  ],
])('the row of %s', (_, unitId, fields, texts) => {
  expect(plannedSetTexts({ planned: plannedSetFixture(fields), unitId }, currentWording())).toMatchObject(texts)
})
