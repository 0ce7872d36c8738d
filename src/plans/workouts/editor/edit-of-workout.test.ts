/*
 * These tests follow an edit from the editor's draft to the payload that is sent. The first shows
 * that a field goes along only when it differs from the original, the second how three versions of
 * the exercises merge: the original, this phone's and the one received since.
 */
import { expect, test } from 'vitest'
import { templateExerciseFixture, templateFixture } from '@/domain/plans/plans.fixture'
import { useSessionTemplateEditorStore } from '@/planning/stores/session-template-editor-store'
import { toSavedExercise } from '../card/saved-exercise'
import { editOfWorkout } from './edit-of-workout'

test('an edit leaves to another phone what it does not change', () => {
  const round = templateExerciseFixture({ drillId: 2, unitId: 5, repMin: null, repMax: null, suggestedMinute: 1 })
  const workout = templateFixture({ exercises: [templateExerciseFixture(), round] })
  const { equipmentProfileIds } = workout
  const editor = useSessionTemplateEditorStore()
  editor.startEditing('edit:t1', workout, equipmentProfileIds)
  const edit = () =>
    editOfWorkout(workout, { name: 'Legs', exercises: editor.draftExercises.map(toSavedExercise), equipmentProfileIds })
  // The exercises pass through the draft and back, and must come out equal to the original, or
  // every edit would send them.
  expect(edit()).toEqual({ templateId: 't1', name: 'Legs' })
  editor.updateExercise(0, { sets: 5 })
  expect(edit()).toMatchObject({ exercises: [{ sets: 5 }, { suggestedMinute: 1 }] })
})

test('an edit keeps what another phone has done to the other exercises meanwhile', () => {
  const exerciseOf = (drillId: number) => templateExerciseFixture({ drillId })
  const [bench, squat, row, curl] = [exerciseOf(1), exerciseOf(2), exerciseOf(3), exerciseOf(4)]
  const original = templateFixture({ exercises: [bench, squat, row] })
  const { name, equipmentProfileIds } = original
  const save = (exercises: typeof original.exercises, present: typeof original.exercises) =>
    editOfWorkout(original, { name, exercises, equipmentProfileIds }, { ...original, exercises: present }).exercises
  // Bench takes a field from each phone, squat the other phone's sets; row stays removed and curl
  // stays added, as this phone touched neither.
  expect(save([{ ...bench, sets: 2 }, squat, row], [{ ...bench, targetRir: 1 }, { ...squat, sets: 5 }, curl])).toEqual([
    { ...bench, sets: 2, targetRir: 1 },
    { ...squat, sets: 5 },
    curl,
  ])
  // Here the merge is empty, so the edited list is taken.
  expect(save([bench], [squat, row])).toEqual([bench])
})
