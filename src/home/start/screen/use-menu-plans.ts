import { computed } from 'vue'
import { distinct, isPresent } from '@/domain/basics/lists'
import type { EquipmentProfile } from '@/domain/equipment/equipment-profile'
import { includesEquipmentProfile } from '@/domain/equipment/profile-lookups'
import { useNextProgramWorkout } from '@/home/cards/use-next-program-workout'
import { useSessionTemplatesStore } from '@/planning/stores/session-templates-store'
import { useProgramOverview } from '@/training-log/programs/use-program-overview'
import { toPreviewExercises } from '@/widgets/drills/preview-exercises'
import { canStartProgramAt } from './program-location'

/** The next workouts of the running programs, and the saved ones, that can start at a location on a date. */
export function useMenuPlans(at: { location: EquipmentProfile | null; sessionDate: string }) {
  const { activePrograms, launchProgram } = useProgramOverview()
  const templates = useSessionTemplatesStore()
  const nextWorkoutOf = useNextProgramWorkout()

  const programWorkouts = computed(() => {
    if (!at.sessionDate) return []
    return distinct([launchProgram.value, ...activePrograms.value].filter(isPresent))
      .map((program) => nextWorkoutOf(program, at.sessionDate))
      .filter(isPresent)
      .filter(({ program, decision }) => canStartProgramAt(program, decision, at.location))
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

  return { programWorkouts, savedWorkouts }
}
