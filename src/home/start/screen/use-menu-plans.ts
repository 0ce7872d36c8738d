import { computed } from 'vue'
import type { EquipmentProfile } from '@/domain/equipment/equipment-profile'
import { includesEquipmentProfile } from '@/domain/equipment/profile-lookups'
import { useNextProgramWorkout } from '@/home/cards/use-next-program-workout'
import { useSessionTemplatesStore } from '@/planning/stores/session-templates-store'
import { toPreviewExercises } from '@/widgets/drills/preview-exercises'
import { useSessionStartStore } from '../session-start-store'
import { canStartProgramAt } from './program-location'

/** The program and the saved workouts that can start at a location on a date. */
export function useMenuPlans(at: { location: EquipmentProfile | null; sessionDate: string }) {
  const sessionStart = useSessionStartStore()
  const templates = useSessionTemplatesStore()
  const nextWorkoutOf = useNextProgramWorkout()

  const programWorkout = computed(() => {
    if (!at.sessionDate) return null
    for (const program of new Set([sessionStart.preferredProgram, ...sessionStart.activePrograms])) {
      const workout = program && nextWorkoutOf(program, at.sessionDate)
      if (workout && canStartProgramAt(workout.program, workout.decision, at.location)) return workout
    }
    return null
  })

  const savedWorkouts = computed(() =>
    templates.getTemplates
      .filter(
        ({ archivedAt, equipmentProfileIds }) =>
          !archivedAt && includesEquipmentProfile(equipmentProfileIds, at.location?.id),
      )
      .map(({ id, name }) => ({
        id,
        name,
        exercises: toPreviewExercises(id, templates.getTemplateDetail(id)?.exercises ?? []),
      })),
  )

  return { programWorkout, savedWorkouts }
}
