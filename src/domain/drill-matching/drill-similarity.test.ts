/*
 * Checks name tags, similarity scores, candidate rules, ranking and browse sections through small
 * tables of cases. Most cases compare drill 1 with a drill 2 that differs only in the fields a row
 * names, so a changed result points to those fields. The expected scores are exact sums of the
 * weights in the scoring code, and changing a weight there means working these numbers out again.
 */
import { expect, test } from 'vitest'
import { buildTestDrill, equipmentRow, muscleRow } from '../catalog/catalog.fixture'
import type { DrillRecord } from '../catalog/drill-record'
import { resolveBrowseSection } from './browse-section'
import { drillNameTags, scoreNameTags } from './drill-name-tags'
import { isReplacementCandidate, rankSimilarDrills, scoreDrillSimilarity } from './drill-similarity'

const drill = (id: number, fields: Partial<DrillRecord> = {}) =>
  buildTestDrill({ id, key: 'barbell_bench_press', replacementFamilyKey: 'bench-press', ...fields })
/**
 * Breaks the family and the group but keeps the movement pattern, so only the strictest candidate
 * rule can still let such a drill in.
 */
const stranger = { groupId: 20, replacementFamilyKey: 'other-bench-press' }
const working = (...rows: [number, number][]) => ({ muscleGroups: rows.map(([id, share]) => muscleRow(id, share)) })
const tagsOf = (key: string) => drillNameTags({ key, replacementFamilyKey: 'bench-press-general' })

test('tags are what the key says beyond family and equipment', () => {
  // The equipment word, the family's words (also in the plural) and "v2" yield no tag; what is
  // left counts word by word and as a neighbouring pair.
  expect([...tagsOf('Barbell_close_grip_bench_presses_v2')].sort()).toEqual(['close', 'close_grip', 'grip'])
})

// Direction matters: a candidate that adds "incline" gives -76, while one that lacks the source's
// "incline" gives only -6.
test.each([
  ['bench_press', 'dumbbell_bench_press', 36],
  ['bench_press', 'incline_bench_press', -76],
  ['incline_bench_press', 'bench_press', -6],
  ['seated_incline_press', 'standing_incline_press', 4],
])('the tags of %s against %s give %i', (source, candidate, points) => {
  expect(scoreNameTags(tagsOf(source), tagsOf(candidate))).toBe(points)
})

// Each row can be checked against the twin's 309. Calisthenics drops from 9 to -10 for modality
// and loses 10 for equipment and 8 for the calisthenics flag, 37 in all, which leaves 272.
test.each<[string, Partial<DrillRecord>, number]>([
  ['a twin', {}, 309],
  ["the lifter's own twin", { system: false, key: 'user_2' }, 309],
  ['other equipment', { equipmentDetails: [equipmentRow('cable')], selectorModalityKey: 'cable' }, 294],
  ['calisthenics', { equipmentDetails: [], calisthenics: true }, 272],
  ['another tracking type and pattern', { unitId: 4, movementPattern: 'squat' }, 227],
  ['no difficulty', { difficulty: null }, 305],
  ['the drill itself', { id: 1 }, Number.NEGATIVE_INFINITY],
])('%s', (_, fields, score) => {
  expect(scoreDrillSimilarity(drill(1), drill(2, fields)).score).toBeCloseTo(score)
})

// The rows sit on or beside the thresholds 0.18, 0.25, 0.4 and 0.72, so a change from "at least"
// to "more than" shows up.
test.each<[string, Partial<DrillRecord>, boolean]>([
  ['family, little overlap, another pattern', { ...working([1, 10], [3, 90]), movementPattern: 'squat' }, false],
  ['family, no overlap, same pattern', working([3, 100]), true],
  ['group, a quarter', { replacementFamilyKey: null, ...working([1, 25], [3, 75]), movementPattern: null }, true],
  ['same primary muscle, 0.4', { ...stranger, ...working([1, 40], [3, 30], [4, 30]) }, true],
  ['another primary muscle, 0.71', { ...stranger, ...working([2, 59], [1, 41]) }, false],
  ['another primary muscle, 0.72', { ...stranger, ...working([2, 58], [1, 42]) }, true],
  ['a stranger with another pattern', { ...stranger, movementPattern: 'squat' }, false],
])('candidate: %s', (_, fields, isCandidate) => {
  expect(isReplacementCandidate(drill(1), drill(2, fields))).toBe(isCandidate)
})

test('ranking leaves out the source and what is excluded, and breaks ties by id', () => {
  // Drills 4 and 5 tie and stand in the wrong order here, so the result proves the tie-break.
  // Drill 3 also ties with them once the category is ignored, since the category earns no points.
  const drills = [
    drill(6, stranger),
    drill(5),
    drill(4),
    drill(3, { categoryId: 2 }),
    drill(7),
    drill(8, working([1, 90], [3, 10])),
    drill(1),
  ]
  const options = { excludeDrillIds: [7], excludeMuscleGroupIds: [3] }
  const idsFor = (requireSameCategory?: boolean) =>
    rankSimilarDrills(drill(1), drills, { ...options, requireSameCategory }).map(({ drillId }) => drillId)
  expect([idsFor(), idsFor(false)]).toEqual([
    [4, 5, 6],
    [3, 4, 5, 6],
  ])
})

// Category 4 wins over its muscles. In category 1 the primary rows come before the fallback, an
// even split goes to the row listed first, and otherwise the largest share decides.
test.each([
  [4, [muscleRow(1)], [], { kind: 'category', categoryId: 4 }],
  [1, [muscleRow(2, 50), muscleRow(1, 50)], [muscleRow(3)], { kind: 'muscle', muscleGroupId: 2 }],
  [1, [], [muscleRow(3, 10), muscleRow(4, 90)], { kind: 'muscle', muscleGroupId: 4 }],
  [1, [], [], { kind: 'other' }],
])('browse section %#', (categoryId, primary, fallback, section) => {
  expect(resolveBrowseSection(categoryId, primary, fallback)).toEqual(section)
})
