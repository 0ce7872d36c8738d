import { computed } from 'vue'
import { isPositiveNumber } from '@/domain/basics/unknown-values'
import type { SessionTemplateExercise } from '@/domain/plans/template-types'
import { useSessionTemplateEditorStore } from '@/planning/stores/session-template-editor-store'
import { estimateWorkoutMinutes } from '@/planning/time/time-estimate'
import { useCatalogStore } from '@/services/catalog/catalog-store'

/** The middle of the range, or its only end. */
function targetRepsOf({ repMin, repMax }: SessionTemplateExercise): number | null {
  const ends = [repMin, repMax].filter(isPositiveNumber)
  return ends.length > 0 ? ends.reduce((sum, end) => sum + end, 0) / ends.length : null
}

/** How long the draft takes, from its first exercise on. */
export function useWorkoutMinutes() {
  const editor = useSessionTemplateEditorStore()
  const catalog = useCatalogStore()
  return computed(() => {
    const timed = editor.draftExercises.map((exercise) => {
      const { movementPattern, warmupProfileKey, timeEstimateProfile } = catalog.getDrillById(exercise.drillId) ?? {}
      const drill = { movementPattern, warmupProfileKey, timeEstimateProfile }
      return { ...drill, sets: exercise.sets || 1, targetReps: targetRepsOf(exercise) }
    })
    return timed.length > 0 ? Math.max(1, estimateWorkoutMinutes(timed)) : 0
  })
}
