import { expect, test } from 'vitest'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { kgLoad, loggedSetFixture } from '@/domain/sets/logged-set.fixture'
import type { WeightUnit } from '@/domain/units/load-value'
import { emptyDraftValues } from '../drafts/draft-values'
import {
  assembleEditDraft,
  buildLoggedSetEditDraft,
  carryOverSetValues,
  type EditDraftOptions,
  editWeightUnitOf,
  rowInputsOf,
} from './edit-draft'
import { reorderSubset } from './reorder-subset'

const draftOf = (fields: Partial<LoggedSet>, options: Partial<EditDraftOptions> = {}) =>
  buildLoggedSetEditDraft(loggedSetFixture(fields), {
    displayItemCount: 1,
    weightUnit: 'kg',
    assisted: false,
    countsRepetitions: true,
    ...options,
  })

test.each<[string, Partial<LoggedSet>, Partial<EditDraftOptions>, object]>([
  ['two dumbbells', { load: kgLoad(40) }, { displayItemCount: 2 }, { weight: 20 }],
  [
    'assistance is not divided',
    { load: kgLoad(50), assistanceLoad: kgLoad(30) },
    { displayItemCount: 2, assisted: true },
    { weight: 30 },
  ],
  [
    'the added load decides the unit',
    { load: kgLoad(10), addonLoad: { value: 25, unit: 'lb' } },
    {},
    { weight: 22.05, addonWeight: 25 },
  ],
  ['90 seconds', { load: null, second: 90 }, {}, { weight: null, minute: 1, second: 30 }],
  ['no time', { second: 0 }, {}, { minute: null, second: null }],
])('editing a set: %s', (_, fields, options, values) => {
  expect(draftOf(fields, options).values).toMatchObject(values)
})

test.each<[string, Partial<LoggedSet>, Partial<EditDraftOptions>, WeightUnit]>([
  ['a set logged in kilograms', {}, {}, 'kg'],
  ['a set with nothing but the body', {}, { calisthenics: true }, 'lb'],
  ['kilograms hung on the body', { addonLoad: kgLoad(10) }, { calisthenics: true }, 'kg'],
])('who counts in pounds edits %s', (_, fields, options, unit) => {
  const set = loggedSetFixture({ load: kgLoad(60), ...fields })
  expect(editWeightUnitOf(set, { assisted: false, weightUnit: 'lb', ...options })).toBe(unit)
})

test.each([
  ['skip_rir', { rir: null, stopReason: 'skip_rir', painMuscleGroupIds: [] }],
  [0, { rir: 0, stopReason: null, painMuscleGroupIds: [] }],
  ['pain', { rir: null, stopReason: 'pain', painMuscleGroupIds: [3] }],
] as const)('the RIR choice %s for a set stopped by pain', (rirChoice, values) => {
  const start = draftOf({ rir: null, stopReason: 'pain', painMuscleGroupIds: [3] })
  expect(assembleEditDraft(start, { ...rowInputsOf(start), rirChoice }).values).toMatchObject(values)
})

test('a comment leaves a RIR that lies between the choices as it is', () => {
  const start = draftOf({ rir: 5 })
  expect([...assembleEditDraft(start, { ...rowInputsOf(start), note: 'Slow' }).changedFields]).toEqual(['note'])
})

test.each<[number, WeightUnit, number, number]>([
  [20, 'kg', 2, 40],
  [45, 'lb', 1, 20.41],
])('%d %s for %d items carries over as %d kg for one', (weight, weightUnit, displayItemCount, carried) => {
  const pain = { note: 'Left elbow', stopReason: 'pain' as const, painMuscleGroupIds: [3] }
  const values = { ...emptyDraftValues(), weight, ...pain }
  expect(carryOverSetValues({ values, weightUnit, displayItemCount, hasInput: true }, 'kg', 1)).toMatchObject({
    weight: carried,
    addonWeight: null,
    note: '',
    stopReason: 'interrupted',
    painMuscleGroupIds: [],
  })
})

test.each([
  ['ac', 'ca', 'cbad'],
  ['ac', 'c', undefined],
  ['ac', 'cc', undefined],
  ['ax', 'xa', undefined],
])('in abcd, %s reordered to %s', (subset, reordered, order) => {
  expect(reorderSubset([...'abcd'], [...subset], [...reordered])?.join('')).toBe(order)
})
