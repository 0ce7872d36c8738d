/*
 * Runs whole sessions through the scorer and checks both what it writes into each set and what it
 * totals for each muscle. One helper fills in the drill, the capacity, the lifter and the year, so
 * a case names only what it changes. The cases cover damping, the split over muscles, the counting
 * of work, and confidence.
 */
import { expect, test } from 'vitest'
import type { CapacityReferences, ScoredSetInput } from './muscle-scores'
import { noCapacityReferences, sampleMuscleModel, scoringDrill, setToScore } from './muscles.fixture'
import { scoreSessionV2 } from './session-scoring'

const strongAt140: CapacityReferences = {
  byDrillId: { 7: { capacityOneRm: 140, capacitySupport: 'strong' } },
  novelDrillIds: new Set(),
}

/**
 * The drill is filed under id 7 whatever its overrides, so a set with another exercise id has no
 * drill. The year is fixed at 2026, which makes the default lifter 26 and leaves the age factor at
 * 1.
 */
function score(
  sets: Partial<ScoredSetInput>[],
  { drill = scoringDrill(), capacity = strongAt140, birthYear = 2000 } = {},
) {
  return scoreSessionV2(
    sets.map(setToScore),
    { 7: drill },
    capacity,
    { trainingLevel: 'intermediate', birthYear },
    sampleMuscleModel,
    null,
    2026,
  )
}

// Both sets are equally strong, so the tie goes to the source id: 'a' counts in full and 'b' gets
// 85 × 0.96 = 81.6, though it was logged first. The set of exercise 99 is dropped. The scores fit
// a `sessionSmax` of 6, where two challenging sets give 63.16 and the target of three gives 77.64.
test('two equal sets: the second is damped and the muscle is not yet adequately worked', () => {
  const { sets, muscles } = score([{ sourceExerciseId: 'b' }, { sourceExerciseId: 'a' }, { exerciseId: 99 }])
  expect(sets.map((set) => [set.sourceExerciseId, set.setStimulus, set.hss])).toEqual([
    ['b', 81.6, 513.23],
    ['a', 85, 513.23],
  ])
  expect(muscles.chest).toMatchObject({
    sessionStimulus: 166.6,
    sessionHardSetEquivalent: 2,
    sessionWork: {
      challengingSets: 2,
      otherWorkSets: 0,
      failureSets: 0,
      performance: { 7: { capacity: 140, reps: 10, rir: 2 } },
    },
    normalizedScore: 63.16,
    adequacyThresholdNormalizedScore: 77.64,
    sessionConfidence: 0.9,
    sessionConfidenceLabel: 'high',
  })
})

test.each([
  ['the strongest set counts in full wherever it stood', 2000, [0.96, 1, 1]],
  ['an older lifter is damped sooner', 1960, [0.92, 0.96, 1]],
])('%s', (_, birthYear, modifiers) => {
  // At one hard set equivalent per set, the factor of 0.9 puts 0.9 and 1.8 hard sets before the
  // second and third strongest, which is step 0 and step 1. Divided by the age factor of 0.85 they
  // become 1.06 and 2.12, one step further each.
  const drill = scoringDrill({ muscleGroups: [{ muscleGroupId: 1, percentage: 100, stimulusFactor: 0.9 }] })
  const { sets } = score([{ rir: 4 }, { rir: 2 }, { rir: 0, weight: 105 }], { drill, birthYear })
  expect(sets.map((set) => set.muscleStimulusBreakdown[0]?.sessionDiminishingReturnsModifier)).toEqual(modifiers)
})

