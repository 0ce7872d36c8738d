import { expect, test } from 'vitest'
import { programExerciseFixture } from '@/domain/plans/plans.fixture'
import type { ProgramSessionExercise } from '@/domain/plans/program-types'
import { evidenceDate } from '@/domain/prescription/prescription.fixture'
import type { LoadModel } from '@/domain/units/load-modes'
import { gymLoads } from '../progression/progression.fixture'
import { normalizeCapacityEvidenceMap } from './capacity-evidence'
import { capacityEvidenceFixture } from './capacity-evidence.fixture'
import { buildDeloadPrescription, type DeloadOptions } from './deload'
import { type ProgramLoadOptions, recenterRepRange, suggestProgramLoad } from './program-loads'

type Fields = Partial<ProgramSessionExercise>
const evidence = { 1: capacityEvidenceFixture(), 3: capacityEvidenceFixture({ referenceDate: '20260329' }) }
const assisted: Fields = { loadMode: 'assisted', primaryEquipmentKey: 'cable' }
const bodyweight: Fields = { loadMode: 'bodyweight', primaryEquipmentKey: 'pull_up_bar' }
const withBody = (mode: LoadModel['mode'], baseLoadKg: number) => ({ loadModel: { mode, baseLoadKg } })

// A maximum of 100 kg allows 71.4 kg for ten repetitions with two in reserve.
test.each<[string, Fields, ProgramLoadOptions, number | null]>([
  ['the whole load', {}, {}, 72.5],
  ['further from failure', {}, { targetRirOverride: 4 }, 67.5],
  ['nothing added to the body', bodyweight, withBody('bodyweight', 70), 0],
  ['the assistance', assisted, withBody('assisted', 90), 20],
  ['an unknown body weight', bodyweight, {}, null],
  ['a timed drill', { loadMode: 'timed' }, {}, null],
  ['no evidence', { drillId: 2 }, {}, null],
  ['an unreadable reference date', { drillId: 3 }, {}, null],
])('a load from evidence: %s', (_, fields, options, suggestedWeight) => {
  expect(suggestProgramLoad(programExerciseFixture(fields), evidence, { ...gymLoads, ...options })).toEqual({
    suggestedWeight,
    targetReps: suggestedWeight === null ? null : 10,
  })
})

test('a drill is kept up by the latest session of its family, but not by a future one', () => {
  const ofFamily = (age: number, maintenanceFamilyKey = 'press') =>
    capacityEvidenceFixture({ maintenanceFamilyKey, latestSessionDate: evidenceDate(age) })
  const normalized = normalizeCapacityEvidenceMap({
    1: ofFamily(1),
    2: ofFamily(5),
    3: ofFamily(-1),
    4: ofFamily(0, 'row'),
    5: null,
  })
  expect([...normalized.values()].map((entry) => entry.latestRelatedExerciseSessionDate)).toEqual([
    evidenceDate(5),
    evidenceDate(1),
    evidenceDate(1),
    null,
  ])
})

test.each([
  [8, 12, 12, 10, 14],
  [6, 10, 29, 27, 30],
  [10, 15, 13, 10, 15],
  [8, 12, null, 8, 12],
])('%i to %i centred on %s', (from, to, target, repMin, repMax) => {
  expect(recenterRepRange({ repMin: from, repMax: to }, target)).toEqual({ repMin, repMax })
})

test.each<[string, Fields, DeloadOptions, number, number | null]>([
  ['a tenth lighter', {}, {}, 2, 90],
  ['a tenth more assistance', { ...assisted, sets: 1, suggestedLoad: 20 }, {}, 1, 25],
  ['the load from evidence first', { sets: 5 }, { capacitySuggestedLoad: 50, capacityOneRm: 100 }, 3, 50],
  ['then from the maximum, rounded down', {}, { capacityOneRm: 100 }, 2, 67.5],
  ['a tenth lighter, however much would be easy', {}, { capacitySuggestedLoad: 100 }, 2, 90],
  ['no more than the program asks for where the lightest bar is heavier', { suggestedLoad: 17.5 }, {}, 2, 17.5],
  ['no load when timed', { loadMode: 'timed' }, { capacitySuggestedLoad: 50 }, 2, null],
])('the easier week: %s', (_, fields, options, sets, suggestedLoad) => {
  expect(buildDeloadPrescription(programExerciseFixture(fields), undefined, { ...gymLoads, ...options })).toEqual({
    sets,
    suggestedLoad,
    repMin: 8,
    repMax: 12,
    targetRirMin: 4,
    targetRirMax: 4,
  })
})
