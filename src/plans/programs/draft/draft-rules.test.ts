/*
 * Follows a generated workout through the edits of the draft: which candidates a slot offers, what
 * a choice or a new target does to sets and loads, what is shown, and what a change of location
 * leaves. The edits return new records, so one shared session serves the tests.
 */
import { expect, test } from 'vitest'
import { isPresent } from '@/domain/basics/lists'
import { programExerciseFixture, programSessionFixture } from '@/domain/plans/plans.fixture'
import type { ProgramSessionExercise } from '@/domain/plans/program-types'
import { offeredPatterns } from '../../choices/offered-patterns'
import { locationConsequences, shownSession, withSlotChoice, withTargetChange } from './draft-edits'
import { offeredCandidates } from './slot-choices'

const exercise = (drillId: number, fields: Partial<ProgramSessionExercise> = {}) =>
  programExerciseFixture({ drillId, ...fields })
const idsOf = (exercises: readonly ProgramSessionExercise[] = []) => exercises.map(({ drillId }) => drillId)

const isolation = { repMin: 10, repMax: 15, restProfileKey: 'isolation', movementPattern: 'isolation' } as const
/**
 * The sets differ from those of the alternatives, so that a choice shows whose it takes.
 */
const slot = exercise(1, {
  sets: 4,
  alternatives: [2, 3, 4, 5].map((id) => exercise(id)).concat(exercise(6, isolation)),
})
/**
 * Drill 4 is a candidate of the slot and also stands in the workout itself, so it may not be
 * offered or chosen.
 */
const session = programSessionFixture({ exercises: [slot, exercise(4)] })
const everything = () => true

test('three candidates are offered for a slot, in an order that no choice changes, and always the present one', () => {
  // Drill 2 is unusable and 4 is taken, which leaves 1, 3, 5 and 6; the limit of three cuts off 6.
  expect(idsOf(offeredCandidates(session, slot, (id) => id !== 2))).toEqual([1, 3, 5])
  const changed = withSlotChoice(session, 1, 5, 'balanced')
  const [chosen] = changed.exercises
  // The first three are now 1, 2 and 3. Drill 5 comes fourth but stays because it is in place,
  // while 6 falls away.
  expect(chosen && idsOf(offeredCandidates(changed, chosen, everything))).toEqual([1, 2, 3, 5])
})

test('a slot is named after the movements that its exercises do', () => {
  expect(offeredPatterns(['vertical_push', 'isolation'], ['isolation'])).toEqual(['isolation'])
  expect(offeredPatterns(['vertical_push', 'isolation'], ['squat'])).toHaveLength(2)
})

test('a choice takes over the sets, and its load only with the targets that it was chosen for', () => {
  const [same] = withSlotChoice(session, 1, 2, 'balanced').exercises
  expect(same).toMatchObject({ drillId: 2, action: 'replace', sets: 4, suggestedLoad: 100 })
  expect(isPresent(same) && idsOf(same.alternatives)).toEqual([1, 3, 4, 5, 6])
  // The slot's targets are carried to drill 2, whose load was chosen for others, so the load goes.
  const easier = { ...session, exercises: [{ ...slot, targetRirMin: 2, targetRirMax: 4 }] }
  expect(withSlotChoice(easier, 1, 2, 'balanced').exercises[0]).toMatchObject({ targetRirMin: 2, suggestedLoad: null })
  // Drill 6 keeps its own repetitions and therefore its load.
  const [otherKind] = withSlotChoice(session, 1, 6, 'balanced').exercises
  expect(otherKind).toMatchObject({ repMin: 10, repMax: 15, suggestedLoad: 100 })
  // A refused choice returns the very same session, not a copy.
  expect(withSlotChoice(session, 1, 4, 'balanced')).toBe(session)
})

// The number of sets is not among the targets that a load depends on.
test.each([
  [{ sets: 5 }, 100],
  [{ targetRirMin: 2, targetRirMax: 4 }, null],
  [{ repMin: 6, repMax: 10 }, null],
])('after the change %j the load is %s', (change, suggestedLoad) => {
  const [changed, other] = withTargetChange(session, 1, change).exercises
  expect(changed).toMatchObject({ ...change, suggestedLoad })
  // Identity matters here: an exercise that is not changed stays the same record.
  expect(other).toBe(session.exercises[1])
})

test('a slot that is switched off is known by its place among the slots, and costs no time', () => {
  const added = { ...session, exercises: [exercise(9, { action: 'add' }), ...session.exercises] }
  // Places count from 0 and skip the added drill 9, so A:1 is drill 4. B:0 belongs to another
  // workout and hides nothing here.
  const settings = { hiddenExerciseSectionKeys: ['A:1', 'B:0'], minutesPerSession: 10 }
  const shown = shownSession(added, settings)
  expect(idsOf(shown.exercises)).toEqual([9, 1])
  const whole = shownSession(added, { ...settings, hiddenExerciseSectionKeys: [] })
  expect([whole.estimatedMinutes > shown.estimatedMinutes, whole.feasibility]).toEqual([true, 'long'])
})

test('exercises that stay for another location lose their loads, those of their alternatives too', () => {
  const preview = {
    recommendedType: 'full_body',
    calibrationRequired: false,
    summary: '',
    sessions: [session],
  } as const
  const draft = { preview: { ...preview, sessions: [session] }, previewTouched: false }
  const kept = locationConsequences(draft, ['home'], true).preview?.sessions[0]?.exercises ?? []
  expect(idsOf(kept)).toEqual([1, 4])
  expect([...kept, ...(kept[0]?.alternatives ?? [])].filter(({ suggestedLoad }) => suggestedLoad !== null)).toEqual([])
  expect(locationConsequences(draft, ['home'], false).preview).toBeNull()
  // A draft that the lifter has changed is kept even without their asking.
  const changed = { ...draft, previewTouched: true }
  expect(locationConsequences(changed, ['home'], false)).toEqual(locationConsequences(draft, ['home'], true))
})
