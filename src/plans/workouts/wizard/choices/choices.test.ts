/*
 * These tests take the choices of a suggested workout through reading, switching, picking and
 * comparing. Each starts from the same three choices and a draft whose rows are matched to them by
 * rank, and most compare the drills that result, in order. The last table covers the titles of the
 * slots.
 */
import { expect, test } from 'vitest'
import { templateExerciseFixture } from '@/domain/plans/plans.fixture'
import type { TemplateExerciseChoice } from '@/domain/plans/template-draft-types'
import type { SessionTemplateExercise } from '@/domain/plans/template-types'
import { createSessionTemplateDraft } from '@/planning/drafts/template-draft'
import {
  allIncluded,
  type ChosenExercises,
  exercisesOf,
  isChangedSince,
  pickOption,
  readChosenExercises,
  switchChoice,
} from './choice-edits'
import { slotTitle } from './slot-title'

const exercise = (drillId: number, fields = {}) => templateExerciseFixture({ drillId, ...fields })
/**
 * The first drill is both the current exercise and the first option, as in a suggestion that was
 * just built.
 */
const choice = (...drillIds: number[]): TemplateExerciseChoice => {
  const options = drillIds.map((id) => exercise(id))
  return { exercise: exercise(drillIds[0] ?? 0), options, muscleGroupIds: [], movementPatterns: [] }
}
/**
 * Drill 11 is an option of the first two choices, so that picking can run into a drill that is
 * already taken.
 */
const choices = [choice(1, 11), choice(2, 21, 11), choice(3, 31)]
/**
 * Null passes through, so a refused change can be told from an empty workout.
 */
const idsOf = (chosen: ChosenExercises | null) => chosen && exercisesOf(chosen).map(({ drillId }) => drillId)

/** What the store makes of them once the selector or the review has changed the draft. */
function read(includedSuggestedChoiceIndexes: number[] | null, ...draft: SessionTemplateExercise[]): ChosenExercises {
  const { createWizard } = createSessionTemplateDraft()
  return readChosenExercises({
    draftExercises: draft.map((row, index) => ({ ...row, _key: String(index) })),
    createWizard: { ...createWizard, suggestedExerciseChoices: choices, includedSuggestedChoiceIndexes },
  })
}

test('a choice takes its exercise from its rank in the draft, and a drill from elsewhere joins its options', () => {
  // Ranks 0 and 1 belong to choices 0 and 2, so drill 99 lands in the third. Rank 2 has no choice
  // left and counts as added. The second choice is off and keeps drill 2.
  const chosen = read([0, 2], exercise(1, { sets: 5 }), exercise(99), exercise(8))
  expect(chosen.choices.map((row) => row.exercise.drillId)).toEqual([1, 2, 99])
  expect(chosen.choices[0]?.exercise.sets).toBe(5)
  expect(chosen.choices[2]?.options.map(({ drillId }) => drillId)).toEqual([99, 3, 31])
  expect(idsOf(chosen)).toEqual([1, 99, 8])
})

test('switching a choice off and on again brings back its exercise, in its place and with its targets', () => {
  // Switching off only takes the position out of the included ones. The choice keeps its exercise
  // with 5 sets, and sorting the positions puts it back in front.
  const off = switchChoice(read([0, 1, 2], exercise(1, { sets: 5 }), exercise(2), exercise(3), exercise(8)), 0, false)
  expect(idsOf(off)).toEqual([2, 3, 8])
  const on = off && switchChoice(off, 0, true)
  expect(idsOf(on)).toEqual([1, 2, 3, 8])
  expect(on && exercisesOf(on)[0]?.sets).toBe(5)
})

test.each([
  ['another option', 1, 21, [1, 21, 3, 8]],
  ['one that was added beside the choices', 2, 31, [1, 2, 31]],
  ['one that a choice above has', 1, 11, null],
  ['one that is no option', 1, 77, [1, 2, 3, 8]],
])('picking %s', (_, position, drillId, expected) => {
  const added = drillId === 31 ? 31 : 8
  const first = drillId === 11 ? 11 : 1
  // Drill 31 is added in its own case, where the pick must drop it from there, and 11 starts in
  // the first choice, where the pick must be refused.
  const chosen = read([0, 1, 2], exercise(first), exercise(2, { targetRir: 4 }), exercise(3), exercise(added))
  const picked = pickOption(chosen, position, drillId)
  expect(idsOf(picked)).toEqual(expected)
  if (drillId === 21) expect(picked?.choices[1]?.exercise.targetRir).toBe(4)
})

test.each([
  ['nothing', [1, 2, 3], false],
  ['an exercise', [1, 21, 3], true],
  ['an added one', [1, 2, 3, 8], true],
])('after a change of %s', (_, drillIds, isChanged) => {
  // The rows get a key in the draft, which reading must take off, or even an untouched draft would
  // hash differently.
  expect(isChangedSince(choices, read([0, 1, 2], ...drillIds.map((id) => exercise(id))))).toBe(isChanged)
  expect(isChangedSince(choices, allIncluded(choices))).toBe(false)
})

test.each([
  [['horizontal_push', 'vertical_push'], [1, 2], 'Horizontal push / Vertical push'],
  [['isolation'], [1], 'Isolation · Unknown muscle group'],
  [['squat', 'hinge', 'carry'], [], 'Additional exercise'],
  [[], [], 'Exercise'],
] as const)('the slot of %j and muscles %j', (movementPatterns, muscleGroupIds, title) => {
  const slot = { movementPatterns: [...movementPatterns], muscleGroupIds: [...muscleGroupIds] }
  expect(slotTitle(slot, 'en')).toBe(title)
})
