import type { TemplateUpdatePayload } from '@/domain/plans/plan-request-types'
import type { SessionTemplateRecord } from '@/domain/plans/template-types'
import { changedFields } from '@/planning/stores/plan-entries'

type EditedWorkout = Pick<SessionTemplateRecord, 'name' | 'exercises' | 'equipmentProfileIds'>

/** Only what is new: the rest may have been changed on another phone, which must not lose that. */
export function editOfWorkout(workout: SessionTemplateRecord, edited: EditedWorkout): TemplateUpdatePayload {
  return { ...changedFields<EditedWorkout>(workout, edited), templateId: workout.id }
}
