/*
 * Pins down the arithmetic of drill scoring, the order of tied drills, the recovery and weekly
 * volume points, and the repair of inconsistent histories. Most scoring cases go through one
 * helper that starts from a nearly neutral drill, so a case shows the effect of just the fields it
 * changes. Recovery cases build their muscle map from named statuses and check either the map or
 * the points drawn from it.
 */
import { describe, expect, test } from 'vitest'
import { muscleRow, testMuscleIds } from '@/domain/catalog/catalog.fixture'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { sampleMuscleModel } from '@/domain/muscles/muscles.fixture'
import type { RecoveryStatus } from '@/domain/muscles/recovery'
import type { WeeklyMuscleSummary } from '@/domain/muscles/weekly/weekly-summary'
import type { DrillHistorySummary } from '@/domain/plans/snapshot-types'
import { setTargetFixture } from '@/domain/plans/suggestion.fixture'
import { liftDrill, lifts, suggestionMuscleModel } from '../daily-suggestion.fixture'
import { compareSuggestionCandidates, type ScoringCriteria, scoreSuggestionCandidate } from './candidate-score'
import { buildDrillHistoryMap, normalizeDrillHistorySummary } from './normalized-history'
import { recoveryOf } from './recovery.fixture'
import { candidateRecoveryScore, muscleRecoveryScores, weeklyVolumePoints } from './recovery-scores'

const { chest, triceps } = testMuscleIds

/**
 * The two omitted criteria are built by the helper itself, from `history` and the shared muscle
 * model.
 */
interface Lifter extends Partial<Omit<ScoringCriteria, 'histories' | 'muscleModel'>> {
  history?: Partial<DrillHistorySummary>
}

/** Without changes the drill earns only the -4 of being new. */
function score(changes: Partial<DrillRecord>, { history, ...lifter }: Lifter = {}) {
  // Commonness and difficulty are cleared so that they add no points, and the changes come last so
  // that a case can set them again.
  const drill = liftDrill(1, null, chest, { commonnessLevel: null, difficulty: null, ...changes })
  const histories = buildDrillHistoryMap([{ drillId: 1, ...history }])
  return scoreSuggestionCandidate(drill, {
    level: 'beginner',
    favoriteIds: [],
    prioritizedIds: [],
    recoveryMap: new Map(),
    ...lifter,
    histories,
    muscleModel: suggestionMuscleModel,
  })
}

const recoveryMapOf = (statuses: Record<string, RecoveryStatus>) =>
  muscleRecoveryScores({ recoverySummary: recoveryOf(statuses), muscleModel: suggestionMuscleModel })

describe('the score of a drill', () => {
  test('a favourite staple with a sure load gives its reasons in order', () => {
    const drill = {
      commonnessLevel: 'staple',
      starterLevel: 'beginner',
      onboardingPriority: 1,
      movementPattern: 'squat',
    } as const
    // The sum is 10 for the favourite, 26 + 18 for a staple starter, 10 for the pattern, 54 + 16
    // for the history and 14 - 1 for the priority. The reason codes must match in full and in
    // order, as toMatchObject allows no extra array items.
    expect(score(drill, { favoriteIds: [1], history: { suggestedWeight: 50, historyQuality: 1 } })).toMatchObject({
      score: 147,
      reasonCodes: ['favorite', 'standard_pick', 'balanced_pattern', 'history_ready_with_load'],
    })
  })

  // The last column holds the points on top of the -4. Priority 0.4 rounds to 0 and earns all 14,
  // while 40 is capped at 13 and keeps 1. The user's own drill gets 8 + 10, and the common
  // advanced one 14 + 2. A prioritised factor of 0.5 gives 24 * 0.5 = 12; two full muscles would
  // give 48 and stop at 30.
  test.each<[string, Partial<DrillRecord>, Lifter, number]>([
    ['priority 0.4', { onboardingPriority: 0.4 }, {}, 14],
    ['priority 40', { onboardingPriority: 40 }, {}, 1],
    ['priority 0', { onboardingPriority: 0 }, {}, 0],
    ['a starter above the level', { starterLevel: 'intermediate' }, {}, 0],
    ["the user's own", { system: false, commonnessLevel: 'custom' }, {}, 18],
    ['bodyweight only', { calisthenics: true, equipmentDetails: [] }, {}, 4],
    ['a rare advanced drill', { difficulty: 'advanced' }, { level: 'advanced' }, 0],
    ['a common advanced drill', { difficulty: 'advanced', commonnessLevel: 'common' }, { level: 'advanced' }, 16],
    ['a machine for a beginner', { selectorModalityKey: 'machine' }, {}, 2],
    ['free weights for the advanced', { selectorModalityKey: 'free_weights' }, { level: 'advanced' }, 2],
    [
      'half a prioritised muscle',
      { muscleGroups: [muscleRow(triceps, 30, 'secondary')] },
      { prioritizedIds: [triceps] },
      12,
    ],
    [
      'two prioritised muscles',
      { muscleGroups: [muscleRow(chest), muscleRow(triceps)] },
      { prioritizedIds: [chest, triceps] },
      30,
    ],
  ])('%s', (_, drill, lifter, points) => {
    expect(score(drill, lifter).score).toBe(points - 4)
  })

  test('a recovered muscle without weekly volume is a reason twice', () => {
    // The recovery part of 26 lies above the threshold of 8 and the muscle is not held back, so
    // both reasons are given.
    expect(score({}, { recoveryMap: recoveryMapOf({ chest: 'recovered' }) })).toMatchObject({
      score: 18 + 8 - 4,
      reasonCodes: ['recovery_target', 'weekly_volume_low'],
    })
  })

  test('equal scores go by onboarding priority, a missing one last, then by id', () => {
    const tied = [
      [4, null],
      [3, null],
      [2, 9],
      [5, 1],
    ] as const
    // Scores are overwritten with 0 so that only the tie-breakers decide: priorities 1 and 9
    // first, then the two drills without one by id.
    const candidates = tied.map(([id, onboardingPriority]) => ({ ...score({ id, onboardingPriority }), score: 0 }))
    expect(candidates.sort(compareSuggestionCandidates).map(({ drill }) => drill.id)).toEqual([5, 2, 3, 4])
  })
})

