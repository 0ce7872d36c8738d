import type { TemplateUpdatePayload } from '@/domain/plans/plan-request-types'
import type { SessionTemplateExercise, SessionTemplateRecord } from '@/domain/plans/template-types'
import { isSame, withSettingsChange } from '@/domain/profile/settings-change'
import { changedFields } from '@/planning/stores/plan-entries'
import { toSavedExercise } from '../card/saved-exercise'

type EditedWorkout = Pick<SessionTemplateRecord, 'name' | 'exercises' | 'equipmentProfileIds'>
type Exercises = readonly SessionTemplateExercise[]

const withIds = (exercises: Exercises) => exercises.map((exercise) => ({ id: exercise.drillId, ...exercise }))

/** An exercise may come out with the targets of both phones, which the last step puts right. */
function mergeExercises(original: Exercises, edited: Exercises, present: Exercises): SessionTemplateExercise[] {
  const merged = withSettingsChange(withIds(original), withIds(edited), withIds(present))
  // Each phone has removed what the other kept.
  const kept = merged.length > 0 ? merged : withIds(edited)
  return kept.map(({ id: _id, ...exercise }) => toSavedExercise(exercise))
}

/**
 * Only what is new: the rest may have been changed on another phone, which must not lose that. `present` is the workout as
 * this phone has received it since the editor was opened with the original.
 */
export function editOfWorkout(
  original: SessionTemplateRecord,
  edited: EditedWorkout,
  present = original,
): TemplateUpdatePayload {
  const edit = { ...changedFields<EditedWorkout>(original, edited), templateId: original.id }
  if (!edit.exercises || isSame(original.exercises, present.exercises)) return edit
  return { ...edit, exercises: mergeExercises(original.exercises, edit.exercises, present.exercises) }
}
