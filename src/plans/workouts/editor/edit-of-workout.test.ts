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
  expect(edit()).toEqual({ templateId: 't1', name: 'Legs' })
  editor.updateExercise(0, { sets: 5 })
  expect(edit()).toMatchObject({ exercises: [{ sets: 5 }, { suggestedMinute: 1 }] })
})