describe('recovery', () => {
  test.each([
    [0.3, 'blocked'],
    [0.2, 'caution'],
    [0.1, 'allowed'],
  ])('a freshly trained muscle at factor %d makes the drill %s', (stimulusFactor, recoveryStatus) => {
    // The factor scales the penalty: 0.3 costs 12 points, 0.2 costs 8 and 0.1 costs 4. The status
    // tightens with it, so a muscle that is barely involved does not hold the drill back.
    const drill = { ...lifts.bench, muscleGroups: [{ ...muscleRow(chest), stimulusFactor }] }
    expect(candidateRecoveryScore(drill, recoveryMapOf({ chest: 'fresh' }), suggestionMuscleModel)).toMatchObject({
      score: -40 * stimulusFactor,
      recoveryStatus,
    })
  })

  // Points fall as weekly volume grows and turn negative at high volume. Volume that is adequate
  // but low still counts as low.
  test.each<[WeeklyMuscleSummary['weeklyStatus'], number, number, boolean]>([
    ['likely_understimulated', 1.5, 26.5, true],
    ['possibly_adequate_but_low', 5, 14, true],
    ['likely_within_practical_hypertrophy_range', 12, 2, false],
    ['high_volume_possible_diminishing_returns', 25, -18, false],
  ])('%s at %d sets', (weeklyStatus, weeklySetEquivalent, points, weeklyLow) => {
    expect(weeklyVolumePoints({ weeklyStatus, weeklySetEquivalent })).toEqual({ points, weeklyLow })
  })

  test('a muscle outside the main feedback stays out of the map', () => {
    const recoverySummary = recoveryOf({ neck: 'fresh', chest: 'possible' })
    // Spreading the map into pairs compares its whole content, so an entry for the neck would fail
    // the test.
    expect([...muscleRecoveryScores({ recoverySummary, muscleModel: sampleMuscleModel })]).toEqual([
      ['chest', { score: 9, recoveryStatus: 'caution', weeklyLow: true }],
    ])
  })
})

// A minimum weight of 0 is no usable load, so the status falls back to new and the target is
// dropped. A weight without a status is enough to count as ready, with quality 0.75, and a target
// RIR of 11.2 is held to 10. A status that says no safe load wins over a given weight.
test.each<[string, Partial<DrillHistorySummary>, object]>([
  [
    'ready without a usable load',
    {
      historyStatus: 'ready_with_load',
      loadConfidence: 'high',
      setTargets: [setTargetFixture({ suggestedWeightMin: 0 })],
    },
    { historyStatus: 'new_to_user', loadConfidence: 'none', setTargets: [] },
  ],
  [
    'a bare weight',
    { suggestedWeight: 40, targetRir: 11.2 },
    {
      historyStatus: 'ready_with_load',
      historyQuality: 0.75,
      loadConfidence: 'high',
      suggestedWeightMax: 40,
      targetRir: 10,
    },
  ],
  [
    'an unsafe load',
    { historyStatus: 'has_history_no_safe_load', suggestedWeight: 40 },
    { historyStatus: 'has_history_no_safe_load', historyQuality: 0.45, loadConfidence: 'none' },
  ],
])('a history of %s is made consistent', (_, given, expected) => {
  expect(normalizeDrillHistorySummary(given)).toMatchObject(expected)
})
