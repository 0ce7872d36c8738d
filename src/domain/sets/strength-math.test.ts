import { expect, test } from 'vitest'
import { drillEvidenceFingerprint, isDrillEvidenceCurrent } from './evidence-fingerprint'
import { estimateOneRepMax, estimateSetOneRepMax, weightForRepMax } from './one-rep-max'
import { rirFromDigitKey, stepRirOption } from './rir-entry'
import { findRirOption, isWarmupSet, normalizeRirValue } from './rir-scale'

test.each([
  [10, 75, 100],
  [1, 100, 100],
  [0, 100, 0],
  [30, 100, 184.17],
  [31, 100, 184.95],
  [250, 100, 185.53],
])('%d repetitions at %d kg are a maximum of %d', (reps, weight, oneRepMax) => {
  expect(estimateOneRepMax(reps, weight)).toBeCloseTo(oneRepMax, 2)
  expect(weightForRepMax(reps, oneRepMax)).toBeCloseTo(reps && weight, 1)
})

test('a set counts its reserve, and is no evidence as a warm-up or without RIR', () => {
  const estimates = [2, 10, null].map((rir) => estimateSetOneRepMax({ repetitions: 8, totalWeightKg: 75, rir }))
  expect(estimates).toEqual([100, null, null])
})

test('values and keys land on the RIR scale', () => {
  expect([7.5, 11, -1].map((rir) => findRirOption(rir)?.id)).toEqual(['high-margin', undefined, undefined])
  expect([3.5, 4.6, 9, 0].map(normalizeRirValue)).toEqual([4, 4, 10, 0])
  expect(['0', '5', '8', 'a', '10'].map(rirFromDigitKey)).toEqual([0, 6, 10, null, null])
  expect([stepRirOption(10, 1), stepRirOption(0, -1), stepRirOption(6, -1), stepRirOption(3, 2)]).toEqual([
    null,
    null,
    4,
    6,
  ])
})

test('only RIR 10 is a warm-up', () => {
  expect([10, '10', 9, '', null].map((rir) => isWarmupSet({ rir }))).toEqual([true, true, false, false, false])
})

test('evidence goes stale with the drill or the schema', () => {
  const drill = { id: 42, unitId: 1 }
  const evidence = { evidenceSchemaVersion: 9, drillEvidenceInputFingerprint: drillEvidenceFingerprint(drill) }
  expect(evidence.drillEvidenceInputFingerprint).toBe('drill-capacity-evidence-v1:42:1:0:null')
  expect(isDrillEvidenceCurrent(evidence, drill)).toBe(true)
  expect(isDrillEvidenceCurrent(evidence, { ...drill, percentOwnWeight: 65 })).toBe(false)
  expect(isDrillEvidenceCurrent({ ...evidence, evidenceSchemaVersion: 8 }, drill)).toBe(false)
})
