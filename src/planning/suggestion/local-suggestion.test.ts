/*
 * Runs `buildLocalSuggestion` from request to output with a lifter, a catalogue and trained days
 * from the fixtures. Each case changes a few fields of one complete request, so a difference in
 * the result comes from those fields.
 */
import { expect, test } from 'vitest'
import { noEquipmentProfileId } from '@/domain/equipment/equipment-profile'
import { validateFreeSessionSuggestion } from '@/domain/plans/suggestion-check'
import { gymCatalog, gymLifter, lifts, sealedSnapshot, suggestionNow, trainedDay } from './daily-suggestion.fixture'
import { recoveryOf } from './generator/recovery.fixture'
import { buildLocalSuggestion, type LocalSuggestionRequest } from './local-suggestion'

function suggest(changes: Partial<LocalSuggestionRequest> = {}) {
  const choices = {
    favoriteDrillIds: [],
    neverSuggestDrillIds: [],
    restInjuryMuscleGroupIds: [],
    reloadInjuryMuscleGroupIds: [],
  }
  // `changes` is spread last so that a case can also replace a default by null; a field that it
  // leaves out keeps the default.
  return buildLocalSuggestion(
    { ...gymCatalog, ...choices, snapshot: sealedSnapshot(), profile: gymLifter, days: [], ...changes },
    suggestionNow,
  )
}

/**
 * Undefined both when there is no suggestion at all and when the bench is left out of it, so the
 * cases that expect it to be missing also show a request where it is present.
 */
const benchOf = (changes: Partial<LocalSuggestionRequest>) =>
  suggest(changes)?.suggestion?.exercises.find(({ drillId }) => drillId === lifts.bench.id)

test('a drill is blocked on the day it was trained, and comes back with its load', () => {
  expect(benchOf({ days: [trainedDay(0)] })).toBeUndefined()
  expect(benchOf({ days: [trainedDay(4)] })).toMatchObject({
    historyStatus: 'ready_with_load',
    lastUsedDaysAgo: 4,
    recoveryStatus: 'allowed',
  })
})

test('a muscle that still needs rest in the morning after a late workout is not trained', () => {
  const days = [trainedDay(4)]
  expect(benchOf({ days })).toMatchObject({ recoveryStatus: 'allowed' })
  // The same days alone allow the bench, as just shown; it is the status given for the chest that
  // removes it.
  expect(benchOf({ days, currentRecovery: recoveryOf({ chest: 'fresh' }) })).toBeUndefined()
})

test('the suggestion is fresh unless told otherwise, and fit to be stored', () => {
  const suggestion = suggest({ days: [trainedDay(4), trainedDay(1, lifts.squat)] })?.suggestion
  expect(validateFreeSessionSuggestion(suggestion)).toMatchObject({
    sourceFreshness: 'fresh',
    generatedAt: suggestionNow,
    blockedMuscles: ['quads'],
  })
})

test('evidence from before a drill was changed is ignored, local days included', () => {
  // Without this entry, a bench day four days ago gives `ready_with_load`, as in the first test.
  // The outdated evidence makes the drill count as new in spite of that day.
  const stale = {
    drillId: 1,
    evidenceSchemaVersion: 9,
    drillEvidenceInputFingerprint: 'older',
    totalWorkSetCount: 0,
    starterEvidenceDays: [],
    totalHistoryDayCount: 0,
    latestSessionDate: null,
    latestCapacityObservationDate: null,
  }
  expect(benchOf({ snapshot: sealedSnapshot({ drillEvidence: [stale] }), days: [trainedDay(4)] })?.historyStatus).toBe(
    'new_to_user',
  )
})

test.each<[string, Partial<LocalSuggestionRequest>]>([
  ['a snapshot', { snapshot: null }],
  ['drills', { drills: [] }],
  ['an equipment catalogue', { equipmentCatalog: null }],
  ['finished onboarding', { profile: { ...gymLifter, onboardingCompletedAt: null } }],
  ['a location', { equipmentProfileId: null }],
  ['a known location', { equipmentProfileId: 'closed' }],
])('there is nothing without %s', (_, changes) => {
  expect(suggest(changes)).toBeNull()
})

test('readiness is told also where no drill can be done', () => {
  // A location without equipment is still a location, so there is an output, though its suggestion
  // is null. An unknown location, as in the cases above, gives no output at all.
  const output = suggest({
    equipmentProfileId: noEquipmentProfileId,
    favoriteDrillIds: [lifts.bench.id],
    days: [trainedDay(4)],
    offlineDayRevisions: {},
  })
  expect(output?.suggestion).toBeNull()
  expect(output?.tovrikReadiness.patterns.horizontal_push).toMatchObject({
    favoriteDrillCount: 1,
    workSetCount: 4,
    covered: true,
  })
})

test("an absent own weight is the profile's, but null is none", () => {
  expect(suggest()?.tovrikReadiness.missingRequirementKeys).not.toContain('own_weight')
  expect(suggest({ ownWeight: null })?.tovrikReadiness.missingRequirementKeys).toContain('own_weight')
})
