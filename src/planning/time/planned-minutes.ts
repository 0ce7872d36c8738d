import type { DrillRecord } from '@/domain/catalog/drill-record'
import { inDayOrder } from '../day-plans/drill-order'
import { estimateWorkoutMinutes } from './time-estimate'

/** An exercise of any plan. */
export interface PlannedWork {
  drillId: number
  sets: number
  repMin: number | null
  repMax: number | null
  suggestedRepetitions?: number | null
}

/**
 * How long a workout takes, as every screen tells it: in steps of five minutes. The generator of programs fills its
 * workouts by an estimate of its own, which is stored with them.
 */
export function plannedMinutes(
  exercises: readonly PlannedWork[],
  findDrill: (drillId: number) => DrillRecord | null | undefined,
): number {
  const timed = inDayOrder(exercises, findDrill).map(({ drillId, sets, repMin, repMax, suggestedRepetitions }) => {
    const { movementPattern, warmupProfileKey, timeEstimateProfile } = findDrill(drillId) ?? {}
    const targetReps = repMin ?? repMax ?? suggestedRepetitions
    return { sets, targetReps, movementPattern, warmupProfileKey, timeEstimateProfile }
  })
  return Math.ceil(estimateWorkoutMinutes(timed) / 5) * 5
}
