/*
 * Checks the points a drill earns for a slot, when past use counts as recent, and which names may
 * label a drill. Scoring is tested against a baseline: a plain chest press is scored in full once,
 * and the other cases state only how far one change moves that sum. A second drill of the same
 * family is there so that its favourites and history can rub off on the first.
 */
import { expect, test } from 'vitest'
import { buildTestDrill, muscleRow, testEquipmentCatalog } from '@/domain/catalog/catalog.fixture'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { generatorNow, muscle, programDrillFixture } from '../generator.fixture'
import { toProgramDrill } from '../program-drill'
import type { LifterFacts } from '../program-profile'
import { resolveProgramGoalPreset } from '../splits/goal-presets'
import { programSlot } from '../splits/slot-template'
import { scoreProgramCandidate } from './drill-score'
import { buildDrillUsageStats, buildProgramPreferenceContext, collectRecentDrillUsage } from './drill-usage'

/**
 * What a case changes from the baseline. Favourites and history go by drill id: 1 is the scored
 * drill, 2 its kin.
 */
interface Case {
  drill?: Partial<DrillRecord>
  profile?: LifterFacts
  favorites?: number[]
  history?: Parameters<typeof buildDrillUsageStats>[0]
  /**
   * How often the session has trained the chest before this slot; zero leaves a gap to fill.
   */
  chestHits?: number
}

function score({ drill: fields, profile, favorites, history = {}, chestHits = 0 }: Case = {}) {
  const drill = programDrillFixture(1, fields)
  // Sharing groupId 1 is what makes this drill kin to the scored one.
  const kin = programDrillFixture(2, { groupId: 1 })
  const preferences = buildProgramPreferenceContext(
    [drill, kin],
    new Set(favorites),
    new Set(),
    buildDrillUsageStats(history),
  )
  const slot = programSlot('Brystpress', [muscle.chest], ['horizontal_push'], 1, 3, 6, 10)
  // The age is left out here, so a birth year in a case can act only through the profile and not
  // through another preset.
  const preset = resolveProgramGoalPreset('balanced', 60, null)
  // Category 1 alone is allowed, which is why the case with category 2 is ruled out.
  const session = { allowedCategoryIds: new Set([1]), muscleHits: new Map([[muscle.chest, chestHits]]) }
  return scoreProgramCandidate(drill, slot, session, {
    candidates: [drill, kin],
    choices: [drill, kin],
    selectedEquipmentKeys: [],
    lightDrillIds: new Set(),
    deadliftIds: new Set(),
    preferenceContext: preferences,
    profile: { experienceLevel: 'intermediate', ...profile },
    preset,
    focusMuscleGroupId: null,
    exercisePreference: 'weight',
    equipmentCatalog: testEquipmentCatalog,
    now: generatorNow,
  })
}

test('a staple press scores category, commonness, level, pattern, muscle, load, main slot and gap', () => {
  // The terms stand in the order of the test's name and add up to 29.
  expect(score()).toBe(3 + 8 + 1 + 3 + 6 + 3 + 2 + 3)
})

// The last column is the difference from the baseline of 29, not the score itself: a favourite
// gains 8 and so scores 37. Minus infinity marks a drill that can't be used, and ranking drops it
// because the score isn't finite.
test.each<[string, Case, number]>([
  ['another category', { drill: { categoryId: 2 } }, -Infinity],
  ['too hard, at 56', { drill: { difficulty: 'advanced' }, profile: { birthYear: 1970 } }, -7],
  ['an early starter drill', { drill: { starterLevel: 'beginner', onboardingPriority: 5 } }, 8],
  [
    'a machine for a beginner',
    { drill: { selectorModalityKey: 'machine' }, profile: { experienceLevel: 'beginner' } },
    3,
  ],
  ['a favourite', { favorites: [1] }, 8],
  ['the kin of a favourite', { favorites: [2] }, 6],
  ['used three times, long ago', { history: { 1: [{ historySetCount: 3, date: '2024-01-01' }] } }, 8],
  ['its kin used last week', { history: { 2: [{ historySetCount: 3, date: '2026-03-22' }] } }, 7],
  [
    'one more muscle that the session lacks',
    { drill: { muscleGroups: [muscleRow(muscle.chest), muscleRow(muscle.abs, 5, 'stabilizer')] } },
    3,
  ],
  ['a prioritised muscle', { profile: { prioritizedMuscleGroupIds: [muscle.chest] } }, 16],
  ['the same, trained once already', { profile: { prioritizedMuscleGroupIds: [muscle.chest] }, chestHits: 1 }, 7],
])('%s', (_, given, gain) => {
  // The baseline has no chest hits, so the 7 points for a prioritised muscle trained once also
  // include whatever that earlier hit costs.
  expect(score(given) - score()).toBe(gain)
})

test('a drill is recent for 98 days', () => {
  // Counted back from 29 March 2026, the first date is exactly 98 days old and the second 99. The
  // third lies a day ahead and the last is missing.
  const summaries = ['2025-12-21', '2025-12-20', '2026-03-30', null].map((latestSessionDate, index) => ({
    drillId: index + 1,
    totalWorkSetCount: 0,
    latestSessionDate,
  }))
  const { recentDrillIds, usageStatsByDrillId } = collectRecentDrillUsage(summaries, '2026-03-29')
  // Recency and usage are separate: the old and the future date keep their statistics without
  // being recent, while a drill with no date gets neither.
  expect([recentDrillIds, [...usageStatsByDrillId.keys()]]).toEqual([[1], [1, 2, 3]])
})

test('a drill is labelled by its name in any of its languages, and by nothing else', () => {
  const drill = buildTestDrill({ groupedDisplayNameNo: 'Benkpress', translations: { de: { label: 'Bankdrücken' } } })
  // A blank name falls back to the drill's own label, and spaces around a valid name are trimmed.
  expect([' ', 'Benkpress', 'Bankdrücken '].map((name) => toProgramDrill(drill, name).label)).toEqual([
    'Bench press',
    'Benkpress',
    'Bankdrücken',
  ])
  // An unknown name is refused rather than used, and a drill whose grouped name is blank fails
  // even when no name is asked for.
  expect(() => toProgramDrill(drill, 'Press')).toThrow('Drill 1 received a non-canonical program label override.')
  expect(() => toProgramDrill({ ...drill, groupedDisplayNameNo: ' ' })).toThrow(
    'Drill 1 is missing canonical grouped display names.',
  )
})
