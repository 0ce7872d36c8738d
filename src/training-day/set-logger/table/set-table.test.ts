import { expect, test } from 'vitest'
import { h, reactive } from 'vue'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { kgLoad, loggedSetFixture } from '@/domain/sets/logged-set.fixture'
import type { TrackingMode } from '@/domain/units/tracking-types'
import { enterText, mountInPage } from '../mounted.fixture'
import { type SetTableLayout, setTableColumns } from './column-layout'
import { columnLabelOf, setTableLabels } from './header-labels'
import { type LoggedRowOptions, loggedRowCells } from './logged-row-cells'
import SetLoggerSetRow from './set-logger-set-row.vue'

test.each<[TrackingMode, Partial<SetTableLayout>, string]>([
  [
    'weight_reps',
    { supportsRir: true, showLoadPrefixColumn: true, showOneRepMaxColumn: true },
    'Set||Load|Reps|1RM|RIR|Performed',
  ],
  ['weight_reps', { supportsRir: true, showLoadColumn: false }, 'Set|Reps|RIR|Performed'],
  ['reps_only', { supportsRir: true }, 'Set|Reps|RIR|'],
  ['time_only', {}, 'Set|Time|'],
  ['time_distance', {}, 'Set|Load|Time|Min/km'],
  ['weight_distance_time', { showLoadColumn: false }, 'Set|Load|Meters|Performed'],
  ['reps_time', { showLoadPrefixColumn: true }, 'Set|Load|Reps|Time|'],
])('the header of %s with %j', (trackingMode, flags, header) => {
  const labels = setTableLabels(trackingMode, 'Load', trackingMode.startsWith('weight'))
  const columns = setTableColumns({ trackingMode, ...flags })
  expect(columns.map((column) => columnLabelOf(column, trackingMode, labels)).join('|')).toBe(header)
})

test.each<[string, Partial<LoggedSet>, Partial<LoggedRowOptions>, string]>([
  [
    'two dumbbells',
    { load: kgLoad(40), repetitions: 10 },
    { showLoadPrefixColumn: true, loadPrefixCount: 2, showOneRepMaxColumn: true },
    '2x|20 kg|10|2×26.67 kg|-',
  ],
  ['no added load', { load: kgLoad(70) }, { calisthenics: true }, '+0 kg|8|-'],
  [
    'added load',
    { load: kgLoad(70), addonLoad: kgLoad(10), repetitions: 10 },
    { calisthenics: true, showOneRepMaxColumn: true },
    '10 kg|10|106.67 kg|-',
  ],
  ['no assistance', { load: kgLoad(70) }, { assisted: true, showOneRepMaxColumn: true }, '0 kg|8|–|-'],
  ['a run', { unitId: 2, meter: 800, second: 250 }, {}, '800 m|4:10|5:13/km'],
  ['a timed set with a load', { unitId: 6, load: { value: 35, unit: 'lb' }, second: 40 }, {}, '35 lbs|8|0:40|-'],
  ['a counted set of a timed drill', { unitId: 4 }, { weightedTimedParent: true, supportsRir: true }, '–|8 reps|–|'],
])('a logged row: %s', (_, fields, options, texts) => {
  const cells = loggedRowCells({ exercise: loggedSetFixture({ repetitions: 8, ...fields }), ...options }, 'kg')
  expect(cells.map(({ text }) => text).join('|')).toBe(texts)
})

function mountRow(readonly: boolean) {
  const values = reactive<{ weight: number | null; second: number | null }>({ weight: null, second: null })
  mountInPage(() =>
    h(SetLoggerSetRow, {
      ...values,
      trackingMode: 'reps_time',
      displaySetLabel: '1',
      weightInputSuffix: 'kg',
      deleteLabel: 'Delete',
      registerLabel: 'Log round',
      readonly,
      timedFieldsEditable: true,
      'onUpdate:weight': (weight) => Object.assign(values, { weight }),
      'onUpdate:second': (second) => Object.assign(values, { second }),
    }),
  )
  return values
}

test('a load is typed key by key with a comma, and gets its unit when the field is left', async () => {
  const values = mountRow(false)
  const load = document.querySelector<HTMLInputElement>('[aria-label=Weight]')
  for (const key of '12,5') await enterText('[aria-label=Weight]', `${load?.value}${key}`)
  expect(values.weight).toBe(12.5)
  load?.dispatchEvent(new Event('blur'))
  await expect.poll(() => load?.value).toBe('12.5 kg')
})

test('a later row takes a time, up to 60 seconds, but no load', async () => {
  const values = mountRow(true)
  await enterText('[aria-label=Weight]', '20')
  await enterText('[aria-label=sec]', '75')
  expect(values).toEqual({ weight: null, second: 60 })
})
