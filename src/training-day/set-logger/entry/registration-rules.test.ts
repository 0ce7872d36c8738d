import { expect, test } from 'vitest'
import { inKg } from '@/domain/equipment/equipment.fixture'
import type { LoadMode, LoadModel } from '@/domain/units/load-modes'
import type { TrackingMode } from '@/domain/units/tracking-types'
import type { CheckedCapacity } from '@/planning/prescription/set-checks'
import { testDraft, testLoggerPrescription } from '../core/logger.fixture'
import type { SetDraftValues } from '../drafts/draft-types'
import { emptyDraftValues } from '../drafts/draft-values'
import { loadSanityKey, loadSanityNotice, plausibilityInputOf } from './load-sanity'
import { buildPrescriptionSnapshot } from './prescription-snapshot'
import { canRegisterDraft, firstMissingField, isPossibleLoad } from './registration-checks'
import { unknownRirOfferOf } from './rir-estimate'

test.each<[TrackingMode, LoadMode, Partial<SetDraftValues>, string | null, boolean]>([
  ['weight_reps', 'weight', { weight: 80 }, 'repetitions', false],
  ['weight_reps', 'weight', { repetitions: 8 }, 'weight', false],
  ['weight_reps', 'weight', { weight: 0, repetitions: 8 }, null, true],
  ['weight_reps', 'assisted', { repetitions: 8 }, 'weight', false],
  ['weight_reps', 'bodyweight', { repetitions: 8 }, null, true],
  ['weight_reps', 'repetitions', { repetitions: 8 }, null, true],
  ['time_distance', 'timed', { meter: 0, minute: 5 }, 'meter', false],
  ['time_distance', 'timed', { meter: 400 }, 'minute', false],
  ['time_only', 'timed', { minute: 0, second: 30 }, null, true],
  ['weight_distance_time', 'weight', { weight: 40, meter: 20 }, null, true],
  ['weight_distance_time', 'weight', { weight: 40 }, 'minute', false],
  ['weight_distance_time', 'bodyweight', { second: 30 }, null, true],
  ['reps_time', 'repetitions', { second: 30 }, null, true],
  ['reps_time', 'weight', { repetitions: 10 }, 'weight', false],
])('%s in load mode %s with %j lacks %s', (trackingMode, loadMode, values, missing, canRegister) => {
  const requirements = { trackingMode, loadMode, weightedRound: loadMode === 'weight' }
  const draft = testDraft('a', values)
  expect([firstMissingField(draft, requirements), canRegisterDraft(draft, requirements)]).toEqual([
    missing,
    canRegister,
  ])
  expect(canRegisterDraft({ ...draft, durationTimerPaused: true }, requirements)).toBe(false)
})

test.each([
  [80, true],
  [81, false],
])('help of %d kg can be had by who weighs 80 kg: %s', (weight, isPossible) => {
  expect(isPossibleLoad(inKg(weight), { mode: 'assisted', baseLoadKg: 80 })).toBe(isPossible)
})

test('the snapshot holds the warm-ups first, and a range as no target', () => {
  const steps = buildPrescriptionSnapshot(testLoggerPrescription(), 'now')?.steps
  expect(steps?.map((step) => [step.kind, step.targetReps, step.targetRir, step.suggestedWeightMaxKg])).toEqual([
    ['warmup', 10, 10, 40],
    ...Array.from({ length: 3 }, () => ['work', 0, null, 80]),
  ])
  expect(
    buildPrescriptionSnapshot(testLoggerPrescription({ remainingWarmupSteps: [], remainingWorkSteps: [] }), 'now'),
  ).toBeNull()
})

test.each<[LoadModel, Partial<SetDraftValues>, number | undefined]>([
  [{ mode: 'weight', baseLoadKg: null }, { weight: 20 }, 40],
  [{ mode: 'bodyweight', baseLoadKg: 76 }, {}, 76],
  [{ mode: 'bodyweight', baseLoadKg: null }, { addonWeight: 10 }, undefined],
  [{ mode: 'assisted', baseLoadKg: 76 }, { weight: 20 }, 56],
])('with %j and %j, %s kg are held against the history', (loadModel, values, totalKg) => {
  const input = plausibilityInputOf(
    { ...emptyDraftValues(), repetitions: 8, ...values },
    { loadModel, weightUnit: 'kg', itemCount: 2 },
  )
  expect(input?.totalWeightKg).toBe(totalKg)
})

// Ten repetitions at 100 kg.
const capacity: CheckedCapacity = {
  capacityOneRm: 133.4,
  capacityOneRmMin: 133.4,
  capacityOneRmMax: 133.4,
  capacitySupport: 'strong',
  totalHistoryDayCount: 6,
}

test.each([
  [30, null, '100:30', /^100 kg × 30 reps is far above/],
  [30, 2, '100:30', /far above/],
  [6, 1, '100:6:1', /RIR 1\. If that feels right/],
  [9, 4, '100:9:4', /you were stronger today\.$/],
  [6, 3, null, /^$/],
  [6, 10, null, /^$/],
])('100 kg for %i at RIR %s is asked about as %s', (repetitions, rir, key, text) => {
  const input = { totalWeightKg: 100, repetitions, rir }
  const notice = loadSanityNotice(input, capacity, 'kg')
  expect(notice && loadSanityKey(input, notice)).toBe(key)
  expect(notice?.parts.map((part) => part.text).join('') ?? '').toMatch(text)
})

test('a lifter who counts in pounds is asked about pounds', () => {
  const notice = loadSanityNotice({ totalWeightKg: 102.05828325, repetitions: 30, rir: null }, capacity, 'lb')
  expect(notice?.parts[0]?.text).toBe('225 lbs × 30 reps')
})

test('a thin history raises no doubt, but still gives an estimate', () => {
  const thin: CheckedCapacity = { ...capacity, capacitySupport: 'tentative' }
  const set = (repetitions: number, totalWeightKg = 100) => ({ totalWeightKg, repetitions, rir: null })
  expect(loadSanityNotice(set(30), thin, 'kg')).toBeNull()
  expect(unknownRirOfferOf(set(9), thin)).toMatchObject({
    suggestedValue: 1,
    lowerValue: 0,
    higherValue: 2,
    prompt: expect.stringContaining('1 rep left'),
  })
  expect(unknownRirOfferOf(set(5, 40), thin)).toMatchObject({
    suggestedValue: 10,
    suggestionLabel: 'Yes, a warm-up sounds right',
  })
  expect(unknownRirOfferOf(set(9), { ...thin, totalHistoryDayCount: 2 }).suggestedValue).toBeNull()
})