test('a set is split over its scored muscles by factor and role', () => {
  const drill = scoringDrill({
    muscleGroups: [
      { muscleGroupId: 1, percentage: 60, stimulusFactor: 1 },
      { muscleGroupId: 2, percentage: 30, stimulusFactor: 0.5, stimulusRole: 'stabilizer' },
      { muscleGroupId: 3, percentage: 10, stimulusFactor: 0.2 },
    ],
  })
  // For the arms only 0.5 hard sets precede the second set, so it stays undamped at 85 × 0.5 =
  // 42.5, while the chest is already at step 1. The third muscle gets no share at all.
  const { sets, muscles } = score([{}, {}], { drill })
  expect(sets[1]?.muscleStimulusBreakdown.map((share) => [share.muscle, share.muscleSetStimulus])).toEqual([
    ['arms', 42.5],
    ['chest', 81.6],
  ])
  expect(muscles.arms?.sessionHardSetEquivalentByRole).toEqual({ primary: 0, secondary: 0, stabilizer: 1 })
  expect(muscles.arms?.sessionWork.performance).toEqual({})
})

const misaligned = ['high_reported_effort_low_capacity_alignment', 'possible_underrecovery_or_misestimation']

// Each row holds the changes to the set, the changes to the drill and the fields to compare; other
// fields are ignored. The first two rows share one set, so the movement pattern alone accounts for
// 92 against 96.
test.each([
  [
    'all-out but far below capacity',
    { weight: 60, rir: 0 },
    {},
    { performanceAlignment: 0.8, baseSetStimulus: 92, setConfidence: 0.8, flags: misaligned },
  ],
  [
    'the same in an isolation drill',
    { weight: 60, rir: 0 },
    { movementPattern: 'isolation' },
    { baseSetStimulus: 96, setConfidence: 0.85 },
  ],
  ['light with two in reserve', { weight: 85 }, {}, { performanceAlignment: 0.85, misalignmentModifier: 1, flags: [] }],
  [
    'a heavy triple',
    { weight: 140, reps: 3 },
    {},
    { performanceAlignment: 1.05, baseSetStimulus: 72.25, setConfidence: 0.86 },
  ],
  [
    'repetitions only',
    { weight: null },
    { unitId: 4 },
    { historicalModifier: 0.92, hss: 0, flags: ['low_historical_confidence'] },
  ],
])('%s', (_, set, drill, expected) => {
  expect(score([set], { drill: scoringDrill(drill) }).sets[0]).toMatchObject(expected)
})

// A set to failure is counted twice, as challenging and as failure. A missing weight is accepted
// only with the repetitions-only unit.
test.each([
  ['a warm-up', { rir: 10 }, 1, [0, 0, 0]],
  ['an easy set', { rir: 4 }, 1, [0, 1, 0]],
  ['a set to failure', { rir: 0 }, 1, [1, 0, 1]],
  ['a weight drill without weight', { weight: 0 }, 1, [0, 0, 0]],
  ['a repetitions-only set', { weight: null }, 4, [1, 0, 0]],
])('work counted for %s', (_, set, unitId, [challengingSets, otherWorkSets, failureSets]) => {
  expect(score([set], { drill: scoringDrill({ unitId }) }).muscles.chest?.sessionWork).toMatchObject({
    challengingSets,
    otherWorkSets,
    failureSets,
  })
})

test('a warm-up adds nothing to the score of a muscle', () => {
  const scoreOf = (...sets: object[]) => score(sets).muscles.chest?.sessionHss
  expect(scoreOf({}, { rir: 10 })).toBe(scoreOf({}))
})

// The muscle loses a further 0.03 because its only set, and so more than half of them, is flagged
// as novel.
test('a novel drill lowers the confidence of the set and again of the muscle', () => {
  const { sets, muscles } = score([{}], { capacity: { ...noCapacityReferences, novelDrillIds: new Set(['7']) } })
  expect([sets[0]?.setConfidence, muscles.chest?.sessionConfidence]).toEqual([0.71, 0.68])
})

// Summing equal confidences and dividing by their count can leave a rounding error, which must not
// let the label depend on the number of sets.
test.each([1, 3, 6, 7, 9])('%i sets of high confidence make a session of high confidence', (count) => {
  const capacity: CapacityReferences = {
    ...strongAt140,
    byDrillId: { 7: { capacityOneRm: 140, capacitySupport: 'usable' } },
  }
  expect(
    score(
      Array.from({ length: count }, () => ({})),
      { capacity },
    ).muscles.chest?.sessionConfidenceLabel,
  ).toBe('high')
})
